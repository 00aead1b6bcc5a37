namespace Velmora.Game;

/// <summary>Makes panels of syrup.</summary>
[Pending]
public sealed class OvenController : ProductManufacturerController, IOven, ITutorialControlled;
