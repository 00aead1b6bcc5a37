namespace Velmora.Game;

/// <summary>Marks the window of machines.</summary>
public interface IManufacturingWindow;
