using Velmora.Game;

namespace Velmora.Pack;

/// <summary>The game of chests, the tasks of day and week, and the season's pass.</summary>
internal static class GameRules
{
    /// <summary>The last one opens the chest.</summary>
    private const int KeysOfChest = 2;

    public static void Check(Inspector tables)
    {
        var sets = tables.All<ChestItemsVariantData>();
        tables.ExpectCount(sets, static set => set.ItemSet, nameof(ChestItemsVariantData.ItemSet));
        tables.ExpectHundred(sets, static set => set.PercentItemSet, nameof(ChestItemsVariantData.PercentItemSet));
        foreach (var results in sets.Select(static set => set.ChestItemVariantCollectionData))
        {
            tables.ExpectCount(results, static result => result.Result, nameof(ChestItemVariantCollectionData.Result));
            tables.ExpectHundred(results, static result => result.PercentResult, nameof(ChestItemVariantCollectionData.PercentResult));
            foreach (var result in results)
            {
                int keys = result.ItemSequence.Count(static item => item.Item == ItemType.Key);
                tables.Expect(keys == KeysOfChest && result.ItemSequence[^1].Item == ItemType.Key,
                    result, nameof(result.ItemSequence), $"It must end with key number {KeysOfChest}.");
                tables.Expect(result.ItemSequence.Length <= MiniGameUILayout.CubeCount, result, nameof(result.ItemSequence), "It has more items than there are cubes.");
            }
        }

        foreach (var day in tables.All<DailyTaskData>())
            tables.ExpectCount(day.Tasks, static task => task.TaskNumber, nameof(DailyTaskType.TaskNumber));
        foreach (var task in (TaskData[])[.. tables.All<TaskData>(), .. tables.All<EventTaskData>(), .. tables.All<TaskBlockData>().SelectMany(static block => block.Tasks)])
        {
            tables.ExpectReward(task, nameof(task.RewardType), task.RewardType);
            tables.ExpectReward(task, nameof(task.RewardType2), task.RewardType2);
        }
        tables.ExpectCount(tables.All<WeeklyTaskData>(), static reward => reward.Number, nameof(WeeklyTaskData.Number));
        tables.ExpectRise(tables.All<WeeklyTaskData>(), static reward => reward.RequiredWeekPoint, nameof(WeeklyTaskData.RequiredWeekPoint));
        CheckPass(tables);
        tables.ExpectCount(tables.All<TaskData>(), static task => task.TaskNumber, nameof(TaskData.TaskNumber));
    }

    private static void CheckPass(Inspector tables)
    {
        var levels = tables.All<BattlePassRewardsData>();
        tables.ExpectCount(levels, static level => level.Level, nameof(BattlePassRewardsData.Level));
        foreach (var level in levels)
        {
            if (level == levels[^1])
                tables.Expect(level.FreeName == PassReward.None, level, nameof(level.FreeName), "The last level repeats, and pays only the golden side.");
            tables.ExpectReward(level, nameof(level.FreeName), level.FreeName);
            tables.ExpectReward(level, nameof(level.PremiumName), level.PremiumName);
        }
    }
}
