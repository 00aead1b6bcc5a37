namespace Velmora.Game;

/// <summary>Marks the window of fleets.</summary>
public interface ITransportingWindow : IEnableWindow
{
    /// <summary>Opens it at one of its rows, and marks that for as long as the player needs it.</summary>
    void OpenAt(Tab row, Func<bool> isNeeded);

    /// <summary>Opens it where a fleet is woken, or else gets better for the least money.</summary>
    void OpenAt(TransportType fleet);
}
