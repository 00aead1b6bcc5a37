using Velmora.Records;

namespace Velmora.Game;

/// <summary>How tasks, dice and chests lie in files.</summary>
internal static class TasksStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<TasksSnapshot>("Data.Snapshots.TasksSnapshot", """
            SavedLastCompletedTask CompletedTasks ClaimedRewardTasks ActiveTask SecondaryTask TertiaryTask
            TaskBlockCompletedTasks TaskBlockClaimedRewardTasks CompletedForAnalytics FactoryCompletedForAnalytics ID
            """),
        StoredType.Of<TaskSavedValues>("Data.Snapshots.TaskSavedValues", "TaskNumber TaskCurrentValue TaskEndValue Data"),
        StoredType.Of<TaskData>("Data.TaskData",
            "TaskNumber TaskInitType Object MainAction Progression Levels RewardType Reward RewardType2 Reward2"),
        StoredType.Of<TaskInitType>("Data.TaskInitType"),
        StoredType.Of<DiceGameSnapshot>("Data.Snapshots.DiceGameSnapshot", """
            GameMovesAmount SuperGameCounter CurrentSectorIndex PredictedSectorIndex FreeRollCount SuperGameActive
            EventData DynamicWeights FreeRollCooldownEnd
            """),
        StoredType.Of<DynamicWeight>("Controllers.DiceGameController+DynamicWeight",
            "EntityID BaseWeight Weight MissedRollsCount DropCount"),
        StoredType.Of<DiceGameRewardDataItem>("Data.DiceGameRewardDataItem", "SlotId CommonReward CommonValue SuperReward SuperValue"),
        StoredType.Of<MiniGameSnapshot>("Data.Snapshots.MiniGameSnapshot", "SessionCount Round"),
        StoredType.Of<ChestRound>("Data.Snapshots.ChestRound", "Roll Games ByHard Cubes"),
        StoredType.Of<ChestRoll>("Data.Snapshots.ChestRoll", "Set Result Items"),
        StoredType.Of<ItemType>("Data.ItemType"),
    ];
}
