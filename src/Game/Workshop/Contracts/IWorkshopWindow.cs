namespace Velmora.Game;

/// <summary>Marks the workshop's window.</summary>
public interface IWorkshopWindow : IEnableWindow;
