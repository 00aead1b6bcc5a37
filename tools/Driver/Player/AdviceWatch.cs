using Velmora.Game;

namespace Velmora.Driver;

/// <summary>For how long in this tier no task named anything to buy, and for how long the move to the next one was all that was left.</summary>
public sealed class AdviceWatch(AutoPlayer player)
{
    private int _tier;

    /// <summary>Minutes in all.</summary>
    public double WithoutPurchase { get; private set; }

    /// <summary>Minutes in all.</summary>
    public double OnlyMove { get; private set; }

    internal void Count(double seconds)
    {
        if (player.City != CityEventType.None) return;
        if (_tier != player.Tier) (_tier, WithoutPurchase, OnlyMove) = (player.Tier, 0, 0);
        TaskEntity[] open = [.. player.Game.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>().Where(static task => task.IsOpen)];
        if (!Array.Exists(open, static task => task.TaskType is TaskType.Buy or TaskType.Increase or TaskType.Optimize or TaskType.Hire))
            WithoutPurchase += seconds / 60;
        if (Array.TrueForAll(open, static task => task.TaskType == TaskType.MoveOn)) OnlyMove += seconds / 60;
    }
}
