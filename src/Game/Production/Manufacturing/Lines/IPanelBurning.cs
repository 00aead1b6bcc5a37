namespace Velmora.Game;

/// <summary>The machines that temper slices.</summary>
public interface IPanelBurning : IManufacturingLineBehaviour;
