namespace Velmora.Game;

/// <summary>Cuts one panel into four slices, and pays a quarter of its income for each.</summary>
public sealed class PanelSlicingManufacturer : CraneFedManufacturer
{
    private const int Slices = 4;

    private readonly PanelSlicingManufacturerView _view;

    /// <summary>For one slice, as it was when the work on this panel began.</summary>
    private double _income;

    private int _slicesLeft;

    public PanelSlicingManufacturer(MachineSetup setup, PanelSlicingManufacturerView view) : base(setup, view, setup.Lines.Oven)
    {
        _view = view;
        view.SetAnimationClipEndCallback(Cut);
    }

    /// <summary>Of the panel in work. It is not saved: a restored machine cuts its panel anew.</summary>
    public int SlicesCut { get; private set; }

    protected override bool HasRoom => Products.Capacity - Products.CurrentLoad >= Slices;

    protected override void StartWork()
    {
        _income = Income / Slices;
        _slicesLeft = Slices;
        base.StartWork();
    }

    /// <summary>Makes the slices that the animation has not reported.</summary>
    protected override void FinishWork()
    {
        while (_slicesLeft > 0) Cut();
        SlicesCut = 0;
        Rest();
    }

    private void Cut()
    {
        if (_slicesLeft == 0) return;
        _slicesLeft--;
        SlicesCut++;
        Earn(_income);
        Deliver(_view.CurrentColor);
    }
}
