using static Velmora.Game.Tests.PassPlay;

namespace Velmora.Game.Tests;

public sealed class RewardTrackTests
{
    [Fact]
    public void Rewards_of_both_sides_are_taken_by_mouse_once_they_are_open()
    {
        using var game = new GameDriver(WithPass());
        var first = game.Tables<BattlePassContainer>().BattlePassRewards["1"];
        Assert.True(game.Get<ActivateBattlePassPanelButton>().IsShowing);
        game.OpenPass();

        game.ClickReward(1, "free");
        Assert.Equal(first.FreeValue, game.Purse.Crystals);
        // The button shows while a reward waits, and the only open one has just been taken.
        Assert.False(game.Get<ActivateBattlePassPanelButton>().IsShowing);
        // Refused for two different reasons: the golden side is not owned, and the second level is
        // not reached.
        Assert.False(game.BattlePass.TakeReward(1, isPremium: true));
        Assert.False(game.BattlePass.TakeReward(2, isPremium: false));

        game.Click($"{Window}/golden pass");
        Assert.False(game.BattlePass.Premium.IsOwned);
        game.Click($"{nameof(PurchaseBPPopUp)}/buy");
        game.ClickReward(1, "premium");
        Assert.Equal(first.FreeValue + first.PremiumValue, game.Purse.Crystals);
        // One purchase opens the golden side of this season and leaves one ticket for a later one.
        Assert.Contains("Tickets for later seasons: 1", game.Texts($"{Window}/owned"));
    }

    [Fact]
    public void Every_reward_of_the_sheet_is_paid_as_it_stands_there()
    {
        // The opening of boxes is replaced so that their contents cannot change the counts below.
        // One active sales manager is named, since a card for sales managers is not paid when
        // there is nobody to get it.
        using var game = new GameDriver(WorkshopPlay.Built()
            .Replace(new StandIn<ILootboxes>().Instead(it => it.MultipleOpening(default(LootboxInstance[])!, null, null)))
            .Replace(new StandIn<ISalesManagers>().Answer(it => it.GetActiveSalesManagersStr, ["Coins.Manager"])));
        game.Shop.OnProductPurchase(BattlePassOfferFamily.Premium);
        game.RiseTo(36);
        int boxes = 0;
        int Cards() => ((ManagersController)game.Get<IManagerController>()).All.Sum(static manager => manager.CardsCollected);
        // The three kinds of cards share one total, which works because a single reward is taken
        // between two readings.
        int Owned(string name) => name switch
        {
            "Hard" => game.Purse.Crystals,
            "CoinsManagers" => game.Purse.ManagerCoins,
            "BM1" => game.Materials.Wood,
            "BM2" => game.Materials.Bricks,
            "CardManagersSales" or "CardManagersProduction" or "income.park.manager" => Cards(),
            "LegendaryLootbox" or "TreesRareLootbox" => boxes,
            _ => game.Held.GetStackCount(name),
        };
        game.Get<ILootboxes>().OnLootboxGenerated += _ => boxes++;

        // The copy keeps the loop independent of changes that taking a reward may make to the
        // track.
        foreach (var level in game.BattlePass.Track.Levels.Take(36).ToArray())
        {
            foreach (bool isPremium in (bool[])[false, true])
            {
                var (name, amount) = game.BattlePass.Track.RewardOf(level, isPremium);
                int before = Owned(name);
                // The name stands on both sides only so that a failure tells which reward it was.
                // An empty place must refuse to be taken.
                Assert.Equal((name, name != PassReward.None), (name, game.BattlePass.TakeReward(level.Level, isPremium)));
                Assert.Equal((name, before + amount), (name, Owned(name)));
            }
        }
    }

    [Fact]
    public void A_box_that_opens_at_once_leads_back_to_the_track()
    {
        using var game = new GameDriver(WithPass()
            .Sheet<BattlePassRewardsData>("1", static row => (row.FreeName, row.FreeValue) = ("LegendaryLootbox", 1)));
        game.OpenPass();
        // Clicked directly and not through ClickReward, which would go on to see the rewards
        // itself; here the test presses the buttons of the opening.
        game.Click($"{Window}/level 1/free");
        game.Click($"{nameof(LootboxOpenAnimationView)}/show all");
        game.Click($"{nameof(LootboxOpenAnimationView)}/close");
        game.Until(() => game.Window is BattlePassWindow);
    }

    [Fact]
    public void Cards_that_nobody_could_get_stay_on_the_track()
    {
        using var game = new GameDriver(WithPass().Sheet<BattlePassRewardsData>("1", static row => row.FreeName = "CardManagersSales")
            .Replace(new StandIn<ISalesManagers>().Answer(it => it.GetActiveSalesManagersStr, [])));
        game.OpenPass();
        game.ClickReward(1, "free");

        Assert.True(game.Sees($"{Window}/pass.no.manager"));
        // The refused reward still counts as open, so the player can take it later.
        Assert.Equal(1, game.BattlePass.Track.OpenCount);
    }

    [Fact]
    public void A_rank_costs_more_from_the_fourth_level_on_and_nothing_happens_without_the_crystals()
    {
        // The sum is 160. Four ranks cost 25 + 25 + 25 + 37 = 112 and leave 48, one less than the
        // 49 that the fifth costs.
        using var game = new GameDriver(WithPass(crystals: 25 + 25 + 25 + 37 + 48)
            .Sheet<BasicGameData>(static row => row.BattlePassData.BaseBPPriceByHard = 25));
        game.OpenPass();
        for (int i = 0; i < 4; i++)
        {
            game.Click($"{Window}/rank");
            game.Click($"{nameof(PassRankPopup)}/buy");
        }
        // The fifth attempt lacks one crystal, so level and purse must stay as they were.
        game.BattlePass.TryPurchaseRang();
        game.Pass(2);

        Assert.Equal((5, 48, 49), (game.Season.Level, game.Purse.Crystals, game.Season.RangPrice));
        Assert.Contains($"{game.Season.Points}/{game.Season.Data.LevelsPoints}", game.Texts($"{Window}/points"));
    }

    [Fact]
    public void Past_the_sheet_only_the_golden_side_pays_and_a_finished_track_may_begin_anew()
    {
        // Crystals replace all rewards, so none can be refused for want of a receiver, but the
        // empty places of the free side stay empty.
        using var game = new GameDriver(WithPass().Sheet<BattlePassRewardsData>(static row =>
            (row.FreeName, row.PremiumName) = (row.FreeName == PassReward.None ? PassReward.None : "Hard", "Hard")));
        game.RiseTo(38);
        game.Skip(2);
        game.Kill();
        // Fetched after the kill, so that both belong to the game that was loaded from the save.
        var (pass, track) = (game.BattlePass, game.BattlePass.Track);
        Assert.Equal(Enumerable.Range(1, 39), track.Levels.Select(static level => level.Level));
        // At level 38 the track shows one level more, 39. Only the 35 free rewards are open, as
        // the golden side is not owned yet.
        Assert.Equal((35, false), (track.OpenCount, track.CanRestart));

        for (int level = 1; level <= 39; level++) Assert.Equal(level <= 35, pass.TakeReward(level, isPremium: false));
        Assert.True(track.CanRestart);
        pass.PurchaseTickets();
        // The purchase opens 38 golden rewards, and a track with rewards left to take cannot begin
        // anew.
        Assert.False(track.CanRestart);
        for (int level = 1; level <= 39; level++) Assert.Equal(level <= 38, pass.TakeReward(level, isPremium: true));

        game.OpenPass();
        game.Click($"{Window}/restart");
        game.Click($"{nameof(PassResetPopup)}/confirm");
        // The new track opens both sides of level 1, hence two rewards, and the restart has used
        // up the one ticket.
        Assert.Equal((1, 36, 2, 0), (game.Season.Level, track.Levels.Count, track.OpenCount, pass.Premium.Tickets));
        Assert.Null(game.Window);
    }
}
