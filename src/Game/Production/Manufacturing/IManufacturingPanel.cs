namespace Velmora.Game;

/// <summary>Opens the window of one machine.</summary>
public interface IManufacturingPanel;
