namespace Velmora.Game;

/// <summary>Claims and explains the tasks that the player sees.</summary>
public interface ITask;
