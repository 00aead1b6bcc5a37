namespace Velmora.Game;

/// <summary>Opens the window of all production lines.</summary>
public interface IProductionPanelController
{
    /// <summary>Opens it at a fleet; nothing happens when the fleet is not shown there.</summary>
    void SnapToTransportingWindowItem(TransportType type);
}
