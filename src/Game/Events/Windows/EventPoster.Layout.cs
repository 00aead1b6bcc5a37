/*
 * Builds the poster of one city, which it reads from the theme of its area. Name, motto, pictures
 * and icon are fixed here, which is why CityEventsWindow keeps a separate poster for each city.
 * What changes with the event, such as the timers, the button and the reward shelves, is kept in
 * members that are filled after Build.
 */
using Velmora.Engine;

namespace Velmora.Game;

internal sealed partial class EventPoster : ILayout
{
    public void Build(Area area)
    {
        var city = area.Theme.City;
        var content = area.Inset().FullWindow(CityLook.NameOf(city)).Content;
        AddView(content, city);
        var body = content.Body(Gap.Medium, edge: 24);
        var words = body.Column(0);
        words.Heading(CityLook.TextOf("desc.event", city), TextSize.Headline, TextAlign.Middle).Sized(height: 68);
        words.Text("description", "motto.events", 32).Sized(height: 52);
        AddRewards(body.Box("rewards").AsRow(Gap.Medium).Sized(height: 578));
        var foot = body.Box("foot").Fill();
        ActionButton = foot.Button(default, Tint.Green, CityLook.IconOf(city), ButtonSize.Large, TextSize.Title, 96)
            .At(0, 10, 720, 144, Corner.Middle).Named("action");
        // Shares the foot with the action button and would overlap it if both were visible.
        _previewText = foot.Message(CityLook.TextOf("desc.preview.event", city), TextSize.Medium).Inset(Gap.Wide, Gap.Tight, Gap.Wide);
    }

    private void AddView(Area content, CityEventType city)
    {
        const float Height = 590, Overhang = 38;
        // The stage is 628 high, 38 more than the picture's share. The lower plate begins at 590,
        // so a sign at the bottom of the stage straddles the seam.
        var stage = content.Box("stage").Sized(height: Height + Overhang);
        stage.Plate("event/backdrop").At(0, 0, from: Corner.Top).Plate(CityLook.PictureOf(city)).Inset();
        stage.Plate("window/lower").Across(0, Height, 0);
        // Both timers and the sign for the end take the same spot, so no more than one should be
        // visible at a time.
        _startTimer = stage.TimerTag("start.events", textSize: 40).At(0, 0, from: Corner.Bottom);
        _endTimer = stage.TimerTag("end.events", textSize: 40).At(0, 0, from: Corner.Bottom);
        _overSign = stage.Plaque("over.events", Tint.Green, TextSize.Large).At(0, 0, from: Corner.Bottom);
    }

    private void AddRewards(Area row)
    {
        Card = row.Add<UniqueCardReward>();
        // The height equals that of the rewards row in Build; change the two together.
        var shelves = row.Box("shelves").AsColumn(Gap.Large).Sized(RewardShelf.Width, 578);
        Goals = shelves.Add<RewardShelf>().Headed("event/tasks", "for.goals.events").Named("for goals");
        Ranks = shelves.Add<RewardShelf>().Headed("event/leaderboard", "for.leaderboard.events").Named("for ranks");
    }
}
