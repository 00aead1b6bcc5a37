namespace Velmora.Game;

/// <summary>Marks the warehouse's window.</summary>
public interface IWarehouseWindow : IEnableWindow;
