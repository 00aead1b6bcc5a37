/*
 * Builds the goals page inside the tabbed frame: a stage for the next goal above the list of rows.
 * The labels, the bar and the list are kept in fields for Init and RefreshRewards to fill, so
 * Build has to precede both.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CityEventsRewardsWindow : ILayout
{
    /// <summary>
    /// ScrollTo lets the list stop this many rows before its end, so it must match the space that
    /// the page leaves below the stage.
    /// </summary>
    private const float RowsInSight = 3.45f;

    public void Build(Area area)
    {
        var frame = area.FullWindow(default);
        var tabs = frame.AddEventTabs(EventTabs.Goals);
        _title = frame.Title;
        // The other tab is only a button here; SetLeaderboardButtonCallback decides where it
        // leads.
        _leaderboardButton = tabs[EventTabs.Leaderboard];
        var page = tabs.Page(EventTabs.Goals);
        AddNextGoal(page.SideStage(CityLook.BackdropOf(area.Theme.City), 330));
        _list = page.List(0, new Padding(0, 0, Gap.Medium, Gap.Small));
        page.Fade();
    }

    private void AddNextGoal(StageBand stage)
    {
        _currentReward = CityEventReward.On(stage.Spot.RewardTile(244).At(Gap.Tight, 0, from: Corner.Middle));
        _currentTargetText = stage.Label(size: 72, align: TextAlign.Left).Sized(height: 90);
        _currentTargetText.PictureSize = .8f;
        var way = stage.Words.Box("way").Sized(height: 88);
        _currentRewardBar = way.GoalBar(72).Across(Gap.Wide, 0, Gap.Tight, from: Corner.Middle);
        _currentRewardBar.Glides = false;
        way.RaisedIcon("currency/soft", 104).At(0, 0, from: Corner.Left);
        _descriptionText = stage.Label(size: TextSize.Medium, align: TextAlign.Left).Sized(height: 64);
    }
}
