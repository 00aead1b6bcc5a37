namespace Velmora.Game;

/// <summary>Tempers one slice at a time; a table says how long that takes at each step of speed.</summary>
public sealed class PanelTemperingManufacturer : CraneFedManufacturer
{
    private readonly PanelTemperingManufacturerView _view;
    private readonly TimeTempering[] _timeTempering;

    public PanelTemperingManufacturer(MachineSetup setup, PanelTemperingManufacturerView view, TimeTempering[] timeTempering)
        : base(setup, view, setup.Lines.Slicer)
    {
        _view = view;
        _timeTempering = timeTempering;
    }

    /// <summary>The slice that it took in last, whose colour the tempered one keeps.</summary>
    public FinishedProduct? LoadedProduct { get; private set; }

    public override ManufacturerSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.LoadedProduct = LoadedProduct;
        return snapshot;
    }

    public override void Restore(ManufacturerSnapshot snapshot)
    {
        base.Restore(snapshot);
        if (snapshot.LoadedProduct is { } slice) OnTaken(slice);
    }

    protected override int OptimizationsPerLook => 15;

    protected override float PlainSeconds(int optimizationLevel) =>
        _timeTempering[Math.Clamp(optimizationLevel, 1, _timeTempering.Length) - 1].OptimizationTime;

    protected override void OnTaken(FinishedProduct product)
    {
        LoadedProduct = product;
        _view.SetProductColor(product.ProductType, product.Color);
    }

    protected override void FinishWork()
    {
        Earn(Income);
        Deliver(_view.CurrentColor);
        Rest();
    }
}
