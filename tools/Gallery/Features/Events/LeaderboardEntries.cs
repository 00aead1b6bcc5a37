/*
 * Ranks a sample player among generated rivals and shows the leaderboard, or opens the nickname
 * popup. The city comes from the view's theme, not its state; the state sets the scores and the
 * scroll position. Standings need their ranges and ranking before the window gets them.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The leaderboard of an event, and the name that the player takes for it.</summary>
internal static class LeaderboardEntries
{
    private const int Rivals = 299;

    [Entry("leaderboard", "top", "start", "leading", "scrolled")]
    private static void ShowLeaderboard(Stage stage)
    {
        var city = Enum.TryParse(stage.View.Theme, ignoreCase: true, out CityEventType themed) ? themed : CityEventType.Asia;
        var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID);
        var goals = data.Get<LeaderboardRankRangesData>($"Event{city}");
        double best = stage.View.State is "start" or "leading" ? 24_800 : 1.4e13;
        // Rivals score best * .92^place. Half of best lies below nine of them, .074 lies below 32,
        // and twice best beats them all.
        var player = new Participant("Berrytail", best * stage.View.State switch { "scrolled" => .074, "leading" => 2, _ => .5 }, "lion_Sky");
        var standings = new LeaderboardStandings();
        standings.SetRanges(city, goals, data.Get<EventLeaderboardRewards>("New").Items);
        standings.Rank([player, .. MakeRivals(best)], player);

        var window = stage.Open<LeaderboardWindow>();
        window.ActivateMainPanel(city, GameTime.Now.AddHours(38.5f), standings);
        // Moves the list by hand, since the player's place is far down.
        if (stage.View.State == "scrolled") window.Object.GetBelow<VirtualLeaderboardList>()!.ScrollRect!.Position = new Vector2(0, 3900);
    }

    [Entry("nickname")]
    private static void ShowNickname(Stage stage)
    {
        var popup = stage.Open<LeaderboardNicknamePopup>();
        popup.InitAvatars(CityEventType.Space, LeaderboardAvatars.Shuffled());
        popup.Activate();
    }

    /// <summary>
    /// Place starts at 0, so the top rival has exactly best, while nickname keys start at 1.
    /// </summary>
    private static IEnumerable<Participant> MakeRivals(double best) => Enumerable.Range(0, Rivals).Select(place =>
        new Participant(LocalizationController.LocalizeSingleLanguage($"nickname{place + 1}", CurrentLanguage.English),
            best * Math.Pow(.92, place), LeaderboardAvatars.Any()));
}
