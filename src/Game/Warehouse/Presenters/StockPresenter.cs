namespace Velmora.Game;

/// <summary>Shows how full the warehouse is, with what, what that is worth, and what comes next.</summary>
internal sealed class StockPresenter(WarehouseStock stock) : WindowPresenter
{
    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IOrders _orders = null!;

    private ManufacturingLinesStorage _lines = null!;
    private bool _isStale;

    protected override void Connect()
    {
        stock.Changed += () => _isStale = true;
        _lines = new ManufacturingLinesStorage(_machines.Oven, _machines.Slicer, _machines.Tempering);
    }

    /// <summary>Prices follow the factory's income, which changes without the stock.</summary>
    protected override void OnOpen()
    {
        _isStale = true;
        Refresh();
    }

    protected override void Refresh()
    {
        Window.SetOrderedFirst(stock.CurrentLoadPercent < WarehouseStock.NearlyFull ? _lines.PreferredBy(_orders) : null);
        if (!_isStale) return;
        _isStale = false;
        foreach (var type in WarehouseStock.Kinds) Window.SetLoaded(stock.Count(type), type, stock.PercentOf(type));
        Window.SetGrayScaled(ProductType.ProductType1, LastLineMakes(ProductType.ProductType2));
        Window.SetGrayScaled(ProductType.ProductType2, LastLineMakes(ProductType.ProductType3));
        Window.SetCurrentLoad(stock.TotalStoredItems, stock.CurrentLoadPercent, stock.EstimatedCostInStock);
        Window.SetRoom(stock.TotalCapacity, hasSlices: stock.TotalStoredItems > stock.Count(ProductType.ProductType1));
    }

    private bool LastLineMakes(ProductType type) => _machines.GetManufactureController(type)?.Manufacturer(MachinePlan.LastLine) is not null;
}
