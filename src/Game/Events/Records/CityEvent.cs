/*
 * Wraps one saved snapshot: the properties read it, and the methods change it and write it back
 * through Save. Earned money is the exception: AccumulateSoft only raises a flag, and SaveEarnings
 * or the next other change writes the sum. Listeners hear of a new state after it is saved. What
 * the player did is wiped on leaving Completed, not on entering it, so that the rewards can still
 * be claimed.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The saved record of one city's event, and what each change does to it. When it changes is decided by others.</summary>
public sealed class CityEvent : ICityEvent
{
    private const int HoursADay = 24;

    private readonly DbValue<BaseEventSnapshot> _saved;
    private Action<CityEventType, CityEventState>? _onEventStateChange;
    /// <summary>
    /// True while the snapshot holds earnings that have not been written.
    /// </summary>
    private bool _hasUnsavedSoft;

    public CityEvent(IDataBase db, CityEventType type)
    {
        Type = type;
        // Also the row name in the reward tables, such as "EventSpace", so another format would no
        // longer find the rewards.
        StringType = $"Event{type}";
        _saved = new DbValue<BaseEventSnapshot>(db, $"{type.LowerName()}.event.snapshot", new BaseEventSnapshot(), type);
    }

    /// <summary>
    /// The live record: a field set through it directly is not written until something saves.
    /// </summary>
    public BaseEventSnapshot Snapshot => _saved.Value;

    public CityEventType Type { get; }

    public string StringType { get; }

    public CityEventState State => Snapshot.State;

    public GameTimestamp? GetNextPreviewTime => Snapshot.NextPreviewTime;

    public GameTimestamp? GetPreviewTime => Snapshot.PreviewTime;

    public GameTimestamp? GetStartTime => Snapshot.StartTime;

    public GameTimestamp? GetEndTime => Snapshot.EndTime;

    public EventRewards[]? EventRewards => Snapshot.EventRewards;

    public EventLeaderboardRewardsItem[]? EventLeaderboardRewards => Snapshot.EventLeaderboardRewards?.Items;

    public DiceGameRewardDataItem[]? DiceGameRewards => Snapshot.EventDiceGameRewards;

    public bool PlayerParticipated => Snapshot.PlayerParticipated;

    public bool StartBerryBoxesAcquired => Snapshot.StartBerryBoxesAcquired;

    public double AccumulatedSoft => Snapshot.AccumulatedSoft;

    public int CurrentRewardsStage => Snapshot.RewardsStage;

    public int EventDuration => Snapshot.EventDuration;

    /// <summary>
    /// Whole hours from start to joining, divided by 24 without remainder: joining after 30 hours
    /// gives 30 / 24 + 1 = day 2. Before joining, the current time stands in, and without a start
    /// date the result is 1.
    /// </summary>
    public int GetPlayerStartDay => (int)(GetStartTime?.HoursUntil(Snapshot.ParticipationDate ?? GameTime.Now) ?? 0) / HoursADay + 1;

    public string? StartedOnVersion => Snapshot.StartedOnVersion;

    public void AddOnEventStateChangeCallback(Action<CityEventType, CityEventState> callback) => _onEventStateChange += callback;

    // ---------- dates and state ----------

    /// <param name="duration">Hours.</param>
    public void SetTimestamps(GameTimestamp preview, GameTimestamp start, GameTimestamp end, int duration)
    {
        (Snapshot.PreviewTime, Snapshot.StartTime, Snapshot.EndTime, Snapshot.EventDuration) = (preview, start, end, duration);
        // An announced date that the new preview has reached, to within a second, is used up. A
        // later one stays.
        if (GetNextPreviewTime is { } next && preview.SecondsUntil(next) < 1) Snapshot.NextPreviewTime = null;
        Save();
    }

    /// <summary>A date before the end is this event's own, even if it was announced earlier than planned.</summary>
    public void SetNextPreviewTime(GameTimestamp next)
    {
        // With no end date the comparison is null, so the new date is stored.
        if (GetEndTime?.IsAfter(next) != true) Change(record => record.NextPreviewTime = next);
    }

    public void ChangeEventState(CityEventState state)
    {
        // Repeating the current state neither saves nor calls the listeners, so the clock may ask
        // for it on every check.
        if (state == State) return;
        if (State == CityEventState.Completed)
        {
            SetParticipationState(false);
            ResetAccumulatedSoft();
            AcquireStartBerryBoxes(false);
        }
        Snapshot.State = state;
        Save();
        _onEventStateChange?.Invoke(Type, state);
    }

    /// <summary>
    /// A blank record is Unavailable, the first state of the enum. Listeners are not told of this
    /// change.
    /// </summary>
    public void Reset() => _saved.Save(new BaseEventSnapshot());

    // ---------- the player's part in it ----------

    public void SetParticipationState(bool isParticipating)
    {
        // Must come before the flag is set below. A repeated join finds it already set and keeps
        // the money.
        if (!PlayerParticipated) ResetAccumulatedSoft();
        // The first joining date is kept on later calls, since the start day is counted from it.
        // Leaving clears it.
        Snapshot.ParticipationDate = isParticipating ? Snapshot.ParticipationDate ?? GameTime.Now : null;
        Snapshot.PlayerParticipated = isParticipating;
        Save();
    }

    /// <summary>Money comes in many times a second, so it is written by <see cref="SaveEarnings"/>, or with the next other change.</summary>
    public void AccumulateSoft(double amount)
    {
        double sum = AccumulatedSoft + amount;
        if (double.IsNaN(sum)) ReportNotANumber(amount);
        // An infinite sum is dropped without a report. An equal sum means that nothing was added,
        // or too little for a double to hold: 1 added to 1e17 leaves 1e17, so there is nothing to
        // write.
        if (!double.IsFinite(sum) || sum == AccumulatedSoft) return;
        Snapshot.AccumulatedSoft = sum;
        _hasUnsavedSoft = true;
    }

    public void SaveEarnings()
    {
        if (_hasUnsavedSoft) Save();
    }

    public void SetAccumulateSoft(double amount) => Change(record => record.AccumulatedSoft = amount);

    public void ResetAccumulatedSoft()
    {
        // The stage counts goals reached with this money, so the two are cleared in one save.
        Change(static record => (record.AccumulatedSoft, record.RewardsStage) = (0, 0));
        Journal.Milestone($"{StringType} soft reset");
    }

    public void IncrementRewardsStage() => Change(static record => record.RewardsStage++);

    public void AcquireStartBerryBoxes(bool isAcquired) => Change(record => record.StartBerryBoxesAcquired = isAcquired);

    /// <summary>
    /// UpdateBlock compares this with the current version to find a joined event that began on an
    /// older one.
    /// </summary>
    public void SetCurrentVersion() => Change(static record => record.StartedOnVersion = Host.Version);

    // ---------- its own copy of the tables ----------

    public void CacheEventRewards(EventRewards[]? rewards) => Change(record => record.EventRewards = rewards);

    public void CacheEventLeaderboardRewards(EventLeaderboardRewards? rewards) => Change(record => record.EventLeaderboardRewards = rewards);

    public void CacheEventDiceGameRewards(DiceGameRewardDataItem[]? rewards) => Change(record => record.EventDiceGameRewards = rewards);

    /// <summary>
    /// Writes the whole snapshot after the change, so earnings still waiting are saved along with
    /// it.
    /// </summary>
    private void Change(Action<BaseEventSnapshot> change)
    {
        change(Snapshot);
        Save();
    }

    private void Save()
    {
        // The whole record goes out in one write, whoever asked for it, so no earnings are left
        // waiting.
        _hasUnsavedSoft = false;
        _saved.Save();
    }

    /// <summary>
    /// Runs before the sum is stored, so the text shows the money as it was and the amount that
    /// spoiled it.
    /// </summary>
    private void ReportNotANumber(double amount)
    {
        string text = $"Potential NaN at Event's accumulating soft.\nCurrent soft {AccumulatedSoft}.\nAdding {amount} \n{Environment.StackTrace}";
        Platform.CrashReporting.Report(text, new ArithmeticException(text));
        Journal.Error(text);
    }
}
