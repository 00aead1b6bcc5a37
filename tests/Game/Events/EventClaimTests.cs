using Velmora.Driver;
using static Velmora.Game.CityEventState;
using static Velmora.Game.CityEventType;
using static Velmora.Game.Tests.EventPlay;

namespace Velmora.Game.Tests;

public sealed class EventClaimTests
{
    [Fact]
    public void A_claim_pays_the_rank_and_every_kind_of_reward_of_the_goals_that_are_reached()
    {
        const string Unique = "syrup.medal.manager";
        var (pass, boxes, workshop) = (new StandIn<IBattlePassPurchase>(), new StandIn<ILootboxes>(), new StandIn<IWorkshop>());
        LeaderboardReward[] ofRank = [new("managercoins", 7), new("none", 0)];
        using var game = new GameDriver(new GameSetup { Event = Sky, EventState = Completed, Goals = 7, Crystals = 0, ManagerCoins = 0 }
            .WithGoals(
                Goal(1, "nobody.medal.manager", 5), Goal(2, "PremiumLootbox", 2, "rank", 3), Goal(3, Unique, 1), Goal(4, "BM1", 10, "BM2", 5),
                Goal(5, "SkipTime1", 4), Goal(6, "hard", 30), Goal(7, "LegendaryLootbox", 0), Goal(8, "hard", 1000))
            .Replace(new StandIn<ILeaderboard>().Answer(it => it.GetActualRewards(null), ofRank))
            .Replace(pass.Answer(it => it.IsActiveInTest, true).Instead(it => it.AddPoints(0))).Replace(boxes)
            .Replace(workshop.Instead(it => it.AddPurchasedMaterials(default, 0))));

        game.ClickAction();

        Assert.IsType<CityEventRewardsAnimationView>(game.Window);
        Assert.Equal((31, 7), (game.Purse.Crystals, game.Purse.ManagerCoins));
        Assert.Equal((2, 4), (game.Get<IOffersCollector>().GetStackCount("PremiumLootbox"), game.Get<IOffersCollector>().GetStackCount("SkipTime1")));
        Assert.True(game.Get<IGetManager>().GetManagerByID(Unique) is { IsUnlocked: true } or { CardsCollected: 1 });
        Assert.Equal([3], Assert.Single(pass.Calls(it => it.AddPoints(0))));
        Assert.Equal([10, 5], workshop.Calls(it => it.AddPurchasedMaterials(default, 0)).Select(static call => Convert.ToInt32(call[1])));
        Assert.Empty(boxes.Calls(it => it.Generate("", default)));
    }

    [Fact]
    public void A_kill_in_the_middle_of_a_claim_leaves_it_to_be_made_again()
    {
        DiskMoment? midway = null;
        var analytics = new StandIn<IAnalyticsController>().Instead(it => it.OnEventRewardClaim(None, 0, 0, 0, 0), _ => midway = new DiskMoment());
        using var game = new GameDriver(new GameSetup { Event = Sky, EventState = Completed, Goals = 4, Crystals = 0, ManagerCoins = 0 }
            .WithPlainRewards().Replace(analytics));
        game.ClickAction();
        Assert.Equal((20, 200, Unavailable), Owned());
        game.Kill(meanwhile: midway!.PutBack);
        Assert.Equal((0, 0, Completed), Owned());
        game.ClickAction();
        Assert.Equal((20, 200, Unavailable), Owned());

        (int, int, CityEventState) Owned() => (game.Purse.Crystals, game.Purse.ManagerCoins, game.EventOf(Sky).State);
    }

    [Fact]
    public void An_event_with_nothing_to_claim_goes_without_a_word()
    {
        using var game = new GameDriver(new GameSetup { Event = Sky, EventState = Completed }.WithPlainRewards());
        Assert.Equal((Unavailable, null), (game.EventOf(Sky).State, game.Window));
        Assert.False(game.Sees(nameof(ActivateCityEventButton)));
    }

    [Theory]
    [InlineData(GamePauseReason.Rewarded)]
    [InlineData(GamePauseReason.LeaveApp)]
    public void Rewards_that_wait_come_by_themselves_with_the_next_event_also_after_a_return_that_greets_with_nothing(GamePauseReason reason)
    {
        var welcome = new StandIn<IWelcomeReward>();
        using var game = new GameDriver(new GameSetup { Event = Space, EventState = Completed, Goals = 1, Schedule = true, Crystals = 0 }
            .WithPlainRewards().Replace(welcome));
        game.ClearScreen();
        welcome.Instead(it => it.Propose(false));
        InitController.InitReference!.Pause(true, reason);
        InitController.InitReference.Pause(false, reason);
        game.Skip(4);
        Assert.Equal(0, game.Purse.Crystals);

        game.MoveClock(3 * Day);
        game.ClearScreen();
        Assert.Equal((10, Unavailable, Available), (game.Purse.Crystals, game.EventOf(Space).State, game.EventOf(Sky).State));
        Assert.Equal(new DateTime(2026, 3, 27), game.EventOf(Space).GetStartTime!.Value.ToDateTime());
    }

    [Fact]
    public void Testers_lead_one_event_at_a_time_from_its_preview_to_all_its_goals()
    {
        var menu = new StandIn<IAddCheatTab>();
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Replace(menu).ExpectError("You are trying to cheat on different events"));
        var items = menu.Calls(it => it.RegisterTab(null!)).Select(static call => (CheatTab)call[0]!)
            .Where(static tab => tab.TabName == "Events").SelectMany(static tab => tab.CheatItems);
        T Item<T>(string name) where T : CheatItem => items.OfType<T>().Single(item => item.Name == name);
        CityEventState Press(string city, string button)
        {
            Item<SelectorCheatItem>("Event").OnValueChanged(city);
            Item<ButtonCheatItem>(button).OnClick();
            game.Skip(5);
            return game.EventOf(Enum.Parse<CityEventType>(city)).State;
        }

        Assert.Equal(Available, Press("Asia", "Start event"));
        Assert.Equal(Unavailable, Press("Space", "Start event"));
        Assert.Equal(Running, Press("Asia", "Skip preview"));
        Item<InputFieldCheatItem>("Skip seconds").OnEntered("soon");
        Assert.Equal(Running, Press("Asia", "Participate + max soft"));
        Assert.Equal(Completed, Press("Asia", "Skip entirely"));
        Assert.Equal(game.EventOf(Asia).EventRewards!.Length, game.EventOf(Asia).CurrentRewardsStage);

        // The shipped rewards, all of them.
        game.ClickAction();
        game.ClearScreen();
        Assert.True(game.Get<IGetManager>().GetManagerByID("slicing.medal.manager")!.IsUnlocked);
    }

    [Fact]
    public void A_new_switch_waits_for_the_end_of_an_event_that_an_older_version_began()
    {
        using var game = new GameDriver(new GameSetup { Event = Sky }.Switch("0.8.8", static row => (row.A1, row.A2) = (true, false)));
        var events = game.Get<ICityEvents>();
        game.EventOf(Sky).SetParticipationState(true);
        game.EventOf(Sky).Snapshot.StartedOnVersion = "0.1";
        Assert.False(events.InTestAndBlockedState("0.8.8", "A1"));

        game.MoveClock(73 * Hour);
        Assert.Equal([true, false, false], ((string[])["A1", "A2", "A99"]).Select(column => events.InTestAndBlockedState("0.8.8", column)));
    }
}
