/*
 * Simulates sixty days of short visits to check the rhythm of the offers over a long time. Each
 * visit does the daily chores, lets Settle close the windows, and notes the state of each offer
 * before the game is left for 23 hours. NoteChange keeps only the changes, so the lists checked at
 * the end are sequences of phases and not one entry per visit. Settle itself fails if the windows
 * never stop coming.
 */
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>A player who looks in every day, completes an order, opens the free case and buys nothing.</summary>
public sealed class SixtyDaysTests
{
    private const double HoursBetweenVisits = 23;

    [Fact]
    public void Every_offer_comes_goes_and_returns_and_the_windows_of_a_start_always_end()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 7 });
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        List<Type> windows = [];
        List<string?> cascades = [];
        List<int?> weeks = [];
        List<int> variations = [];
        List<bool> sales = [], materials = [];
        HashSet<DateTime> days = [];
        int banks = 0;
        // 63 visits, numbered 0 to 62: the last starts at hour 62 * 23 = 1426, before the limit of
        // 1440.
        for (int visit = 0; visit * HoursBetweenVisits < 60 * 24; visit++)
        {
            game.CompleteOrder();
            game.Get<IShopController>().ShowWorkshopCampaignOffer(isBig: false);
            ((SpecialDeliveryController)game.Get<ISpecialDelivery>()).OnCaseClick("SpecialDelivery1");
            // A set, because visits 23 hours apart can fall on the same day, which must count once
            // in the case's caption checked at the end.
            days.Add(DayChecker.GetNextDayTimestamp().ToDateTime().AddHours(1).Date);
            windows.AddRange(game.Settle());
            var (cascade, week) = (game.Family<CascadeOfferFamily>().Running, game.Family<WeekOfferFamily>().NextStep);
            Assert.Equal(cascade is not null, game.Sees(nameof(CascadeOfferActivateButton)));
            Assert.Equal(week is not null, game.Sees(nameof(ActivateWeekOfferButton)));
            NoteChange(cascades, cascade?.ID);
            NoteChange(weeks, week?.Number);
            NoteChange(variations, game.Family<ReinforcementCampaignFamily>().State.CurrentVariation);
            NoteChange(sales, game.Family<VipClubOfferFamily>().IsSaleOn);
            NoteChange(materials, game.Sees(nameof(ActivateWorkshopCampaignOffer)));
            // Filled at hour 0, the bank is still full at hours 23, 46 and 69 and empty at 92.
            // Visits 0, 4, 8 and so on up to 60 fill it, 16 in all.
            if (FillEmptyBank(game.Get<IPigBank>())) banks++;
            // Every third visit ends in a full restart, the others in Leave, so both ways of being
            // away are covered.
            if (visit % 3 == 0) game.Restart(HoursBetweenVisits * Hour);
            else game.Leave(HoursBetweenVisits * Hour);
        }

        string[] round = ["Production", "Business", "Industrial"];
        // Pauses between offers were noted as null; OfType drops them and leaves only the order of
        // the offers.
        Assert.Equal(["Starter", .. round, .. round, .. round], cascades.OfType<string>().Take(10));
        Assert.Equal([1, 5, 1, 5, 1, 5, 1, 5], weeks.OfType<int>().Take(8));
        Assert.Equal([1, 2, 3, 4, 6, 1, 2, 3, 4, 6], variations.Take(10));
        Assert.Equal([false, true, false], sales);
        Assert.Equal(2, windows.Count(static window => window == typeof(SpecialOfferWindow)));
        Assert.InRange(materials.Count(static isOn => isOn), 8, 30);
        Assert.Equal($"{days.Count}/5", game.Get<ActivateSpecialDeliveryButton>().Caption.Text);

        // A full bank stands for three days, so it is empty at every fourth visit.
        Assert.Equal(16, banks);
    }

    private static bool FillEmptyBank(IPigBank bank)
    {
        if (bank.Collected > 0) return false;
        bank.Add(bank.Capacity(), "");
        return true;
    }

    /// <summary>
    /// Adds a state only if it differs from the last one: false, false, true, true, false becomes
    /// false, true, false. Null counts as a state of its own.
    /// </summary>
    private static void NoteChange<T>(List<T> states, T state)
    {
        if (states.Count == 0 || !Equals(states[^1], state)) states.Add(state);
    }
}
