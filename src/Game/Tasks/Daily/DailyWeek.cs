namespace Velmora.Game;

/// <summary>The points of this week, and which of its rewards they have brought.</summary>
internal sealed class DailyWeek(IDataBase db)
{
    private const int Hours = 168;

    // The misspelling is in every save.
    private readonly DbValue<int> _claimedCount = new(db, "MG_weekRewardurrentIndex", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _points = new(db, "MG_weekPointsClaimed", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _cycle = new(db, "MG_weekRewardsCycle", 1, SaveType.CityIndependent);
    private readonly DbValue<List<int>> _claimed = new(db, "MG_weekRewardsClaimed", [], SaveType.CityIndependent);
    private readonly DbValue<GameTimestamp?> _end = new(db, "MG_weekTimer", null, SaveType.CityIndependent);

    /// <summary>Null before the first start.</summary>
    public GameTimestamp? End { get => _end.Value?.WithGrace(); set => _end.Save(value); }

    public WeeklyTaskData[] Rows { get; set; } = [];

    public int Points { get => _points.Value; set => _points.Save(value); }

    /// <summary>The week's number in the reports; weeks without a reward do not count.</summary>
    public int Cycle => _cycle.Value;

    public bool IsNextReached => Rows.ElementAtOrDefault(_claimedCount.Value) is { } next && Points >= next.RequiredWeekPoint;

    public RewardState[] States => [.. Rows.Select((_, index) => _claimed.Value.Contains(index) ? RewardState.Claimed : RewardState.Blocked)];

    /// <summary>Marks the first reward as claimed that the points have reached and that is not yet; null when there is none.</summary>
    public WeeklyTaskData? ClaimNext()
    {
        foreach (var (index, row) in Rows.Index())
        {
            if (Points < row.RequiredWeekPoint || _claimed.Value.Contains(index)) continue;
            _claimed.Save([.. _claimed.Value, index]);
            _claimedCount.Save(_claimedCount.Value + 1);
            return row;
        }
        return null;
    }

    /// <summary>The rest of today and seven days.</summary>
    public void StartTimer() => End = DayChecker.GetNextDayTimestamp().AddTicks(Hours * TimeSpan.TicksPerHour);

    public void Restart()
    {
        StartTimer();
        if (_claimedCount.Value > 0) _cycle.Save(Cycle + 1);
        _claimedCount.Save(0);
        Points = 0;
        _claimed.Save([]);
    }
}
