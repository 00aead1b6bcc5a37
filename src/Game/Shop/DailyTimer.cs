namespace Velmora.Game;

/// <summary>The saved end of a wait that is never longer than a day.</summary>
internal sealed class DailyTimer(IDataBase db, string key, SaveType saveType)
{
    private const int SecondsForTesters = 5;

    private readonly DbValue<GameTimestamp?> _end = new(db, key, null, saveType);

    /// <summary>Where testers put an end.</summary>
    public static GameTimestamp InAMoment => GameTime.Now.AddSeconds(SecondsForTesters);

    public GameTimestamp? End { get => _end.Value; set => _end.Save(value); }

    public bool IsRunning => End is { } end && GameTime.Now.IsBefore(end);

    /// <summary>At a start: a clock that was ahead when this was saved does not make the wait longer than a day.</summary>
    public void Clamp() => _end.Value = End?.ClampFromNow(TimeSpan.SecondsPerDay);

    public void ResetIn(CityEventType city) => _end.SaveIn(city, null);

    /// <returns>It has just ended.</returns>
    public bool ClearIfOver()
    {
        if (End is null || IsRunning) return false;
        End = null;
        return true;
    }
}
