namespace Velmora.Game;

/// <summary>Today's tasks, of which one runs at a time, and how far the player has come with them.</summary>
internal sealed class DailyChain(IDataBase db)
{
    private readonly DbValue<int> _index = new(db, "MG_taskCurrentIndex", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _counter = new(db, "MG_currentTaskCounter", 0, SaveType.CityIndependent);
    private readonly DbValue<GameTimestamp?> _end = new(db, "MG_DailyTasksTimer", null, SaveType.CityIndependent);

    /// <summary>Null before the first start.</summary>
    public GameTimestamp? End { get => _end.Value; set => _end.Save(value); }

    /// <summary>Those of the player's tier.</summary>
    public DailyTaskType[] Tasks { get; set; } = [];

    /// <summary>The place of the active task, and so the number of those that are claimed.</summary>
    public int Index => Math.Min(_index.Value, Tasks.Length);

    /// <summary>Null when all are claimed.</summary>
    public DailyTaskType? Active => Tasks.ElementAtOrDefault(Index);

    /// <summary>Goes on past the active task's goal.</summary>
    public int Counter { get => _counter.Value; set => _counter.Save(value); }

    public bool IsActiveDone => Active is { } task && Counter >= task.Levels;

    public RewardState StateOf(int index) =>
        index < Index ? RewardState.Claimed
        : index > Index ? RewardState.Blocked
        : IsActiveDone ? RewardState.CanClaim
        : RewardState.Active;

    public void Advance() => MoveTo(Index + 1);

    /// <summary>From the first task, until the next midnight.</summary>
    public void Restart()
    {
        MoveTo(0);
        End = DayChecker.GetNextDayTimestamp();
    }

    private void MoveTo(int index)
    {
        _index.SaveWithNext(index);
        Counter = 0;
    }
}
