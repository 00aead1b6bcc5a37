namespace Velmora.Game;

/// <summary>Tempers slices.</summary>
[Pending]
public sealed class PanelTemperingController : ProductManufacturerController, IPanelBurning;
