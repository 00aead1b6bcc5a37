using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Moves the events through their states as their dates come. One that is completed waits for its claim.</summary>
internal sealed class EventClock(EventRecords records, EventTables tables)
{
    /// <summary>Just before an event begins to run.</summary>
    public event Action<CityEvent>? Starting;

    /// <summary>Once, for an event in which the player has taken part.</summary>
    public event Action<CityEvent>? Completed;

    /// <summary>Ends what the player has joined, before the schedule would give it new dates.</summary>
    public void CheckCompletedEvents()
    {
        foreach (var cityEvent in records.Events)
        {
            if (cityEvent is not { State: CityEventState.Available or CityEventState.Running, PlayerParticipated: true, GetEndTime: { } end })
                continue;
            if (GameTime.Now.IsBefore(end)) continue;
            CancelEvent(cityEvent);
            Journal.Milestone($"Past {cityEvent.StringType} recognized as completed");
        }
    }

    public void CheckEventsStates()
    {
        foreach (var cityEvent in records.Events)
            if (cityEvent.State != CityEventState.Completed) Advance(cityEvent);
        if (!records.HasForcedTimes.Value && records.Pending is null) AnnounceNext();
    }

    private void Advance(CityEvent cityEvent)
    {
        if (cityEvent is not { GetPreviewTime: { } preview, GetStartTime: { } start }) return;
        if (!GameTime.Now.IsAfter(preview))
        {
            cityEvent.ChangeEventState(CityEventState.Unavailable);
            return;
        }
        if (cityEvent.EventRewards is null || cityEvent.EventLeaderboardRewards is null || cityEvent.DiceGameRewards is null)
            tables.CacheEventRewardsData(cityEvent, trySetOld: false);

        if (!GameTime.Now.IsAfter(start)) cityEvent.ChangeEventState(CityEventState.Available);
        else if (IsOver(cityEvent)) CancelEvent(cityEvent);
        else if (cityEvent.State != CityEventState.Running) Start(cityEvent);
    }

    private bool IsOver(CityEvent cityEvent)
    {
        if (cityEvent.GetEndTime is not { } end) return false;

        // A player's first event is not to be one of a few hours.
        bool isNewcomer = !cityEvent.PlayerParticipated && records.FinishedEvents == 0;
        return GameTime.Now.IsAfter(isNewcomer ? end.SubtractMinutes(tables.SettingsOf(cityEvent).EndTimeReduceIfNonParticipated) : end);
    }

    /// <summary>A joined event only comes here when the clock was set back and forth: its city stays as it is.</summary>
    private void Start(CityEvent cityEvent)
    {
        if (!cityEvent.PlayerParticipated) Starting?.Invoke(cityEvent);
        cityEvent.ChangeEventState(CityEventState.Running);
    }

    /// <summary>It leaves rewards to claim if the player took part, and nothing otherwise.</summary>
    private void CancelEvent(CityEvent cityEvent)
    {
        cityEvent.ChangeEventState(cityEvent.PlayerParticipated ? CityEventState.Completed : CityEventState.Unavailable);
        if (!cityEvent.PlayerParticipated) return;
        records.CountFinished(cityEvent.Type);
        Completed?.Invoke(cityEvent);
    }

    /// <summary>The player always knows of an event: with none in sight, the next one is announced early.</summary>
    private void AnnounceNext()
    {
        var now = GameTime.Now;
        var next = records.Events.Where(it => it.GetPreviewTime?.IsAfter(now) == true).MinBy(it => now.SecondsUntil(it.GetPreviewTime!.Value));
        if (next is { GetStartTime: { } start, GetEndTime: { } end }) next.SetTimestamps(now, start, end, next.EventDuration);
    }
}
