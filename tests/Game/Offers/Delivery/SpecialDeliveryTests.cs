/*
 * Opens the three daily cases and claims levels, partly by clicks and partly by calling the
 * controller that Delivery returns. Chance is taken out by Holding, which gives one reward of the
 * pool a chance of 100 and the others 0, so that exact sums can be asserted. Saved snapshots place
 * a game at a given level and stage without opening cases first. The caption and animation of the
 * opening button show what the controller has counted.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The cases of the day, what they pay, and the levels.</summary>
public sealed class SpecialDeliveryTests
{
    private const string Free = "SpecialDelivery1", ForAdvert = "SpecialDelivery2", Royal = "SpecialDelivery3";

    [Fact]
    public void Each_case_opens_once_a_day_and_the_royal_one_only_when_it_is_paid()
    {
        using var game = new GameDriver(Holding(new GameSetup { Tier = 2, Crystals = 0 }, "Hard"));
        // With no crystals the royal case must do nothing: a debt or a free prize would both move
        // the purse from 0.
        Delivery(game).OnCaseClick(Royal);
        Assert.Equal(0, game.Purse.Crystals);

        game.Purse.Crystals = 40;
        game.Click(nameof(ActivateSpecialDeliveryButton));
        foreach (var (id, button) in new[] { (Free, nameof(ButtonWithTimer)), (ForAdvert, nameof(RewardAdButton)), (Royal, nameof(HardMoneyButton)) })
        {
            game.Click($"{nameof(SpecialDeliveryWindow)}/{id}/{button}");
            // A case may play an advert before it counts as opened, so both conditions are
            // awaited. The rewards are then seen through before the next click.
            game.SkipUntil(() => !Delivery(game).IsAvailable(id) && !ViewHolder.AdActive, within: 60);
            game.SeeRewards();
        }
        game.Kill();
        Delivery(game).OnCaseClick(Free);
        // A case pays 50, so three pay 150 and the 40 crystals went on the royal one. The free
        // case clicked again after the kill adds nothing; it would have made 200.
        Assert.Equal(150, game.Purse.Crystals);
        Assert.False(game.Get<ActivateSpecialDeliveryButton>().IsShowing);

        game.PassMidnight();
        Delivery(game).OnCaseClick(Free);
        Assert.Equal(200, game.Purse.Crystals);
        // Four cases have been opened by now: three on the first day and one after midnight.
        Assert.Equal("4/5", game.Get<ActivateSpecialDeliveryButton>().Caption.Text);
    }

    [Fact]
    public void A_prize_is_paid_once_and_surplus_cases_count_on_beyond_the_last_level()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 }
            .Saved("special.delivery.snapshot", new SpecialDeliverySnapshot { CurrentLevel = 6, CurrentStage = 12 }));
        game.Click(nameof(ActivateSpecialDeliveryButton));
        game.Click($"{nameof(SpecialDeliveryWindow)}/claim");
        // The claim was already clicked, so this call tries to take the same prize twice. Only one
        // box may result, and 12 opened less the 10 of the last level leave 2.
        Delivery(game).OnLevelUp();
        game.Pass(1.2);
        game.Kill();
        Assert.Equal((1, "2/10"), (game.Held.GetStackCount("PremiumLootbox"), game.Get<ActivateSpecialDeliveryButton>().Caption.Text));
    }

    [Theory]
    [InlineData(4, "rest")]
    [InlineData(10, "call")]
    public void The_button_calls_while_any_prize_waits(int opened, string state)
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 }
            .Saved("special.delivery.snapshot", new SpecialDeliverySnapshot { CurrentStage = opened }));
        // With 4 cases the first level's 5 are not reached and the button rests; with 10 a prize
        // waits and it calls.
        game.Pass(3);
        Assert.Equal(state, game.Get<ActivateSpecialDeliveryButton>().Get<Animator>()!.State);
    }

    [Fact]
    public void Every_level_pays_its_prize()
    {
        var boxes = new StandIn<ILootboxes>();
        using var game = new GameDriver(new GameSetup { Tier = 2, Crystals = 0 }.Replace(boxes)
            .Saved("special.delivery.snapshot", new SpecialDeliverySnapshot { CurrentStage = 5 + 6 + 7 + 8 + 10 }));
        for (int level = 1; level <= 6; level++) Delivery(game).OnLevelUp();
        Assert.Equal((300, 1, 1), (game.Purse.Crystals, game.Held.GetStackCount("PremiumLootbox"), game.Held.GetStackCount("SalesLootbox")));
        // The arguments inside the expression merely name the method. Single also fails if a box
        // was generated twice.
        Assert.Equal("LegendaryLootbox", boxes.Calls(static it => it.Generate("", default)).Single()[0]);
    }

    [Theory]
    [InlineData("FreeLootbox", 1)]
    [InlineData("SkipTime1", 1)]
    [InlineData("RecipeLootbox", 0)]
    public void Boxes_and_skips_wait_in_the_shop_but_nothing_comes_for_a_workshop_that_is_not_built(string reward, int held)
    {
        using var game = new GameDriver(Holding(new GameSetup { Tier = 2 }, reward));
        int before = game.Held.GetStackCount(reward);
        Delivery(game).OnCaseClick(Free);
        // The difference is compared, as the game may already hold some of that reward. For the
        // recipe box it must be 0.
        Assert.Equal(before + held, game.Held.GetStackCount(reward));
    }

    [Fact]
    public void Every_reward_of_the_pool_is_paid_and_shown_and_the_chances_are_per_cents()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Saved("workshop.stage", 3).Earning(100)
            .Saved("special.delivery.fastCdCheat", true));
        var data = game.Tables<SpecialDeliveryDataContainer>();
        // The .01 allows for rounding when fractional chances are added up.
        for (int level = 1; level <= data.LastLevel; level++)
            Assert.Equal(100, data.GetRewardsAtLevel(level).Sum(static reward => reward.Chance), .01);
        // False sorts before true, so the legendary box comes last and the others keep the order
        // of the table.
        foreach (var reward in data.PoolData.OrderBy(static reward => reward.ID == "LegendaryLootbox"))
        {
            // The earlier reward must be gone too, or the wait at the end of the round would be
            // satisfied by it at once.
            game.SkipUntil(() => Delivery(game).IsAvailable(Free) && !QuietMoment.IsRewardShowing, within: 30);
            // Rewrites the table of the running game, so that the next case can draw only this
            // reward.
            foreach (var row in data.PoolData) row.LevelData[1] = row == reward ? 100 : 0;
            Delivery(game).OnCaseClick(Free);
            game.Until(static () => QuietMoment.IsRewardShowing);
        }
    }

    private static SpecialDeliveryController Delivery(GameDriver game) => (SpecialDeliveryController)game.Get<ISpecialDelivery>();

    /// <summary>
    /// Runs for every row of the pool at level 1. An id that matches no row would leave all chances
    /// at 0.
    /// </summary>
    private static GameSetup Holding(GameSetup setup, string reward) =>
        setup.Sheet<SpecialDeliveryPoolData>(row => row.LevelData[1] = row.RewardID == reward ? 100 : 0);
}
