/*
 * Runs the daily tasks: counts what the player does towards the one active task, pays finished
 * tasks and reached week rewards, and resets both on their timers. AcquireDatabase and
 * AcquireGameData must come before Init, which picks the row for the player's tier and subscribes
 * to the game's events. Those events go through CountIf into the chain's counter, while claims go
 * through DailyClaim, which may also add week points. Changes end in Show, which redraws the
 * button and the window from the saved state. While the row is null, Tick, claims and Show do
 * nothing.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sets a short chain of tasks every day. Their points add up to the rewards of the week.</summary>
public sealed class DailyTaskController : IInit, ITick, IDatabaseUser, IGameDataConsumer
{
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private ITask _tasks = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private DailyTaskWindow _window = null!;
    [Inject] private ActivateDailyPanelButton _button = null!;

    private MiniGameDataContainer _data = null!;
    private DailyChain _chain = null!;
    private DailyWeek _week = null!;

    /// <summary>Null while there are no daily tasks for the player.</summary>
    private DailyTaskData? _row;

    public Type ContainerType => typeof(MiniGameDataContainer);

    /// <summary>A task is done and waits for its claim.</summary>
    public bool CanTaskShow => _chain.IsActiveDone;

    public bool CanTakeWeekReward => _week.IsNextReached;

    /// <summary>
    /// Only Init reads this, so a change of tier or city has no effect here until Init runs again.
    /// </summary>
    private bool IsAvailable =>
        _data.IsMiniGameInTest && _prestige.CurrentTier >= _data.Basic.MiniGame.RequiredPrestigeDailyTask && !_cityEvents.InEventCity;

    /// <summary>
    /// Both start without tasks or rows until Init hands them over; till then Active is null and
    /// CanTaskShow is false.
    /// </summary>
    public void AcquireDatabase(IDataBase db) => (_chain, _week) = (new DailyChain(db), new DailyWeek(db));

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (MiniGameDataContainer)container;

    public void Init()
    {
        _row = IsAvailable ? RowOf(_prestige.CurrentTier) : null;
        _button.SetVisible(_row is not null);
        if (_row is null) return;

        _chain.Tasks = _row.Tasks;
        _week.Rows = _data.WeeklyTaskData.Array;
        // End is null only before the very first start, so later sessions keep the saved progress
        // and timers.
        if (_chain.End is null)
        {
            _chain.Restart();
            _week.StartTimer();
        }
        // The active task is looked up when the event fires, so one subscription serves the whole
        // chain. Once all tasks are claimed, Active is null and nothing counts.
        _warehouse.OnOrderComplete += () => CountIf(_chain.Active?.Goal == DailyGoal.Orders);
        _workshop.OnOrderTakeReward += () => CountIf(_chain.Active?.Goal == DailyGoal.WorkshopOrders);
        _lootboxes.OnLootboxGenerated += box => CountIf(_chain.Active?.AsksFor(box) == true);
        _cheats.RegisterTab(MakeCheatTab());
        SetUpWindow();
        // Pays week rewards whose points were already saved but not yet claimed, then draws the
        // first state.
        CheckWeek();
    }

    public void Tick()
    {
        if (_row is null) return;
        // A null End gives null, and null < 1 is false, so a timer that was not started never
        // resets. Resets also run while the window is closed.
        if (SecondsLeft(_chain.End) < 1) ResetDay();
        if (SecondsLeft(_week.End) < 1) ResetWeek();
        if (!_window.Activated) return;
        _window.SetTimeDay(SecondsLeft(_chain.End) ?? 0);
        _window.SetTimeWeek(SecondsLeft(_week.End) ?? 0);
    }

    /// <summary>Pays the active task, if it is done, and begins the next.</summary>
    public void ClaimDailyTask()
    {
        if (_row is null || _chain.Active is not { } task || !_chain.IsActiveDone) return;
        // Built before Advance, which moves Index. With PrestigeID 3 and Index 0 the first task is
        // reported as "3_1".
        string number = $"{_row.PrestigeID}_{_chain.Index + 1}";
        // Moving on before paying sets the counter to zero, so a repeated click does not find the
        // same task still claimable.
        _chain.Advance();
        DailyClaim.For(_week).PayTask(task, number);
        Show();
    }

    /// <summary>Tiers beyond the sheet have the tasks of its last row.</summary>
    private DailyTaskData? RowOf(int tier)
    {
        var rows = _data.DailyTaskData;
        // With 4 rows, an unlisted tier 6 gets the last row, but a missing tier 2 gives null and
        // turns the daily tasks off.
        return rows.TryGetValue($"{tier}") ?? (tier >= rows.Length ? rows.Array.LastOrDefault() : null);
    }

    private void SetUpWindow()
    {
        // Init must precede SetTask, which needs the looks and both callbacks. SetTask in turn
        // creates the items that Show later addresses by index.
        _window.Init(_week.Rows, ClaimDailyTask, LeadToTask, _data.Offers);
        foreach (var (index, task) in _chain.Tasks.Index()) _window.SetTask(task, index);
        _window.SetOnOpenCallBack(CheckWeek);
        _button.SetButtonCallback(_window.Activate);
    }

    private void LeadToTask()
    {
        if (_chain.Active is not { } task) return;
        _window.Close();
        _tasks.HandleTaskHint(new TaskData { Object = task.Object, MainAction = task.MainAction });
    }

    private void CountIf(bool isAskedFor)
    {
        if (!isAskedFor) return;
        // The counter runs on past the goal, so the sound is tied to the crossing: with a goal of
        // 3 it plays on 2 to 3, not on 3 to 4.
        bool wasDone = _chain.IsActiveDone;
        _chain.Counter++;
        if (!wasDone && _chain.IsActiveDone) AudioController.CallTrigger(AudioController.DailyTaskDoneTrigger);
        Show();
    }

    private void CheckWeek()
    {
        DailyClaim.For(_week).PayWeek();
        Show();
    }

    private static long? SecondsLeft(GameTimestamp? end) => end is { } moment ? GameTime.Now.SecondsUntil(moment) : null;

    private void ResetDay()
    {
        _chain.Restart();
        Show();
    }

    private void ResetWeek()
    {
        // A new week also restarts the day's chain. Points are back at zero before CheckWeek, so
        // it pays only rows that need none and otherwise just redraws.
        _window.Close();
        _chain.Restart();
        _week.Restart();
        CheckWeek();
    }

    private void Show()
    {
        if (_row is null) return;
        _button.ShowSticker(CanTaskShow || CanTakeWeekReward);
        _button.Caption.Text = $"{_chain.Index}/{_chain.Tasks.Length}";
        for (int index = 0; index < _chain.Tasks.Length; index++) _window.SetRewardState(_chain.StateOf(index), index);
        if (_chain.Active is { } task) _window.SetProgressCurrentTask(_chain.Counter, (int)task.Levels, _chain.Index);
        // The bar's full length is what the last row needs; without rows 1 stands in, as
        // SetWeekProgress divides by it.
        _window.SetWeekProgress(_week.Points, _week.Rows.LastOrDefault()?.RequiredWeekPoint ?? 1, _week.States);
        _window.SetWeekPoints(_week.Points);
    }

    // ---------- the debug menu ----------

    private CheatTab MakeCheatTab() => new("DailyTasks",
        new ButtonCheatItem("Reset daily timer", () => _chain.End = GameTime.Now.AddSeconds(3)),
        new ButtonCheatItem("Reset WeekTimer offer", () => _week.End = GameTime.Now.AddSeconds(3)),
        new ButtonCheatItem("Reset daily Tasks Progress", ResetDay),
        new ButtonCheatItem("Complete daily task", CompleteTask),
        new InputFieldCheatItem("Set week points", SetWeekPoints));

    private void CompleteTask()
    {
        if (_chain.Active is not { } task) return;
        // Rounded up so that Counter >= Levels holds for a fractional goal: 2.5 becomes 3.
        _chain.Counter = (int)Math.Ceiling(task.Levels);
        Show();
    }

    private void SetWeekPoints(string text)
    {
        // Text that is not a whole number is ignored. The points are stored without paying;
        // rewards they reach follow at the next CheckWeek, such as the window's open callback.
        if (!int.TryParse(text, out int points)) return;
        _week.Points = points;
        Show();
    }
}
