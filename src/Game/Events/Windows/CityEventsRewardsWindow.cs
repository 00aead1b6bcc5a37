/*
 * Presents a city's goals in two steps. Init stores the goals, words the texts and builds the
 * rows; RefreshRewards then makes a GoalLadder from the player's progress and shows it on the
 * large tile, the bar and each row. Init has to come first, and a refresh without goals changes
 * nothing.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The goals of a city: the next one large, and below it all of them as a ladder.</summary>
[Window]
public sealed partial class CityEventsRewardsWindow : PanelBase, ICityEventsRewardsWindow
{
    private readonly List<CityEventRewardsRow> _rewardsRows = [];
    private EventRewards[] _rewards = [];
    private TextLabel _title = null!, _currentTargetText = null!, _descriptionText = null!;
    private Button _leaderboardButton = null!;
    private CityEventReward _currentReward = null!;
    private Bar _currentRewardBar = null!;
    private Area _list = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetLeaderboardButtonCallback(Action action) => _leaderboardButton.Clicked.Add(action);

    public void Init(CityEventType eventType, EventRewards[] rewards)
    {
        _rewards = rewards;
        _title.Say(CityLook.NameOf(eventType));
        _descriptionText.Say(CityLook.TextOf("desc.goals.event", eventType, Money.Icon(Money.CoinOf(eventType))));
        // Init may run again for another city. The list is cleared along with the objects, so that
        // no refresh reaches a destroyed row.
        foreach (var row in _rewardsRows) row.Object.Destroy();
        _rewardsRows.Clear();
        // Ten goals make rows of 4, 4 and 2.
        foreach (var goals in rewards.Chunk(CityEventRewardsRow.Length))
        {
            _rewardsRows.Add(_list.Add<CityEventRewardsRow>());
            Array.ForEach(goals, _rewardsRows[^1].AddReward);
        }
    }

    public void RefreshRewards(int eventProgressStage, double accumulatedSoft)
    {
        if (_rewards.Length == 0) return;
        var ladder = new GoalLadder(_rewards, eventProgressStage, accumulatedSoft);
        // None keeps the large tile free of the tick and leaves its second reward on the badge.
        _currentReward.Show(ladder.Next, RewardStatus.None);
        GoalLadder.ShowOn(_currentRewardBar, accumulatedSoft, ladder.Next.SoftGoal);
        _currentTargetText.Say("goal.events", NumbersOf(ladder));
        foreach (var row in _rewardsRows) row.Show(ladder);
        // Integer division turns an index into a row: the goal at index 9 is in row 2.
        ScrollTo(Array.IndexOf(_rewards, ladder.Next) / CityEventRewardsRow.Length);
    }

    /// <summary>
    /// At stage 3 with goal 4 ahead both numbers appear, with the arrow icon between them; at stage
    /// 0, or once the ladder is climbed, only the goal's own number does.
    /// </summary>
    private static string NumbersOf(GoalLadder ladder) => ladder.Stage == 0 || ladder.IsClimbed
        ? $"{ladder.Next.RewardIndex}"
        : $"{ladder.Stage} {Money.Icon("line/next")} {ladder.Next.RewardIndex}";

    /// <summary>The row before it stays in sight.</summary>
    private void ScrollTo(int row)
    {
        // With six rows the offset ends at 6 - 3.45 = 2.55 rows, or 790.5 in height, even if the
        // goal is in the last row. Up to three rows never scroll.
        float above = Math.Clamp(row - 1, 0, Math.Max(0, _rewardsRows.Count - RowsInSight));
        _list.Rect.AnchoredPosition = _list.Rect.AnchoredPosition with { Y = above * CityEventRewardsRow.Height };
    }
}
