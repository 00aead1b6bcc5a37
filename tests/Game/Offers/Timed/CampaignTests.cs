/*
 * Plays the special offer, the reinforcements, and the workshop and park campaigns through their
 * whole lives: first showing, purchase, expiry, last chance and return. Time moves by Restart and
 * ComeBack with an absence, or by setting a campaign's timestamp to the present. Settle then
 * closes whatever opens and returns the offer windows it saw, while ComeBack stops at the first
 * window after the welcome dialog so that a test can look at it. Purchases are often tried twice,
 * and the totals checked afterwards prove that only one was paid.
 */
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>The special offer and the three campaigns.</summary>
public sealed class CampaignTests
{
    private const string Special = SpecialOfferFamily.OfferId, Reinforcements = ReinforcementCampaignFamily.OfferId;

    [Fact]
    public void The_special_offer_comes_once_counts_down_and_ends_with_one_last_chance()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        Assert.Equal([typeof(SpecialOfferWindow)], game.Settle());

        // After 23 hours the offer still runs, so activating it again must open no window. The 2
        // hours added below make 25, by which time only the last chance is left.
        game.Restart(away: 23 * Hour);
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        Assert.Empty(game.Settle());
        Assert.True(game.HasCard(Special));

        game.ComeBack(away: 2 * Hour);
        Assert.Contains("Last chance!", game.Texts(nameof(SpecialOfferWindow)));
        game.Settle();
        Assert.False(game.HasCard(Special));
        // One more start shows that closing the last chance ended the offer for good and not just
        // for that session.
        game.Restart();
        Assert.Empty(game.Settle());
    }

    [Fact]
    public void The_special_offer_pays_each_stage_once_at_the_first_start_with_its_tier()
    {
        // The sheet's lambda captures this variable and not its value. Setting it to 2 further
        // down therefore lowers the requirement to the player's tier once Restart builds the
        // game's data again.
        int secondTier = 3;
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 2, Crystals = 0 }
            .Sheet<BasicGameData>(basic => basic.SpecialOfferData.Stage2PrestigeRequirement = secondTier));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        ShopController.EndPause();
        game.Click($"{nameof(SpecialOfferWindow)}/buy");
        Assert.True(game.Get<IShopController>().IsBlockingInterstitials);
        // The window's button has already started this purchase; buying the same offer again must
        // not double the 300 crystals and 2 lootboxes.
        game.Buy(Special);
        game.Pass(1.2);
        game.Kill();
        Assert.Equal((300, 2), (game.Purse.Crystals, game.Held.GetStackCount("PremiumLootbox")));

        secondTier = 2;
        game.Restart();
        game.Settle();
        Assert.False(game.Get<IShopController>().IsBlockingInterstitials);
        // The second stage is paid at the start before this one. Another start must add nothing,
        // so the purse stays at 300 + 400 = 700 and does not reach 1100.
        game.Restart();
        Assert.Equal((700, 2, 2), (game.Purse.Crystals, game.Held.GetStackCount("PremiumLootbox"), game.Held.GetStackCount("SalesLootbox")));
    }

    [Fact]
    public void Reinforcements_pay_the_managers_they_show_and_the_next_variation_draws_anew()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3, Crystals = 0 });
        // The ids are copied into an array because the campaign draws new managers later, while
        // the card counts below must still be taken for the ones that were sold.
        string[] drawn = [.. Saved(game).CurrentVariationManagers!];
        var shown = game.Texts(nameof(ReinforcementCampaignOfferWindow));
        // The cast to Phrase turns the name's id into the text on screen, which is what Texts
        // returns.
        Assert.All(drawn, id => Assert.Contains($"{(Phrase)game.Get<IGetManager>().GetManagerByID(id)!.NameID}", shown));
        int[] before = Array.ConvertAll(drawn, game.CardsOf);

        game.Click($"{nameof(ReinforcementCampaignOfferWindow)}/buy");
        game.Buy(Reinforcements);
        game.Pass(1.2);
        game.Kill();
        Assert.Equal([before[0] + 15, before[1] + 15], drawn.Select(game.CardsOf));
        Assert.Equal((75, 1), (game.Purse.Crystals, game.Held.GetStackCount("PremiumLootbox")));
        Assert.False(game.HasCard(Reinforcements));

        game.Restart(away: 2 * Day);
        Assert.Equal((2, 2), (Saved(game).CurrentVariation, Saved(game).CurrentVariationManagers!.Count));
        Assert.True(game.HasCard(Reinforcements));
    }

    [Theory]
    [InlineData(30, 1)]
    [InlineData(90, 2)]
    public void Unsold_reinforcements_have_a_last_chance_only_shortly_after_their_end(int minutesLate, int variationShown)
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3 });
        game.Settle();
        // Comes back a set time after the variation ended. At 30 minutes the window still sells
        // variation 1 as its last chance; at 90 it already sells variation 2. The window type is
        // the same in both cases, so only the variation number tells them apart.
        game.ComeBack(away: GameTime.Now.SecondsUntil(Saved(game).VariationRefreshTimestamp!.Value) + minutesLate * Minute);
        Assert.IsType<ReinforcementCampaignOfferWindow>(game.Window);
        Assert.Equal(variationShown, Saved(game).CurrentVariation);
        // Closing the window moves an expired variation on, so both cases end at variation 2.
        game.Settle();
        Assert.Equal(2, Saved(game).CurrentVariation);
    }

    [Fact]
    public void Reinforcements_whose_time_is_up_during_play_give_way_once_their_last_chance_is_closed()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3 });
        game.Settle();
        var state = game.Family<ReinforcementCampaignFamily>().State;
        int variation = state.CurrentVariation;
        // State is the object the running family works with, so this makes the variation expire at
        // once, without a restart.
        state.VariationRefreshTimestamp = GameTime.Now;
        ShopController.EndPause();
        game.Until(() => game.Window is ReinforcementCampaignOfferWindow);
        // The variation must not change while its last chance is open, or the window would sell
        // something other than what it shows.
        Assert.Equal(variation, state.CurrentVariation);
        game.CloseWindows();
        game.Pass(2);
        // The flag has to be cleared together with the step to the next variation, so that the new
        // one can have a last chance of its own.
        Assert.Equal((variation + 1, false), (state.CurrentVariation, state.LastChanceTriggered));
    }

    [Fact]
    public void A_last_chance_that_nobody_has_seen_comes_again_with_the_next_start()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3 });
        game.Settle();
        // The prestige window keeps the screen occupied, so the last chance falls due during the
        // four seconds below without being seen.
        game.Click(nameof(ActivatePrestigeWindowButton));
        var state = Saved(game);
        state.VariationRefreshTimestamp = GameTime.Now.AddSeconds(1);
        // Writes the changed state under the campaign's own key, so that the next start loads the
        // shortened time.
        new DbValue<ReinforcementCampaignSnapshot>(game.Get<IDataBase>(), "shop.reinforcementCampaign", new(), SaveType.CityDependent).Save(state);
        game.Pass(4);
        game.ComeBack(away: Minute);
        Assert.IsType<ReinforcementCampaignOfferWindow>(game.Window);
        Assert.Equal(1, Saved(game).CurrentVariation);
    }

    [Fact]
    public void Materials_and_the_parks_offer_are_paid_once_and_the_materials_rest_before_they_return()
    {
        const string Small = WorkshopCampaignFamily.SmallOffer, Big = WorkshopCampaignFamily.BigOffer;
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 5, Crystals = 0, ManagerCoins = 0 }.Saved("workshop.stage", 3));
        int Wood() => game.Get<IWorkshop>().GetCollectedMaterialByType(ProductType.BuildMaterial1);
        game.Settle();
        // Taken after the first Settle, so that only what the purchases bring is counted against
        // it.
        int wood = Wood();
        game.Click(nameof(ActivateParkCampaignOffer));
        game.Click($"{nameof(ParkCampaignOfferWindow)}/buy");
        game.Settle();
        game.Get<IShopController>().ShowWorkshopCampaignOffer(isBig: true);
        ShopController.EndPause();
        game.Buy(Small);
        game.Click($"{nameof(WorkshopCampaignOfferWindow)}/buy");
        game.Pass(1.2);
        game.Kill();

        game.Get<IShopController>().ShowWorkshopCampaignOffer(isBig: false);
        // All three offers are bought a second time, after their first payout. The totals below
        // hold one payout of each reward, so a repeated purchase that paid would show up as too
        // much.
        foreach (string offer in (string[])[Small, Big, ParkCampaignFamily.OfferId]) game.Buy(offer);
        Assert.Equal((wood + 120, 150, 2), (Wood(), game.Purse.Crystals, game.Held.GetStackCount("WorkshopLootbox")));
        Assert.Equal((20, 300), (game.CardsOf(ParkCampaignFamily.ManagerId), game.Purse.ManagerCoins));

        var hours = game.Tables<ShopDataContainer>().BasicGameData[0].WorkshopCampaignData;
        // The waiting times come from the game's tables, so the test follows a change of balance.
        // One extra minute puts each absence just past its limit.
        game.Restart(away: hours.CooldownTimeHours * Hour + Minute);
        game.Get<IShopController>().ShowWorkshopCampaignOffer(isBig: false);
        Assert.True(game.HasCard(Small));
        game.Restart(away: hours.AvailableTime * Hour + Minute);
        Assert.DoesNotContain(typeof(WorkshopCampaignOfferWindow), game.Settle());
        Assert.False(game.Sees(nameof(ActivateWorkshopCampaignOffer)));
    }

    /// <summary>
    /// Despite its name this reads nothing from storage: it returns the family's current State, and
    /// after a restart it has to be called again to get the new game's.
    /// </summary>
    private static ReinforcementCampaignSnapshot Saved(GameDriver game) => game.Family<ReinforcementCampaignFamily>().State;
}
