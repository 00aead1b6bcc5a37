namespace Velmora.Game;

/// <summary>What is saved of the chain of tasks. Tasks are told by their numbers.</summary>
public sealed class TasksSnapshot : BaseSnapshot<int>
{
    public int SavedLastCompletedTask;
    public List<int>? CompletedTasks = [], ClaimedRewardTasks = [];
    public TaskSavedValues? ActiveTask = new(), SecondaryTask = new(), TertiaryTask = new();
    public List<int>? TaskBlockCompletedTasks = [], TaskBlockClaimedRewardTasks = [];
    public List<int>? CompletedForAnalytics = [], FactoryCompletedForAnalytics = [];
}

/// <summary>A running task. Without anything to reach the place is free.</summary>
public sealed class TaskSavedValues
{
    public int TaskNumber;
    public double TaskCurrentValue, TaskEndValue;
    public TaskData? Data;
}
