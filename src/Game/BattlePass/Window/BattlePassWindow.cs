/*
 * Displays the season and passes clicks on, without deciding anything about rewards or tasks
 * itself. Build makes the fixed parts, Initialize wires their buttons to the events, and the Show
 * methods then put in the current data. Level cards and task rows are created when there are too
 * few and reused on later calls. ShowTrack must have run with at least one level before
 * UpdateScroll can find a card to scroll to.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the season: on one tab its track of rewards, on the other the tasks of the day.</summary>
[Window]
public sealed partial class BattlePassWindow : PanelBase
{
    /// <summary>
    /// These numbers must follow the order in which Build adds the tabs.
    /// </summary>
    public const int RewardsTab = 0, TasksTab = 1;

    private const double NoticeSeconds = 4;

    private readonly List<RewardHolderBP> _holders = [];
    private readonly List<TaskItemBP> _rows = [];
    private Tween? _noticeTime;

    /// <summary>With the level, and whether it is its golden side.</summary>
    public event Action<int, bool>? RewardClicked;

    public event Action? PremiumClicked, RankClicked, ResetClicked;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        // The event is read at the click, so listeners may join after Initialize, and a click with
        // no listener does nothing.
        _premium.OpenButton.onClick.Add(() => PremiumClicked?.Invoke());
        foreach (var header in _headers)
        {
            header.RankButton.Clicked.Add(() => RankClicked?.Invoke());
            header.ResetButton.Clicked.Add(() => ResetClicked?.Invoke());
        }
        // A notice still showing when the window was closed is gone when it opens again.
        SetOnOpenCallBack(() => _notice.Hidden());
    }

    public void ShowTab(int tab) => _tabs.Chosen = tab;

    /// <summary>What stays the same from season to season.</summary>
    public void ShowRules(BasicGameData.BattlePass rules, IReadOnlyList<Prize> premiumRewards)
    {
        foreach (var header in _headers) header.ShowRules(rules.DurationInDays, rules.LevelsPoints);
        _premium.ShowRewards(premiumRewards);
    }

    public void ShowStanding(PassStanding standing)
    {
        foreach (var header in _headers) header.Show(standing);
    }

    public void ShowTimers(long seasonSeconds, long taskSeconds)
    {
        foreach (var header in _headers) header.Timer.Show(seasonSeconds);
        _taskTimer.Show(taskSeconds);
    }

    public void ShowPremium(bool isOwned, int tickets) => _premium.Show(isOwned, tickets);

    /// <summary>
    /// The levels must come in order from 1 without gaps, because the card at index 0 reports its
    /// clicks as level 1, the next as level 2, and so on.
    /// </summary>
    public void ShowTrack(IReadOnlyList<PassLevel> levels, int reached)
    {
        while (_holders.Count < levels.Count) AddHolder();
        _holders.ShowEach(levels, (holder, level) => holder.Show(level, reached));
        _rail.Show(ShareOfRail(reached, levels.Count));
        // Both sides of a level count: two open free rewards and one open golden reward give a
        // badge of 3. With none open, the text is empty.
        int open = levels.Count(static level => level.Free.State == PassRewardState.Open)
            + levels.Count(static level => level.Premium.State == PassRewardState.Open);
        _tabs.SetBadge(RewardsTab, open > 0 ? $"{open}" : "");
    }

    public void ShowTasks(IReadOnlyList<PassTask> tasks)
    {
        while (_rows.Count < tasks.Count) _rows.Add(_taskList.Add<TaskItemBP>());
        _rows.ShowEach(tasks, static (row, task) => row.Show(task));
    }

    /// <summary>Brings a level to the middle of the track.</summary>
    public void UpdateScroll(int level)
    {
        // The position is taken from the rewards page, so that tab is chosen and laid out first,
        // and the player's own tab is put back afterwards.
        int tab = _tabs.Chosen;
        ShowTab(RewardsTab);
        this.RefreshLayout();
        // Levels outside the track go to its nearest end: 0 scrolls to the first card, and 50 on a
        // track of 31 to the last.
        _scroll.FocusOnItem(_holders[Math.Clamp(level, 1, _holders.Count) - 1].Rect);
        ShowTab(tab);
    }

    /// <summary>Tells for a moment why cards could not be taken.</summary>
    public void SayManagerIsMissing()
    {
        _notice.Object.SetActive(true);
        // Without this, the timer of an earlier notice would hide the new one before its four
        // seconds are up.
        _noticeTime?.Kill();
        _noticeTime = this.Over(NoticeSeconds, static _ => { }).OnEnd(() => _notice.Hidden());
    }

    private void AddHolder()
    {
        // Taken before the card is added and kept in a local, so each handler holds its own
        // number; reading the count at the click would give the length of the whole track.
        int level = _holders.Count + 1;
        var holder = _track.Add<RewardHolderBP>().Named($"level {level}");
        holder.Free.Button.Clicked.Add(() => RewardClicked?.Invoke(level, false));
        holder.Premium.Button.Clicked.Add(() => RewardClicked?.Invoke(level, true));
        _holders.Add(holder);
    }
}
