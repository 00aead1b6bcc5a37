namespace Velmora.Game;

/// <summary>Shows machines and their upgrades.</summary>
[Pending]
public sealed class ManufacturingPanelController :
    ControllerBase, IManufacturingPanel, IManufacturingWindow, IEnableWindowByID, ITutorialControlled, IGetManufacturer;
