/*
 * Checks the table of tiers: their numbering, how many there are, that prices rise, and that each
 * reward is known. It also compares the money of the first tier with the price of the first
 * worker, because a new player has no other income yet. Rewards are judged by words within their
 * names, in CheckReward.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>The tiers of the factory.</summary>
internal static class TierRules
{
    /// <summary>The last tier that can be played; one more is only shown.</summary>
    private const int LastTier = 15;

    public static void Check(Inspector tables)
    {
        var tiers = tables.All<LocationsData>();
        tables.ExpectCount(tiers, static tier => tier.LocationTier, nameof(LocationsData.LocationTier));
        tables.Expect(tiers.Length <= LastTier + 1, tiers[^1], nameof(LocationsData.LocationTier), $"No road leads above tier {LastTier}.");
        tables.ExpectRise(tiers, static tier => tier.PriceSoft, nameof(LocationsData.PriceSoft));
        foreach (var tier in tiers)
            foreach (string reward in tier.Rewards.Objects) CheckReward(tables, tier, reward);

        double picker = tables.All<WorkersPriceData>()[0].WorkerPriceDatas[0].Price;
        tables.Expect(tiers[0].StartingSoftCurrency >= picker,
            tiers[0], nameof(LocationsData.StartingSoftCurrency), $"The first picker costs {picker}, and nothing is earned without him.");
    }

    private static void CheckReward(Inspector tables, LocationsData tier, string reward)
    {
        // The first word that fits decides, with case counting: a "Lootbox" must be a name of
        // LootboxesType, a "Tree" one of two names, a "Print" a blueprint's Name. So
        // "Common_Tree_2" is reported, while a reward with none of these words passes.
        bool isKnown = reward.Contains("Lootbox", StringComparison.Ordinal) ? Enum.IsDefined(typeof(LootboxesType), reward)
            : reward.Contains("Tree", StringComparison.Ordinal) ? reward is "Common_Tree" or "Common_Tree_1"
            : !reward.Contains("Print", StringComparison.Ordinal) || tables.All<WorkshopBlueprintData>().Any(print => print.Name == reward);
        tables.Expect(isKnown, tier, nameof(tier.Rewards), $"There is no \"{reward}\".");
    }
}
