namespace Velmora.Game;

/// <summary>A task of the event cities.</summary>
public sealed class EventTaskData : TaskData;

/// <summary>The tasks of one tier.</summary>
public sealed class TaskBlockData : IGDDDataTypeInt
{
    public int Prestige;
    public TaskData[] Tasks = [];

    public int ID => Prestige;
}
