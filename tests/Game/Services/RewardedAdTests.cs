/*
 * Follows rewarded adverts from the click to what they pay: watched in full, closed early, failed,
 * interrupted, hidden with the window or replaced by a ticket. Start fixes the campaign at 30
 * minutes a click, so gains are read as multiples of 30, and puts a PauseWatcher in place that
 * notes pauses in _pauses and passes them on. The list shows whether the game was locked and freed
 * again.
 */
using Velmora.Engine;
using static Velmora.Game.LocalAdMediation;

namespace Velmora.Game.Tests;

public sealed class RewardedAdTests
{
    /// <summary>
    /// True is a pause and false its end, so a list of matched pairs means that nothing stays
    /// locked.
    /// </summary>
    private readonly List<bool> _pauses = [];

    [Fact]
    public void An_advert_watched_to_its_end_pays_once_and_locks_the_game_meanwhile()
    {
        using var game = Start();
        List<bool> ends = [];
        List<AdWatchResult> second = [];
        game.Get<IAdController>().OnRewardShowed += ends.Add;
        game.Click(nameof(ActivateFactoryAdCampaignPanelButton));
        game.Click($"{nameof(AdsCampaignWindow)}/watch");
        game.Find(nameof(AdvertScreen));

        game.Host.Press(Key.Escape);
        game.ExpectError("Rewarded already activated");
        // A second advert asked for during the first is refused at once with NotWatched, and the
        // first goes on.
        game.Get<IAdController>().ShowRewardedAd(new AdInfo(AdInfo.AdType.Rewarded, "", ""), second.Add);
        Assert.Equal([AdWatchResult.NotWatched], second);
        Assert.True(game.Get<IAdController>().WatchingAd);

        game.Skip(8);
        // The window is still open, so Escape did not reach it behind the advert.
        Assert.IsType<AdsCampaignWindow>(game.Window);
        Assert.Equal([true], ends);
        Assert.Equal([true, false], _pauses);
        game.Kill();
        Assert.Equal(30, game.CampaignMinutes);
    }

    [Fact]
    public void What_is_granted_during_an_advert_outlasts_a_kill_in_it()
    {
        using var game = Start();
        game.Click(Adverts.Button);
        game.Pass(1);
        game.Get<IHardCurrency>().AddHardCurrency("test", "test", "test", 70, "test");
        game.Pass(1);
        Assert.True(ViewHolder.AdActive);
        // Read while the advert still runs, so the crystals must have been saved before it ended.
        int crystals = game.Purse.Crystals;
        game.Kill();
        Assert.Equal(crystals, game.Purse.Crystals);
    }

    [Fact]
    public void A_click_on_the_cross_of_an_advert_that_has_just_ended_reaches_nothing_behind_it()
    {
        using var game = Start();
        game.Click(nameof(ActivateFactoryAdCampaignPanelButton));
        game.Click($"{nameof(AdsCampaignWindow)}/watch");
        game.Find(nameof(AdvertScreen));
        // The place of the window's close button is taken while the advert covers it. The first
        // click there, right after the advert ends, must do nothing; the same click a second later
        // closes the window, which proves that the point was right.
        var cross = TestHost.PointOf(game.Find($"{nameof(AdsCampaignWindow)}/close"));
        game.Until(() => !game.Sees(nameof(AdvertScreen)));

        game.Host.Click(cross);
        game.Pass(1);
        Assert.IsType<AdsCampaignWindow>(game.Window);
        game.Host.Click(cross);
        game.Until(() => game.Window is null);
    }

    [Fact]
    public void An_advert_that_fails_in_any_way_pays_nothing_says_why_and_leaves_nothing_locked()
    {
        using var game = Start();
        game.ExpectError("Fail");
        game.Click(Adverts.Button);
        game.Click($"{nameof(AdvertScreen)}/close");
        game.Find("early.advert.UI");

        Fails(Mood.WithoutAdverts, "popup.norewardedforwatch.UI");
        Fails(Mood.WithoutScreen, "popup.norewardedforwatch.UI");
        Fails(Mood.Slow, "popup.slowconnection.UI");
        // The slow advert was given up; it must not turn up later, either.
        game.Skip(65);
        Assert.False(game.Sees(nameof(AdvertScreen)));
        ((LocalNetwork)Platform.Network).IsReachable = false;
        Fails(Mood.Fine, "popup.nointernet.UI");
        ((LocalNetwork)Platform.Network).IsReachable = true;

        // Five attempts failed but only two of them paused the game, and both pauses were ended.
        Assert.Equal([true, false, true, false], _pauses);
        Assert.Equal(0, game.CampaignMinutes);
        game.WatchAdvert();
        Assert.Equal(30, game.CampaignMinutes);

        void Fails(Mood mood, string reason)
        {
            Adverts.Service.Today = mood;
            game.WatchAdvert();
            Assert.Contains(LocalizationController.Localize(reason), game.Texts(nameof(ErrorPanel)));
            game.Click($"{nameof(ErrorPanel)}/{nameof(ButtonLook)}");
            game.Until(() => game.Window is null);
        }
    }

    [Fact]
    public void An_advert_that_comes_while_the_window_is_minimised_leaves_nothing_paused()
    {
        using var game = Start();
        Adverts.Service.Today = Mood.Fine;
        game.Click(Adverts.Button);
        // Half a second is shorter than the load, which takes about one, so the advert arrives
        // while the window is hidden.
        game.Pass(.5);

        // As a copy on its way to the cloud: meanwhile answers still arrive.
        Host.LetFinish(new TaskCompletionSource().Task);
        game.Host.Hide();
        game.Pass(1);
        Assert.True(game.Get<IAdController>().WatchingAd);
        game.Host.Show();
        game.SkipUntil(static () => !ViewHolder.AdActive, within: 30);
        game.Pass(1);
        Assert.False(game.Get<IGamePaused>().IsPaused);
    }

    /// <summary>After ten minutes the scene begins anew: at once when nobody can be asked for the time.</summary>
    [Fact]
    public void What_an_advert_brings_is_kept_however_long_its_window_was_hidden()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3, Money = 1e6 });
        game.BattlePass.CheckTask(TaskTypesBP.lookRewardADS); // the second advert brings points
        int points = Points();
        game.Get<IAdController>().ShowRewardedAd(new AdInfo(AdInfo.AdType.Rewarded, "", ""), _ => Tanks().UpgradeManufacturer(0));
        game.Pass(1);
        game.Host.Hide();
        // 650 seconds exceeds the ten minutes after which the scene is reloaded.
        game.Host.Sleep(650);
        game.Host.Show();
        ((LocalNetwork)Platform.Network).IsReachable = false;
        game.SkipUntil(static () => GameController.ReloadingGame, within: 30);
        ((LocalNetwork)Platform.Network).IsReachable = true;
        game.AwaitScene();
        Assert.Equal((2, points + 10), (Tanks().Manufacturer(0)!.Level, Points()));

        // Fetched anew at each call, so that the check after the reload reads the controller of
        // the new scene.
        IPurchaseManufacturer Tanks() => game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);

        static int Points() => (int)Holdings.Now()["points of the pass"];
    }

    [Fact]
    public void Tickets_stand_in_for_adverts_the_clubs_first_and_members_need_none()
    {
        using var game = Start();
        var tickets = game.Get<IAdSkipTickets>();
        game.GiveTickets(5);
        tickets.SetVipTickets(1);
        // The club's ticket goes first: 1 of its own and 2 of the player's 5 leave 3, and setting
        // the club's to 0 changes nothing more.
        tickets.RemoveTickets(3);
        tickets.SetVipTickets(0);
        Assert.Contains("3/1", game.Texts(Adverts.Button));
        game.Click(Adverts.Button);
        Assert.Equal((2, 30), (tickets.TicketCount, game.CampaignMinutes));

        AdController.AdsEnabled = false;
        // With adverts switched off the click pays another 30 minutes at no ticket and without an
        // advert.
        game.Click(Adverts.Button);
        Assert.Equal((2, 60), (tickets.TicketCount, game.CampaignMinutes));
        Assert.Empty(_pauses);
        // Taking more than there is stops at 0.
        tickets.AddTickets(-10);
        Assert.Equal(0, tickets.TicketCount);
    }

    [Fact]
    public void A_mouse_that_rests_on_a_button_learns_what_it_brings_and_that_it_takes_a_coupon()
    {
        using var game = Start();
        string hint = "Income ×2 for 30min more\n" + LocalizationController.Localize("first.coupon.UI");
        game.Get<IAdSkipTickets>().AddTickets(1);
        InputFeed.Move(Sight.PointOf(game.Find(Adverts.Button)));
        // A rest of .2 seconds is too short for the hint; 1.2 in all is enough.
        game.Pass(.2);
        Assert.DoesNotContain(hint, Seen());
        game.Pass(1);
        Assert.Contains(hint, Seen());
        InputFeed.Move(default);
        game.Pass(.2);
        Assert.DoesNotContain(hint, Seen());

        game.Click(nameof(ActivateFactoryAdCampaignPanelButton));
        InputFeed.Move(Sight.PointOf(game.Find($"{nameof(AdsCampaignWindow)}/watch")));
        game.Pass(1.5);
        Assert.Contains(LocalizationController.Localize("first.coupon.UI"), game.Texts(nameof(AdsCampaignWindow)));

        string[] Seen() => game.Texts(Adverts.Button);
    }

    [Fact]
    public void A_cooldown_ends_by_time_or_with_the_last_ticket_and_one_that_interrupts_an_advert_frees_the_game()
    {
        using var game = Start();
        var button = game.Find(Adverts.Button).Get<RewardAdButton>()!;
        var tickets = game.Get<IAdSkipTickets>();
        tickets.AddTickets(1);
        button.SetEndTime(GameTime.Now.AddSeconds(3));
        Assert.False(button.CanPress);
        game.Skip(4);
        Assert.True(button.CanPress);
        button.SetEndTime(GameTime.Now.AddSeconds(60));
        // With the last ticket gone the cooldown of 60 seconds ends at once, although a ticket in
        // hand had not lifted the earlier one.
        tickets.RemoveTickets(1);
        Assert.True(button.CanPress);

        game.Click(button);
        // The new cooldown strikes while the advert is running: no minutes are paid, and neither
        // an active advert nor a pressed button is left.
        button.SetEndTime(GameTime.Now.AddSeconds(60));
        game.Skip(8);
        Assert.Equal((false, null, 0), (ViewHolder.AdActive, BaseButton.PressedNow, game.CampaignMinutes));
    }

    private GameDriver Start() => new(new GameSetup()
        .Sheet<BasicGameData>(static basic => basic.AdsCampaignData.MinutesAddOnClick = 30)
        .Replace<IPauseBehavior>(new PauseWatcher(_pauses)));

    private sealed class PauseWatcher(List<bool> pauses) : IPauseBehavior, IPause
    {
        public void Pause(bool pauseStatus, GamePauseReason reason)
        {
            pauses.Add(pauseStatus);
            // Passing the call on keeps the real pause working; recording alone would leave the
            // game running during an advert.
            InitController.InitReference!.Pause(pauseStatus, reason);
        }
    }
}
