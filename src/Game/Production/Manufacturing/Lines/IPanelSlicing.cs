namespace Velmora.Game;

/// <summary>The machines that cut panels.</summary>
public interface IPanelSlicing : IManufacturingLineBehaviour;
