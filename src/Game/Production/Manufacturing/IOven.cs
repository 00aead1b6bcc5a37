namespace Velmora.Game;

/// <summary>The ovens, which make panels.</summary>
public interface IOven : IManufacturingLineBehaviour;
