/*
 * Builds cheat tabs whose buttons rewrite the dates, participation and earnings of events.
 * Register is the way in; its selector stores the picked event in _chosen, which the date cheats
 * share. Begin and EndAt first ask TryCheat, then hand three timestamps to Force, which also
 * records that dates are forced and for which event. With that record Objection turns down cheats
 * on a second event while the first is announced or running. Goal cheats set the accumulated sum,
 * add soft currency, or do both.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What testers can do with events: set their dates, fill or clear their goals, and watch their states.</summary>
internal sealed class CityEventsCheats(EventRecords records, EventTables tables, EventSchedule schedule, EventGoals goals, UpdateBlock updateBlock)
{
    private const string Tab = "Events";

    /// <summary>Seconds until what is skipped is over, and until an event starts that the game is closed for.</summary>
    private const int SkipDelay = 3, StartDelay = 30;

    private static readonly Colour Green = new(0, 255, 0), Blue = new(0, 0, 255);
    private static readonly Colour Red = new(255, 0, 0), Grey = new(128, 128, 128), Navy = new(48, 51, 107);

    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ILeaderboard _leaderboard = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IUpdateSubscription _updates = null!;

    /// <summary>
    /// Register passes cities[0] as the selector's last argument, so Events and EventRecords.Cities
    /// need the same first city.
    /// </summary>
    private CityEvent _chosen = records.Events[0];

    private static GameTimestamp Now => GameTime.Now;

    private BaseEventData Settings => tables.SettingsOf(_chosen);

    /// <param name="emptyCity">Does what the start of an event does to its city.</param>
    public void Register(Action<ICityEvent> emptyCity)
    {
        string[] cities = [.. EventRecords.Cities.Select(static city => $"{city}")];
        // The lambdas read _chosen and Settings when clicked, so they follow a later pick in the
        // selector. "Skip main time" counts its setting in minutes: with
        // EndTimeReduceIfNonParticipated at 5, the event ends 5 * 60 + 10 = 310 seconds from now.
        _cheats.RegisterTab(new CheatTab(Tab,
        [
            new SelectorCheatItem("Event", cities, city => _chosen = records[Enum.Parse<CityEventType>(city)]!, cities[0]),
            new ButtonCheatItem("Start event", () => Begin(Now, Now.AddHours(Settings.EventStartDelay)), Green),
            new ButtonCheatItem("Delayed event start", StartWhileClosed, Blue),
            new ButtonCheatItem("Skip preview", () => Begin(Now.SubtractHours(1), Now.AddSeconds(SkipDelay)), Green),
            new ButtonCheatItem("Skip main time", () => EndAt(Now.AddSeconds(Settings.EndTimeReduceIfNonParticipated * 60 + 10)), Green),
            new ButtonCheatItem("Skip entirely", () => EndAt(Now.AddSeconds(SkipDelay)), Green),
            new ButtonCheatItem("Participate + max soft", WinEverything, Navy),
            new InputFieldCheatItem("Skip seconds", SkipSeconds),
            new ButtonCheatItem("Reset event soft", ClearEarnings, Red),
            new ButtonCheatItem("Reset event", () => ResetEvent(emptyCity), Red),
            new ButtonCheatItem("Activate Legendary offer ",
                static () => ViewHolder.GetView<ActivateLegendaryEventOfferButton>()?.SetVisible(true), Colour.White),
            new ButtonCheatItem("Complete soft goal", ReachNextGoal, NiceColors.blue),
            new ButtonCheatItem("Reset cheat timings", FollowSchedule, Grey),
            new ButtonCheatItem("Reset update block", updateBlock.Lift, Grey),
            .. records.Events.Select(it => Label($"{it.Type} event state", () => $"{it.State}")),
            .. records.Events.Select(it => Label($"{it.Type} event end time", () => TimeToEnd(it))),
            Label("Cheater state", () => records.HasForcedTimes.Value ? "<color=red>CHEATER" : "<color=grey>clear"),
        ]));
        _cheats.RegisterTab(new CheatTab("Extras",
            new ToggleCheatItem("Force Winter", ForceWinter, Colour.White, SeasonCalendar.Forced != CityEnvironmentType.None)));
        if (!_cityEvents.InEventCity) return;
        _cheats.RegisterTab(new CheatTab(Tab,
            new ButtonCheatItem("Set 9 Reward level", ReachNinthGoal, Green),
            new ButtonCheatItem("Reset special offer", _shop.ResetSpecialOffer, Green)));
    }

    private LabelCheatItem Label(string name, Func<string> text) => new(name, write => _updates.Every(1, () => write(text())));

    private static string TimeToEnd(ICityEvent cityEvent) => cityEvent is { State: CityEventState.Running, GetEndTime: { } end }
        ? TimeFormatter.CreateTimeText(Now.SecondsUntil(end), TimeFormatter.TimeType.Hours, showSeconds: true)
        : "";

    private static void ForceWinter(bool isOn)
    {
        // Forced is static and outlives the reload, which is needed because CityEventsController
        // picks the season only in Init.
        SeasonCalendar.Forced = isOn ? CityEnvironmentType.NewYear : CityEnvironmentType.None;
        GameController.ReloadScene();
    }

    // ---------- dates ----------

    /// <summary>The event begins anew, also one that is completed.</summary>
    private bool Begin(GameTimestamp preview, GameTimestamp start)
    {
        // Nothing is touched when TryCheat objects, and false tells StartWhileClosed not to quit.
        // State and participation go back before the new dates are set, since a completed or
        // joined event would otherwise keep its old standing.
        if (!TryCheat()) return false;
        _chosen.ChangeEventState(CityEventState.Unavailable);
        _chosen.SetParticipationState(false);
        Force(preview, start, start.AddHours(Settings.EventDuration));
        return true;
    }

    private void StartWhileClosed()
    {
        if (!Begin(Now.AddSeconds(StartDelay - 1), Now.AddSeconds(StartDelay))) return;
        Journal.Milestone($"New event starts in {StartDelay} seconds. App is closing");
        Host.Quit();
    }

    private void EndAt(GameTimestamp end)
    {
        if (TryCheat() && _chosen is { GetPreviewTime: { } preview, GetStartTime: { } start }) Force(preview, start, end);
    }

    private void SkipSeconds(string text)
    {
        // Only the part before the first dot is parsed: "90.5" brings the end 90 seconds nearer,
        // "-60" puts it off by a minute, and empty text does nothing.
        if (int.TryParse(text.Split('.')[0], CultureInfo.InvariantCulture, out int seconds) && _chosen.GetEndTime is { } end)
            EndAt(end.SubtractSeconds(seconds));
    }

    private void Force(GameTimestamp preview, GameTimestamp start, GameTimestamp end)
    {
        records.HasForcedTimes.Save(true);
        records.ForcedEvent.Save(_chosen.Type);
        _chosen.SetTimestamps(preview, start, end, Settings.EventDuration);
    }

    private void FollowSchedule()
    {
        records.HasForcedTimes.Save(false);
        records.ForcedEvent.Save(CityEventType.None);
        schedule.PlanSoon();
    }

    /// <summary>There is only ever one event.</summary>
    private bool TryCheat()
    {
        if (Objection() is not { } objection) return true;
        Journal.Error(objection);
        return false;
    }

    private string? Objection()
    {
        // Each check lets _chosen itself pass, so its own state never blocks a cheat. The forced
        // event comes first because its message names another way out, the reset of timings, than
        // the two that follow.
        if (records[records.ForcedEvent.Value] is { State: CityEventState.Available or CityEventState.Running } forced && forced != _chosen)
            return "You are trying to cheat on different events\nReset cheat timings and try again";
        if (records.First(CityEventState.Available) is { } announced && announced != _chosen)
            return $"{announced.Type} event is available. Force skip it to cheat on different event";
        if (records.First(CityEventState.Running) is { } running && running != _chosen)
            return $"{running.Type} event is running. Force skip it to cheat on different event";
        return null;
    }

    // ---------- goals ----------

    private void WinEverything()
    {
        if (!TryCheat()) return;
        if (string.IsNullOrWhiteSpace(_leaderboard.GetPlayerNickname)) _leaderboard.ForceSetPlayerNickname("cheater?");
        // CityVisit.Join skips an event that is marked as participated, so one won this way before
        // a visit does not raise EventNumber.
        _chosen.SetParticipationState(true);
        _chosen.SetCurrentVersion();
        _chosen.SetAccumulateSoft(double.MaxValue);
        // The sum was set directly, so an increase of zero passes it to the goals without adding
        // to it.
        goals.SoftCurrencyIncrease(_chosen, 0);
    }

    private void ClearEarnings()
    {
        _chosen.ResetAccumulatedSoft();
        goals.SoftCurrencyIncrease(_chosen, 0);
    }

    private void ResetEvent(Action<ICityEvent> emptyCity)
    {
        // An event whose city is the current scene is refused before anything is cleared. For
        // others, emptyCity is the controller's ResetSnapshot, which calls each owner of city
        // data.
        if (_chosen.Type == _cityEvents.CurrentCityEvent)
        {
            Journal.Error("You should reset event from different scene");
            return;
        }
        _chosen.Reset();
        emptyCity(_chosen);
    }

    private void ReachNextGoal()
    {
        // Takes the first goal in table order above the sum, so goals must ascend for it to be the
        // nearest. With goals of 100 and 250 and 120 earned, it adds 250 - 120 = 130; past the
        // last goal it adds nothing.
        if (Array.Find(tables.GoalsOf(_chosen), goal => goal.SoftGoal > _chosen.AccumulatedSoft) is { } next)
            _softCurrency.AddSoftCurrency("cheat", "cheat", next.SoftGoal - _chosen.AccumulatedSoft);
    }

    private void ReachNinthGoal()
    {
        // Index 8 is the ninth goal; without a running event, or with fewer than nine goals,
        // nothing changes. The selector's choice plays no part here.
        if (_cityEvents.GetRunningEvent is not { } running || tables.GoalsOf(running).ElementAtOrDefault(8) is not { } ninth) return;
        running.SetAccumulateSoft(ninth.SoftGoal);
        _softCurrency.AddSoftCurrency("event level Cheat", "event level Cheat", ninth.SoftGoal);
    }
}
