namespace Velmora.Game;

/// <summary>Opens the window of managers at one of its tabs.</summary>
public interface IManagerWindowTabActivator;
