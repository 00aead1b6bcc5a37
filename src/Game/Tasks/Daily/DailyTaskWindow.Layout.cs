/*
 * Builds the window as one list: the card of the week with its points, timer and bar, then today's
 * heading with its timer and an empty column. Init later adds the week's rewards through
 * AddWeekItem, and SetTask fills the column with task items.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class DailyTaskWindow : ILayout
{
    private TextLabel _pointsWeekText = null!;
    private TimerTag _timerText = null!, _timerWeekText = null!;
    private Bar _progressBarWeekly = null!;
    private Area _track = null!, _tasks = null!;

    public void Build(Area area)
    {
        var list = area.FullWindow("daily.head").Content.List(Gap.Medium, new Padding(Gap.Large, Gap.Large, 44, Gap.Large));
        BuildWeek(list.CardColumn(Tint.Yellow));

        var today = list.Row(padding: new Padding(Gap.Tight, Gap.Tight, 0, 0));
        today.Heading("daily.today", TextSize.Large).Fill();
        _timerText = today.TimerTag("time.daily", textSize: TextSize.Small);
        _tasks = list.Column(Gap.Medium);
    }

    private void BuildWeek(Area card)
    {
        var head = card.Row();
        head.Icon(DailyRewardLooks.Point, 74);
        _pointsWeekText = head.Heading(size: TextSize.Title, on: Tint.Yellow).Named("points");
        head.Heading("daily.week", on: Tint.Yellow).Fill();
        _timerWeekText = head.TimerTag("time.week", textSize: TextSize.Small);

        // The last reward stands over the end of the bar.
        _track = card.Box("week").Sized(height: DailyTaskWeekRewardItem.Height).Box("track").Inset(Gap.Tight, 0, DailyTaskWeekRewardItem.Width / 2);
        // Starts below the reward tiles, at their height plus a gap, so the bar runs between the
        // tiles and the points.
        _progressBarWeekly = _track.Bar(tint: Tint.Yellow, height: 44).Across(0, DailyTaskWeekRewardItem.TileHeight + Gap.Medium, 0);
    }

    /// <param name="share">Its place along the bar.</param>
    private DailyTaskWeekRewardItem AddWeekItem(float share)
    {
        var item = _track.Add<DailyTaskWeekRewardItem>().At(0, 0, from: Corner.Top);
        // Equal anchors pin the item to one point, so it keeps its own size. A reward needing 50
        // of 100 points has share 0.5 and stands mid-track.
        item.Rect.AnchorMin = item.Rect.AnchorMax = item.Rect.AnchorMax with { X = share };
        return item;
    }
}
