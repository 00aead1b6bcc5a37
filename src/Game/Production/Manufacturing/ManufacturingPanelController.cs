namespace Velmora.Game;

/// <summary>Shows machines and their upgrades.</summary>
[Pending]
public sealed class ManufacturingPanelController :
    ControllerBase, IManufacturingPanel, IManufacturingWindow, IEnableWindowByID, ITutorialControlled, IGetManufacturer
{
    [Inject] private IOven _oven = null!;
    [Inject] private IPanelSlicing _slicing = null!;
    [Inject] private IPanelBurning _burning = null!;

    public IPurchaseManufacturer Oven => _oven;

    public IPurchaseManufacturer Slicer => _slicing;

    public IPurchaseManufacturer Tempering => _burning;
}
