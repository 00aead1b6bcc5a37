/*
 * Checks the rewards of all tasks, and for the blocks of tasks, one per tier, whether a player can
 * follow them in order. CheckMachines wants a machine bought before a task uses it, CheckUnlocks
 * wants it open for sale before it must be bought, and CheckGuidance limits how many tasks in a
 * row only count. The last two look only at the guided tiers. The order of the tasks within a
 * block is what these checks rest on, so moving a task can bring new faults.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>The chain of tasks, of which the player sees three at a time.</summary>
internal static class TaskRules
{
    /// <summary>Up to this tier the tasks alone tell a player what to buy.</summary>
    private const int LastGuidedTier = 6;

    /// <summary>Purchases are done sooner than goals to count, which would soon fill all three places if they stood closer.</summary>
    private const int Stretch = 8, MostCounting = 2;

    /// <summary>All that a new factory has.</summary>
    private const string FirstTank = "syrup1";

    /// <summary>
    /// Types that are missing here, such as Buy and Increase, do not count towards the limit in
    /// CheckGuidance. A new type belongs here if the player can only wait for it.
    /// </summary>
    private static readonly HashSet<TaskType> Counting =
    [
        TaskType.Make, TaskType.Open, TaskType.Produce, TaskType.TreesPick, TaskType.TreesWater, TaskType.Collect, TaskType.Sell, TaskType.Time,
        TaskType.Transport, TaskType.Play,
    ];

    public static void Check(Inspector tables)
    {
        var blocks = tables.All<TaskBlockData>();
        var tasksOfBlocks = blocks.SelectMany(static block => block.Tasks);
        // The three sources are copied into one array of their common type, so that the rewards
        // need a single loop.
        foreach (var task in (TaskData[])[.. tables.All<TaskData>(), .. tables.All<EventTaskData>(), .. tasksOfBlocks])
        {
            tables.ExpectReward(task, nameof(task.RewardType), task.RewardType);
            tables.ExpectReward(task, nameof(task.RewardType2), task.RewardType2);
        }
        tables.ExpectCount(tables.All<TaskData>(), static task => task.TaskNumber, nameof(TaskData.TaskNumber));
        foreach (var block in blocks) CheckMachines(tables, block);
        var guided = blocks.Where(static block => block.Prestige <= LastGuidedTier).ToArray();
        foreach (var block in guided) CheckUnlocks(tables, block);
        // The tiers are joined into one chain, so a row of tasks may run from the end of one tier
        // into the next.
        CheckGuidance(tables, [.. guided.SelectMany(static block => block.Tasks)]);
    }

    private static void CheckMachines(Inspector tables, TaskBlockData block)
    {
        var machines = tables.All<BuildingsData>().Select(static row => row.ID).ToHashSet();
        // The set is new for each block: a machine bought in one tier must be bought again in the
        // next.
        var standing = new HashSet<string?> { FirstTank };
        foreach (var task in block.Tasks)
        {
            // The order of the tasks decides: a task for Furnace1 is a fault until a Buy task for
            // it has come. Objects that are no machine pass.
            if (TypeOf(task) == TaskType.Buy) standing.Add(task.Object);
            else tables.Expect(!machines.Contains(task.Object ?? "") || standing.Contains(task.Object),
                task, nameof(task.Object), $"Tier {block.Prestige} must ask for {task.Object} before it asks for more of it.");
        }
    }

    /// <summary>A player who only follows the tasks would otherwise never be sold the machine.</summary>
    private static void CheckUnlocks(Inspector tables, TaskBlockData block)
    {
        var unlocks = tables.All<TierListData>().ToDictionary(static row => row.Id);
        foreach (var (place, task) in block.Tasks.Index())
        {
            // Left out are tasks that buy nothing, objects without a row in the tier list and
            // machines that ask for no level. A Buy task must name an object, as the lookup does
            // not take null.
            if (TypeOf(task) != TaskType.Buy || !unlocks.TryGetValue(task.Object!, out var unlock) || unlock.RequiredBuildingLevel == 0) continue;
            // Only tasks before this one in the same block count, and each is compared alone: for
            // level 25, one task with 25 is enough, but 10 and 15 are not added up.
            bool isOpen = block.Tasks.Take(place).Any(earlier =>
                TypeOf(earlier) == TaskType.Increase && earlier.Object == unlock.RequiredBuildingId
                    && earlier.Levels >= unlock.RequiredBuildingLevel);
            tables.Expect(isOpen, task, nameof(task.Object),
                $"{task.Object} is sold from level {unlock.RequiredBuildingLevel} of {unlock.RequiredBuildingId} on, "
                    + $"so tier {block.Prestige} must ask for that before.");
        }
    }

    private static void CheckGuidance(Inspector tables, TaskData[] chain)
    {
        // A window of 8 moves on by one task: a chain of 10 has three, ending at tasks 8, 9 and
        // 10, and one shorter than 8 has none. The fault is put down to the last task of its
        // window, so one crowded stretch can be reported several times.
        for (int end = Stretch; end <= chain.Length; end++)
            tables.Expect(chain[(end - Stretch)..end].Count(static task => Counting.Contains(TypeOf(task))) <= MostCounting, chain[end - 1],
                nameof(TaskData.MainAction),
                $"Of {Stretch} tasks in a row at most {MostCounting} may only count, or all that the player sees leave him waiting.");
    }

    /// <summary>
    /// Capitals do not matter. A name that is no TaskType throws and ends the whole check instead
    /// of becoming a fault.
    /// </summary>
    private static TaskType TypeOf(TaskData task) => Enum.Parse<TaskType>(task.MainAction!, ignoreCase: true);
}
