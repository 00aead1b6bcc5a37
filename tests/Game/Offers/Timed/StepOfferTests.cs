using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>The cascades and the offer of the week.</summary>
public sealed class StepOfferTests
{
    private const string Cascade = nameof(CascadeOfferWindow), Week = nameof(WeekOfferPopup);

    [Theory]
    [InlineData(11, 59, 5)]
    [InlineData(12, 0, 6)]
    public void The_calendar_begins_at_the_next_noon_and_takes_turns_for_ten_years(int hour, int minute, int day)
    {
        string[] turns = ["Production", "Business", "Industrial"];
        var settings = Array.ConvertAll(turns, static id => new CascadeOffersBasicGameData { OfferId = id, OfferDuration = 24, OfferTimeout = 48 });
        var dates = CascadeCalendar.From(new DateTime(2026, 3, 5, hour, minute, 0), 2026, new(settings));
        Assert.Equal(new(new DateTime(2026, 3, day, 12, 0, 0), "Production"), dates[0]);
        Assert.Equal(new(dates[0].DateTime.AddDays(12), "Business"), dates[4]);
        Assert.Equal((2035, 2036), (dates[^2].DateTime.Year, dates[^1].DateTime.Year));
    }

    [Fact]
    public void The_first_cascade_goes_in_order_stops_at_the_workshops_step_and_keeps_what_it_paid()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 2, Crystals = 0 });
        game.CompleteOrder();
        ShopController.EndPause();
        game.Buy("Starter4");
        game.Click($"{Cascade}/step 1/free");
        Assert.Equal(5, game.Purse.Crystals);

        var cascades = game.Family<CascadeOfferFamily>();
        while (cascades.OpenStep is { } step) Take(game, step);
        game.Buy("Starter16");
        game.Pass(1);
        Assert.Contains("Requires: Tier 3 · Syrup Works", game.Texts(Cascade));
        game.Pass(1.2);
        game.Kill();

        var offer = game.Family<CascadeOfferFamily>().Running!;
        Assert.Equal(15, offer.Snapshot.ProgressNumber);
        Assert.Equal(Sum(offer.Steps[..15], "Hard"), game.Purse.Crystals);
        Assert.Equal(Sum(offer.Steps[..15], "ADS.Skip"), game.Get<IAdSkipTickets>().TicketCount);
        Assert.All((string[])["PremiumLootbox", "SalesLootbox", "SkipTime2"],
            id => Assert.Equal(Sum(offer.Steps[..15], id), game.Held.GetStackCount(id)));
    }

    /// <summary>Without a workshop there are no blueprints to draw from.</summary>
    [Theory]
    [InlineData("Production", 3)]
    [InlineData("Business", 3)]
    [InlineData("Industrial", 3)]
    [InlineData("Industrial", 0)]
    public void A_later_cascade_pays_all_its_steps_and_does_not_begin_again_on_the_same_day(string id, int workshopStage)
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 7, Crystals = 0 }.Saved("workshop.stage", workshopStage));
        game.CompleteOrder();
        var turn = game.Family<CascadeOfferFamily>().Calendar.First(date => date.ID == id);
        game.Restart(away: (turn.DateTime - GameTime.Now.ToDateTime()).TotalSeconds + 5 * Hour);
        game.Settle();
        game.CompleteOrder();
        var cascades = game.Family<CascadeOfferFamily>();
        var offer = cascades.Running!;
        Assert.Equal((id, turn.DateTime.AddHours(24)), (offer.ID, offer.Snapshot.EndTime!.Value.ToDateTime()));

        while (cascades.OpenStep is { } step) Take(game, step);
        game.Pass(1.2);
        game.Kill();
        game.CompleteOrder();
        Assert.Null(game.Family<CascadeOfferFamily>().Running);
        Assert.InRange(game.Purse.Crystals, Sum(offer.Steps, "Hard"), Sum(offer.Steps, "Hard") + 500);
    }

    [Fact]
    public void A_cascade_opened_from_the_shop_leads_back_to_it()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.CompleteOrder();
        game.Settle();
        game.Click(nameof(ActivateShopWindowButton));
        game.Click($"{nameof(ShopWindow)}/cascade/more");
        game.Pass(1);
        Assert.IsType<CascadeOfferWindow>(game.Window);
        game.Click($"{Cascade}/WindowCloser");
        game.Until(() => game.Window is ShopWindow);
    }

    [Fact]
    public void The_weeks_offer_is_taken_by_mouse_once_and_the_next_week_brings_the_other_variation()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3, Crystals = 0, ManagerCoins = 0 });
        game.Restart(away: 4 * Day);
        game.Settle();
        game.Click(nameof(ActivateWeekOfferButton));
        game.Buy("WeekAction3");
        foreach (string button in (string[])["step 1/free", "step 2/advert", "step 3/buy", "step 4/free"])
        {
            game.Click($"{Week}/{button}");
            game.SkipUntil(static () => !ViewHolder.AdActive && !QuietMoment.IsRewardShowing);
            game.Skip(2);
            game.SkipUntil(static () => !QuietMoment.IsRewardShowing);
        }
        game.Kill();
        Assert.DoesNotContain(typeof(WeekOfferPopup), game.Settle());
        Assert.Equal((310, 90, 1, 1),
            (game.Purse.Crystals, game.Purse.ManagerCoins, game.Held.GetStackCount("SalesLootbox"), game.Held.GetStackCount("SkipTime2")));

        game.Restart(away: 7 * Day);
        Assert.Contains(typeof(WeekOfferPopup), game.Settle());
        Assert.Equal(5, game.Family<WeekOfferFamily>().NextStep!.Number);
    }

    [Fact]
    public void The_weeks_offer_ends_after_an_advert_that_was_begun_in_time()
    {
        const double Left = 9 * Minute;
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3, ManagerCoins = 0 });
        game.Restart(away: (new DateTime(2026, 3, 9) - GameTime.Now.ToDateTime()).TotalSeconds - Left);
        game.Settle();
        game.Get<WeekOfferPopup>().StepTaken.Raise(1);
        game.Settle();
        game.Click(nameof(ActivateWeekOfferButton));
        game.Click($"{Week}/step 2/advert");
        game.MoveClock(Left);
        game.SkipUntil(static () => !ViewHolder.AdActive);
        game.Skip(2);
        Assert.Equal((90, null), (game.Purse.ManagerCoins, game.Family<WeekOfferFamily>().NextStep));
    }

    [Fact]
    public void The_automatic_player_takes_the_free_steps_and_presses_no_price()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3, Money = 1e6 });
        game.Restart(away: 4 * Day);
        game.CompleteOrder();
        new AutoPlayer(game, new Manner { Style = Style.Free }).Play(minutes: 2);
        Assert.Equal(StepCosts.Real, game.Family<CascadeOfferFamily>().OpenStep!.TypeCost);
        Assert.Equal(StepCosts.Real, game.Family<WeekOfferFamily>().NextStep!.TypeCost);
        Assert.False(game.Get<IPayer>().IsPayer);
    }

    [Fact]
    public void A_paying_player_climbs_the_whole_first_cascade_by_mouse()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3, Money = 1e6 });
        game.CompleteOrder();
        new AutoPlayer(game, new Manner { Style = Style.Paying }).Play(minutes: 5);
        Assert.True(game.Family<CascadeOfferFamily>().First!.Snapshot.IsPurchasedOrExpired);
        Assert.True(game.Family<ReinforcementCampaignFamily>().State.IsCurrentVariationPurchased);
    }

    private static void Take(GameDriver game, CascadeOfferRewardsData step)
    {
        if (step.TypeCost == StepCosts.Real) game.Buy($"{game.Family<CascadeOfferFamily>().Running!.ID}{step.Number}");
        else game.Get<CascadeOfferWindow>().StepTaken.Raise(step.Number);
        Assert.NotEqual(step, game.Family<CascadeOfferFamily>().OpenStep);
    }

    private static int Sum(CascadeOfferRewardsData[] steps, string reward) =>
        steps.SelectMany(static step => step.RewardTypes.Objects.Zip(step.RewardValues.Objects))
            .Where(item => item.First == reward).Sum(static item => item.Second);
}
