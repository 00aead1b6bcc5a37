namespace Velmora.Game;

/// <summary>Opens the window of all production lines.</summary>
public interface IProductionPanelController;
