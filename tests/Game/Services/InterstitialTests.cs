/*
 * Checks when an advert follows the closing of a window. Start sets waits of 20 seconds before the
 * first, 10 between later ones and at least 15 after a lesson, and gives the player an origin that
 * the rules may allow. FollowsAWindow opens and closes the settings and tells whether the advert
 * screen appeared.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InterstitialTests
{
    private const string Allowed = """{ "Networks": [ { "NetworkID": "Radio", "Campaigns": [ "spring" ] } ] }""";

    [Fact]
    public void One_follows_a_window_after_its_wait_and_never_for_a_payer()
    {
        using var game = Start();
        Assert.False(FollowsAWindow(game));
        game.Skip(20);
        Assert.True(FollowsAWindow(game));
        Assert.False(FollowsAWindow(game));
        game.Skip(10);
        Assert.True(FollowsAWindow(game));
        game.Skip(10);
        game.Get<IPayer>().IsPayer = true;
        Assert.False(FollowsAWindow(game));
    }

    [Fact]
    public void The_wait_stands_still_in_a_lesson_and_leaves_a_least_time_after_it()
    {
        using var game = Start();
        game.Skip(14);
        game.Get<IInterstitialAd>().PauseInterstitialTimer();
        game.Skip(20);
        // 14 of the 20 seconds had passed, so 6 were left, and the paused 20 do not count.
        // Resuming from a lesson lifts the 6 to 15: after 10 nothing comes, after 5 more it does.
        game.Get<IInterstitialAd>().ResumeInterstitialTimer(fromTutorial: true);
        game.Skip(10);
        Assert.False(FollowsAWindow(game));
        game.Skip(5);
        Assert.True(FollowsAWindow(game));
    }

    [Theory]
    [InlineData(false, "spring", Allowed)]
    [InlineData(true, "autumn", Allowed)]
    [InlineData(true, "spring", "{ not JSON")]
    public void None_comes_without_the_switch_or_for_players_from_elsewhere(bool isOn, string campaign, string rules)
    {
        using var game = Start(isOn, campaign, rules);
        // 21 seconds is longer than the first wait of 20, so only the switch, the campaign or the
        // rules can hold the advert back.
        game.Skip(21);
        Assert.False(FollowsAWindow(game));
    }

    [Fact]
    public void One_that_comes_only_in_the_next_scene_leaves_nothing_paused()
    {
        using var game = Start();
        game.Skip(21);
        // The delayed answer lets the scene reload while the advert is still on its way.
        Platform.Distance = static () => Host.Delay(2000);
        game.Click(nameof(ActivateSettingsWindow));
        game.CloseWindows();
        Assert.True(game.Get<IAdController>().WatchingAd);
        game.Get<IPayer>().IsPayer = true;
        GameController.ReloadScene();
        game.AwaitScene();
        game.Skip(8);
        Assert.False(game.Get<IGamePaused>().IsPaused);
    }

    private static GameDriver Start(bool isOn = true, string campaign = "spring", string rules = Allowed) => new(new GameSetup()
        .Switch("0.6.1", row => row.A1 = isOn)
        .Sheet<BasicGameData>(static basic =>
        {
            basic.InterstitialsData.FirstShowCooldown = 20;
            basic.InterstitialsData.AfterFirstShowCooldown = 10;
            basic.InterstitialsData.AfterTutorialStepMinimumCooldown = 15;
        })
        .AtStart(() =>
        {
            Platform.RemoteConfiguration =
                new LocalRemoteConfiguration { Values = new Dictionary<string, string> { ["adjust_interstitials_attribution"] = rules } };
            AnalyticsController.Network = "Radio";
            AnalyticsController.Campaign = campaign;
        }));

    private static bool FollowsAWindow(GameDriver game)
    {
        int closings = 0;
        game.Click(nameof(ActivateSettingsWindow));
        game.Window!.SetOnCloseCallBack(() => closings++);
        game.CloseWindows();
        game.Pass(.5);
        bool follows = game.Sees(nameof(AdvertScreen));
        // The window's own callback is held back while an advert follows: 0 calls with the advert
        // in sight, 1 after it. Without an advert it comes at once.
        Assert.Equal(follows ? 0 : 1, closings);
        game.SkipUntil(() => closings == 1, within: 8);
        return follows;
    }
}
