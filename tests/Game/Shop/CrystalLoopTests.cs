/*
 * Opening boxes bought with crystals must not pay for more boxes. The test opens a fixed number of
 * each such box, averages the crystals found and compares that with the price.
 */
namespace Velmora.Game.Tests;

/// <summary>Of all that crystals buy without a limit by day or by season, only boxes can hold crystals again.</summary>
public sealed class CrystalLoopTests
{
    /// <summary>
    /// Serves both as the number of boxes opened and as the divisor of the average.
    /// </summary>
    private const int Boxes = 100;

    [Fact]
    public void No_box_gives_back_a_quarter_of_its_price()
    {
        using var game = new GameDriver(new GameSetup { Tier = 8 });
        var offers = game.Get<IShop>().Data.Offers.Where(static offer =>
            offer is { AmountType: PurchaseAmountType.Lootbox, PriceType: PriceTypes.Hard });

        var returns = offers.ToDictionary(static offer => offer.ItemID, offer => CrystalsIn(offer.ItemID) / offer.Price);

        // The lower bound matters too: if no crystals were counted at all, the upper limit alone
        // would still pass.
        Assert.InRange(returns["PremiumLootbox"], .001, .25);
        Assert.DoesNotContain(returns, static box => box.Value > .25);

        double CrystalsIn(string box)
        {
            int before = game.Purse.Crystals;
            for (int i = 0; i < Boxes; i++) game.Get<ILootboxes>().Generate(box, LootboxActionBy.hard);
            // 5,000 crystals from 100 boxes average 50, which is a tenth of a price of 500. The
            // cast keeps the fraction.
            return (game.Purse.Crystals - before) / (double)Boxes;
        }
    }
}
