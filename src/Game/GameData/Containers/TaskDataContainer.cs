/*
 * Holds the task tables, filled by row class, and a test switch.
 */
namespace Velmora.Game;

/// <summary>The data of tasks.</summary>
public sealed class TaskDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    public readonly StringKeyArray<TaskData> FactoryTasks = new([]);
    public readonly StringKeyArray<EventTaskData> EventTasks = new([]);
    public readonly StringKeyArray<BuildingsData> Buildings = new([]);
    public readonly StringKeyArray<TaskBlockData> TaskBlocks = new([]);

    /// <summary>
    /// WorkshopGameDataContainer reads the same row and column, so a change to one key alone would
    /// split them.
    /// </summary>
    public bool IsTaskBlocksInTest => ABDatas.IsOn("0.8.8", static row => row.A3);
}
