namespace Velmora.Game;

/// <summary>Tells how far the chain of tasks has come.</summary>
public interface ITaskInfo;
