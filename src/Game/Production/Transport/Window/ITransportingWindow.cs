namespace Velmora.Game;

/// <summary>Marks the window of fleets.</summary>
public interface ITransportingWindow : IEnableWindow;
