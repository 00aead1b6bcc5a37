namespace Velmora.Game;

/// <summary>Marks the window of fleets.</summary>
public interface ITransportingWindow : IEnableWindow
{
    /// <summary>Opens it at one of its rows.</summary>
    void OpenAt(Tab row);
}
