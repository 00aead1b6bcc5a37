/*
 * Builds the two pages of the season's window, rewards and tasks, and keeps the parts that the
 * other half of the class fills. Each page has a header of its own, and both are kept in one array
 * so that they can be updated together. The track and the task list start without levels or tasks;
 * those are added when there is data to show.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BattlePassWindow : ILayout
{
    /// <summary>
    /// This is both the spacing of the strip and a term in ShareOfRail, so the rail keeps matching
    /// the discs when it changes.
    /// </summary>
    private const int LevelGap = 24;
    private const float TrackHeight = 752, TagHeight = 56;

    private TabBar _tabs = null!;
    private PassHeader[] _headers = null!;
    private Area _track = null!, _taskList = null!;
    private ScrollView _scroll = null!;
    private Bar _rail = null!;
    private PremiumBanner _premium = null!;
    private TimerTag _taskTimer = null!;
    private Toast _notice = null!;

    public void Build(Area area)
    {
        _tabs = area.FullWindow("pass.head").AddTabs(("reward/lootbox", "pass.tab.rewards"), ("event/dailytasks", "pass.tab.tasks"));
        _headers = [PassHeader.On(_tabs.Page(RewardsTab)), PassHeader.On(_tabs.Page(TasksTab))];
        BuildRewards(_tabs.Page(RewardsTab));
        BuildTasks(_tabs.Page(TasksTab));
    }

    private void BuildRewards(Area page)
    {
        var middle = page.Box("middle").Fill();
        var track = middle.Box("track").Across(0, 0, 0, TrackHeight, Corner.Middle);
        _track = track.Strip(LevelGap, new Padding(LevelGap, LevelGap, 0, 0));
        // The scroll view sits on the strip's parent; UpdateScroll needs it to bring a level into
        // view.
        _scroll = _track.Object.Parent!.Get<ScrollView>()!;
        _rail = _track.Bar(height: 34).Across(0, 0, 0, from: Corner.Middle).Named("rail");
        track.Tag("pass.free", Tint.Blue, TextSize.Medium).At(LevelGap, Gap.Medium, height: TagHeight);
        track.Tag(Phrase.Plain("{0} {1}", Money.Icon(PremiumBanner.Emblem), Phrase.Of("pass.premium")), Tint.Yellow, TextSize.Medium)
            .At(LevelGap, Gap.Medium, height: TagHeight, from: Corner.BottomLeft);
        _notice = track.Toast("pass.no.manager", icon: "menu/managers").Across(LevelGap, 0, LevelGap, from: Corner.Middle).Named("notice").Hidden();
        _premium = page.Column(0, new Padding(LevelGap, LevelGap, 0, Gap.Large)).Add<PremiumBanner>();
    }

    private void BuildTasks(Area page)
    {
        _taskTimer = page.Column(0, new Padding(0, 0, Gap.Large, Gap.Tight)).Centred().TimerTag("time.end.battle.pass");
        _taskList = page.List(Gap.Medium);
        page.Fade();
    }

    /// <summary>The rail is green up to the disc of the level that the player has reached.</summary>
    private static float ShareOfRail(int reached, int levels)
    {
        // A disc's centre lies one gap, the earlier steps and half a width from the left, which
        // comes to reached * Step - Width / 2. If the width were 200, a step would be 224, and
        // level 3 of 10 would give 572 / 2264, about a quarter.
        const float Step = RewardItemBP.Width + LevelGap;
        return (reached * Step - RewardItemBP.Width / 2) / (levels * Step + LevelGap);
    }
}
