namespace Velmora.Game;

/// <summary>The running season: when it ends, and how far the player has come in it.</summary>
public sealed class PassSeason(IDataBase db)
{
    /// <summary>Up to this level a rank costs its base price.</summary>
    private const int LastCheapLevel = 3;

    /// <summary>Beyond any season. Each level gets a record, and a damaged save must not ask for millions of them.</summary>
    private const int HighestLevel = 10_000;

    private readonly DbValue<GameTimestamp?> _end = new(db, "BattlePassEndTimer", null, SaveType.CityIndependent);
    private readonly DbValue<DateTime> _start = new(db, "StartBattlePsss", default, SaveType.CityIndependent);
    private readonly DbValue<int> _points = new(db, "PointsBP", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _level = new(db, "ProgressLvl", 0, SaveType.CityIndependent);

    public BasicGameData.BattlePass Data { get; set; } = null!;

    /// <summary>0 before the first season.</summary>
    public int Level => Math.Clamp(_level.Value, 0, HighestLevel);

    /// <summary>Towards the next level.</summary>
    public int Points => _points.Value;

    /// <summary>Null before the first season.</summary>
    public GameTimestamp? End
    {
        get => _end.Value?.WithGrace();
        set => _end.Save(value);
    }

    public long SecondsLeft => End is { } end ? GameTime.Now.SecondsUntil(end) : 0;

    public bool IsRunning => SecondsLeft > 0;

    /// <summary>Only once midnight is past: a season begun a moment before it would lose its first day.</summary>
    public bool IsOver => End is null || SecondsLeft < 0;

    /// <summary>Crystals for the points of one rank.</summary>
    public int RangPrice => Data.BaseBPPriceByHard + Data.BaseBPPriceByHard / 2 * Math.Max(0, Level - LastCheapLevel);

    public void ClearProgress() => SaveProgress(level: 1, points: 0);

    /// <summary>Today is the first of its days.</summary>
    public void StartTimer()
    {
        _start.Save(GameTime.Now.ToDateTime());
        End = DayChecker.GetNextDayTimestamp().AddTicks((Data.DurationInDays - 1) * TimeSpan.TicksPerDay);
    }

    /// <summary>Several levels may pass at once.</summary>
    public void AddPoints(int points)
    {
        int total = Math.Max(0, Points + points);
        SaveProgress(Level + total / Data.LevelsPoints, total % Data.LevelsPoints);
    }

    private void SaveProgress(int level, int points)
    {
        _level.SaveWithNext(level);
        _points.Save(points);
    }
}
