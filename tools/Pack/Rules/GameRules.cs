/*
 * Checks the chest game's sets, the daily and weekly tasks and the pass, and hands every breach to
 * the Inspector, which passes it to the fault list. Check looks at the chests itself, then calls
 * CheckDays and CheckPass. The three share only the Inspector, so their order decides nothing but
 * the order of the faults.
 */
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
        // Numbers start again at 1 and chances come to 100 within each set, so the results of two
        // sets are never added together.
        foreach (var results in sets.Select(static set => set.ChestItemVariantCollectionData))
        {
            tables.ExpectCount(results, static result => result.Result, nameof(ChestItemVariantCollectionData.Result));
            tables.ExpectHundred(results, static result => result.PercentResult, nameof(ChestItemVariantCollectionData.PercentResult));
            foreach (var result in results)
            {
                // Key, other, key passes with 2 keys and a key at the end; key, key, other fails.
                // The count is compared first, so an empty sequence gives 0 keys and its last item
                // is never read.
                int keys = result.ItemSequence.Count(static item => item.Item == ItemType.Key);
                tables.Expect(keys == KeysOfChest && result.ItemSequence[^1].Item == ItemType.Key,
                    result, nameof(result.ItemSequence), $"It must end with key number {KeysOfChest}.");
                tables.Expect(result.ItemSequence.Length <= MiniGameUILayout.CubeCount, result,
                    nameof(result.ItemSequence), "It has more items than there are cubes.");
            }
        }

        CheckDays(tables);
        CheckPass(tables);
    }

    private static void CheckDays(Inspector tables)
    {
        foreach (var day in tables.All<DailyTaskData>())
        {
            // Task numbers begin again at 1 for each day.
            tables.ExpectCount(day.Tasks, static task => task.TaskNumber, nameof(DailyTaskType.TaskNumber));
            foreach (var task in day.Tasks)
            {
                ExpectPay(task, nameof(task.RewardType1), task.RewardType1);
                ExpectPay(task, nameof(task.RewardType2), task.RewardType2);
                ExpectPay(task, nameof(task.RewardType3), task.RewardType3);
            }
        }
        var week = tables.All<WeeklyTaskData>();
        tables.ExpectCount(week, static reward => reward.Number, nameof(WeeklyTaskData.Number));
        // Two weekly rewards at the same number of points are a fault too, since the rise is
        // strict.
        tables.ExpectRise(week, static reward => reward.RequiredWeekPoint, nameof(WeeklyTaskData.RequiredWeekPoint));
        foreach (var reward in week)
        {
            tables.ExpectReward(reward, nameof(reward.RewardType1), reward.RewardType1);
            tables.ExpectReward(reward, nameof(reward.RewardType2), reward.RewardType2);
        }

        // Week points are let through by name before the reward check. The weekly rewards below go
        // straight to ExpectReward and have no such exception.
        void ExpectPay(object task, string column, string text)
        {
            if (text != DailyReward.WeekPoint) tables.ExpectReward(task, column, text);
        }
    }

    private static void CheckPass(Inspector tables)
    {
        var levels = tables.All<BattlePassRewardsData>();
        tables.ExpectCount(levels, static level => level.Level, nameof(BattlePassRewardsData.Level));
        foreach (var level in levels)
        {
            // The last row is read only inside the loop, so an empty table passes. The golden side
            // of the last level is still checked below like that of the others.
            if (level == levels[^1])
                tables.Expect(level.FreeName == PassReward.None, level, nameof(level.FreeName),
                    "The last level repeats, and pays only the golden side.");
            tables.ExpectReward(level, nameof(level.FreeName), level.FreeName);
            tables.ExpectReward(level, nameof(level.PremiumName), level.PremiumName);
        }
    }
}
