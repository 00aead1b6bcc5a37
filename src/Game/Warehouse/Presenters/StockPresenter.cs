namespace Velmora.Game;

/// <summary>Shows how full the warehouse is, with what, and what that is worth.</summary>
internal sealed class StockPresenter(WarehouseStock stock) : WindowPresenter
{
    [Inject] private IGetManufacturer _machines = null!;

    private bool _isStale;

    protected override void Connect() => stock.Changed += () => _isStale = true;

    /// <summary>Prices follow the factory's income, which changes without the stock.</summary>
    protected override void OnOpen()
    {
        _isStale = true;
        Refresh();
    }

    protected override void Refresh()
    {
        if (!_isStale) return;
        _isStale = false;
        foreach (var type in WarehouseStock.Kinds) Window.SetLoaded(stock.Count(type), type);
        Window.SetGrayScaled(ProductType.ProductType1, LastLineMakes(ProductType.ProductType2));
        Window.SetGrayScaled(ProductType.ProductType2, LastLineMakes(ProductType.ProductType3));
        Window.SetCurrentLoad(stock.TotalStoredItems, stock.CurrentLoadPercent, stock.EstimatedCostInStock);
    }

    private bool LastLineMakes(ProductType type) => _machines.GetManufactureController(type)?.Manufacturer(MachinePlan.LastLine) is not null;
}
