namespace Velmora.Game;

/// <summary>Counts what the player does towards the running tasks.</summary>
public interface ITaskBehaviour;
