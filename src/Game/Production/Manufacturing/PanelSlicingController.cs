namespace Velmora.Game;

/// <summary>Cuts panels.</summary>
[Pending]
public sealed class PanelSlicingController : ProductManufacturerController, IPanelSlicing;
