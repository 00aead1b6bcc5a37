/*
 * Lays out the window: a head with the timer and the description, and below it a board with the
 * list and two pinned copies of rows. The pinned parts belong to the board and not to the list's
 * content, so they stay while the rows scroll. Both start hidden, and CheckPlayerVisibility turns
 * them on and off.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class LeaderboardWindow : ILayout
{
    private const int PinnedHeight = 132;

    private TimerTag _remainingTime = null!;
    private TextLabel _title = null!, _descriptionText = null!;
    private Button _rewardsButton = null!, _playerButton = null!;
    private VirtualLeaderboardList _virtualList = null!;
    private LeaderboardItem _playerExclusiveItem = null!;
    private LeaderboardRankRangeItem _rangeExclusiveItem = null!;

    public void Build(Area area)
    {
        var frame = area.FullWindow(default);
        var tabs = frame.AddEventTabs(EventTabs.Leaderboard);
        _title = frame.Title;
        // The tab of the goals serves as the rewards button; its action comes through
        // SetRewardsButtonCallback.
        _rewardsButton = tabs[EventTabs.Goals];
        var content = tabs.Page(EventTabs.Leaderboard);
        AddHead(content.Column(Gap.Tight, new Padding(Gap.Large, Gap.Large, Gap.Medium, Gap.Tight)));

        var board = content.Box("board").Sized(content.Rect.Size.X, content.Rect.Size.Y).Fill();
        // This row is only the template: the list reads its height, switches it off and copies it.
        var row = board.Add<LeaderboardVirtualItemPrefab>();
        // The bottom padding lets the last rows scroll clear of the pinned player's row.
        _virtualList = VirtualLeaderboardList.Build(board, row, Gap.Tight, new Padding(Gap.Large, Gap.Large, Gap.Small, PinnedHeight + Gap.Wide));
        _rangeExclusiveItem = board.Add<LeaderboardRankRangeItem>()
            .Across(Gap.Large, 0, Gap.Large, LeaderboardVirtualItemPrefab.Height).Named("pinned range").Hidden();

        var pinned = board.Plate("leaderboard/pinned").Across(18, 0, 18, PinnedHeight, Corner.Bottom).Named("pinned player").Hidden();
        pinned.Object.Add<CanvasGroup>();
        _playerButton = pinned.AsButton();
        _playerExclusiveItem = pinned.Add<LeaderboardItem>().Inset(bottom: Gap.Tight);
    }

    private void AddHead(Area head)
    {
        var row = head.Row(12);
        _remainingTime = row.TimerTag(textSize: 36);
        row.Description("time.leaderboard", 32).Fill();
        _descriptionText = head.Description(size: TextSize.Small, align: TextAlign.Middle);
    }
}
