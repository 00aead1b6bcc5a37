using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Gives each city its next dates from the list of starts: in every scene, on each new day, and once an event's record is cleared.</summary>
internal sealed class EventSchedule(EventRecords records, EventTables tables, IEnumerable<EventStartData?> starts)
{
    private readonly ILookup<CityEventType, DateTime> _previews = starts
        .Where(static start => start is { EventID: not null } && start.DateStartDT.Year < DateTime.MaxValue.Year)
        .ToLookup(static start => start!.GetCityEvent(), static start => start!.DateStartDT);

    private DateTime? _plannedDay;

    /// <summary>Dates wait for a time server: the device's clock may be wrong.</summary>
    public bool IsDue => GameTime.TimeSynced && _plannedDay != Today;

    private static DateTime Today => DayChecker.GetNowTime().Date;

    public static EventStartData[] LoadStarts() => RemoteSchedule.Load(
        GameDataBase.EventsName, "Events ", RemoteConfigInstance.GetRemoteEventData, static (EventStartDataCommon all) => all.EventStartDatas);

    public void PlanSoon() => _plannedDay = null;

    public void UpdateEventsData()
    {
        _plannedDay = Today;
        if (records.HasForcedTimes.Value)
        {
            Journal.Milestone("Impossible to set proper events timings because you are cheating");
            return;
        }
        foreach (var previews in _previews)
            if (records[previews.Key] is { } cityEvent) Plan(cityEvent, previews);
    }

    /// <summary>
    /// A start counts until the day on which its event ends is over. An event that is still ahead keeps its dates, unless the player
    /// has not joined it and a clock that was ahead has noted them: then an earlier one is not over yet, or they no longer count as they stand.
    /// </summary>
    private void Plan(CityEvent cityEvent, IEnumerable<DateTime> previews)
    {
        var settings = tables.SettingsOf(cityEvent);
        foreach (var date in previews)
        {
            var start = date.AddHours(settings.EventStartDelay);
            var over = start.AddHours(settings.EventDuration);
            if (over < Today) continue;
            if (IsBlocked(cityEvent, date)) continue;
            bool isWrong = !cityEvent.PlayerParticipated && over > DayChecker.GetNowTime() && cityEvent.GetStartTime is { } planned
                && (planned.ToDateTime() > start || planned.IsByWrongClock);
            if (!isWrong && cityEvent.GetEndTime is { } end && GameTime.Now.IsBefore(end)) continue;
            Take(cityEvent, GameTime.Now.ShiftTo(date), settings);
            return;
        }
    }

    /// <summary>No event is announced on the day on which another starts. One that runs, waits for its claim or is joined stays as it is.</summary>
    private bool IsBlocked(CityEvent cityEvent, DateTime date)
    {
        var other = Array.Find(records.Events, it => it != cityEvent && it.GetStartTime?.CompareToDateTime(date) == true);
        if (other is null) return false;
        Journal.Error(FormattableString.Invariant($"EVENT WITH NAME {cityEvent.Type} AND START DATE {date:dd.MM.yyyy} WAS BLOCKED")
            + FormattableString.Invariant($" BECAUSE EVENT WITH NAME {other.Type} HAS START DATE {date:dd.MM.yyyy}"));
        if (cityEvent is { State: CityEventState.Unavailable or CityEventState.Available, PlayerParticipated: false }) cityEvent.Reset();
        return true;
    }

    private static void Take(CityEvent cityEvent, GameTimestamp preview, BaseEventData settings)
    {
        if (cityEvent.State == CityEventState.Completed)
        {
            cityEvent.SetNextPreviewTime(preview);
            return;
        }
        var start = preview.AddTicks(settings.EventStartDelay * TimeSpan.TicksPerHour);
        var end = start.AddTicks(settings.EventDuration * TimeSpan.TicksPerHour);

        // The last one ended unseen: this one needs a start, and tables, of its own.
        if (cityEvent.GetStartTime is { } last && last != start) cityEvent.Reset();
        cityEvent.SetTimestamps(preview, start, end, settings.EventDuration);
    }
}
