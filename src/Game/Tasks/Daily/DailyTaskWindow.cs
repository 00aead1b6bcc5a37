namespace Velmora.Game;

/// <summary>Shows the rewards of the week along a bar, and today's tasks below.</summary>
[Window]
public sealed partial class DailyTaskWindow : PanelBase
{
    /// <summary>The bar is never quite empty.</summary>
    private const float HeadStart = .5f;

    private readonly List<DailyTaskItem> _dailyRewards = [];
    private readonly List<DailyTaskWeekRewardItem> _weekRewards = [];
    private DailyRewardLooks _looks = null!;
    private Action _claim = null!, _lead = null!;
    private long? _shownSecondsOfDay;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    /// <param name="lead">Brings the player to where the active task can be done.</param>
    /// <param name="offers">They tell how long each time skip is.</param>
    public void Init(WeeklyTaskData[] rows, Action claim, Action lead, StringKeyArray<ShopOfferData> offers)
    {
        (_looks, _claim, _lead) = (new DailyRewardLooks(offers), claim, lead);
        foreach (var row in rows)
        {
            var item = AddWeekItem(share: (float)row.RequiredWeekPoint / Math.Max(1, rows[^1].RequiredWeekPoint));
            item.Init(_looks.Of(row.Rewards), row.RequiredWeekPoint);
            _weekRewards.Add(item);
        }
    }

    public void SetTask(DailyTaskType task, int index)
    {
        while (_dailyRewards.Count <= index)
        {
            _dailyRewards.Add(_tasks.Add<DailyTaskItem>());
            _dailyRewards[^1].Initialize(_claim, _lead);
        }
        _dailyRewards[index].SetTask(task, _looks.Of(task.Rewards), index);
    }

    public void SetRewardState(RewardState state, int index) => _dailyRewards[index].SetState(state);

    public void SetProgressCurrentTask(int current, int max, int index) => _dailyRewards[index].SetProgress(current, max);

    public void SetWeekPoints(int points) => _pointsWeekText.Text = $"{points}";

    public void SetWeekProgress(int points, int max, RewardState[] states)
    {
        _progressBarWeekly.Show(Math.Min(1, (points + HeadStart) / max));
        foreach (var (item, state) in _weekRewards.Zip(states)) item.UpdateState(state);
    }

    /// <summary>Like <see cref="SetTimeWeek"/>, it costs nothing within the same second.</summary>
    public void SetTimeDay(long seconds)
    {
        if (seconds == _shownSecondsOfDay) return;
        _shownSecondsOfDay = seconds;
        _timerText.Show(Phrase.ExactTime(seconds));
    }

    public void SetTimeWeek(long seconds) => _timerWeekText.Show(seconds);
}
