namespace Velmora.Game;

/// <summary>Finds any manager by name.</summary>
public interface IGetManager;
