namespace Velmora.Game;

/// <summary>What a task of the day counts.</summary>
internal enum DailyGoal
{
    Unknown,
    Orders,
    WorkshopOrders,
    Boxes,
}

/// <summary>Reads the rows of daily tasks and week rewards.</summary>
internal static class DailyRows
{
    extension(DailyTaskType task)
    {
        public DailyGoal Goal =>
            Same(task.MainAction, "open") ? DailyGoal.Boxes
            : task.MainAction != "make" ? DailyGoal.Unknown
            : Same(task.Object, "WorkshopOrders") ? DailyGoal.WorkshopOrders
            : Same(task.Object, "Orders") ? DailyGoal.Orders
            : DailyGoal.Unknown;

        public DailyReward[] Rewards =>
            Listed(new(task.RewardType1, task.Reward1), new(task.RewardType2, task.Reward2), new(task.RewardType3, task.Reward3));

        public bool AsksFor(LootboxesType box) => task.Goal == DailyGoal.Boxes && Same(task.Object, $"{box}");
    }

    extension(WeeklyTaskData row)
    {
        public DailyReward[] Rewards => Listed(new(row.RewardType1, row.Reward1), new(row.RewardType2, row.Reward2));
    }

    private static bool Same(string one, string other) => one.Equals(other, StringComparison.OrdinalIgnoreCase);

    private static DailyReward[] Listed(params DailyReward[] rewards) => Array.FindAll(rewards, static reward => reward.Key is not ("" or "none"));
}

/// <summary>One of the things that a task of the day or a step of the week pays.</summary>
public readonly record struct DailyReward(string Key, double Amount)
{
    /// <summary>Counts towards the rewards of the week.</summary>
    public const string WeekPoint = "WeekPoint";

    public int Count => (int)Amount;
}
