using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ChestRulesTests
{
    [Theory]
    [InlineData("QRKK", 1, 1, LootboxesType.ModuleXSLootbox)]
    [InlineData("QQQRRRKK", 1, 2, LootboxesType.ModuleSmallLootbox)]
    [InlineData("QQQQRRRRKK", 3, 12, LootboxesType.ModuleBigLootbox)]
    [InlineData("QQQQQQRRRRRRKK", 5, 20, LootboxesType.ModuleBigLootbox)]
    public void Every_second_item_raises_the_prize_twice_at_most(string items, int multiplier, int count, LootboxesType box)
    {
        var roll = new ChestRoll(1, 1, [.. items.Select(static letter => (ItemType)"KQR".IndexOf(letter))]);
        var session = new ChestSession(new ChestRound(roll, multiplier, ByHard: false),
            new() { QuantityX2LootboxesCount = 2, QuantityX4LootboxesCount = 4 });
        for (int cube = 0; !session.CanOpen; cube++) session.TakeItem(cube);
        Assert.Equal((count, box), (session.BoxCount, session.Box));
    }

    [Theory]
    [InlineData(.1f, .2f, "1_1")]
    [InlineData(.1f, .4f, "1_2")]
    [InlineData(.1f, .7f, "2_1")] // the first set's results reach only 50
    [InlineData(.6f, .4f, "2_2")]
    [InlineData(1, .1f, "2_2")] // no set reaches the draw
    public void A_draw_walks_through_sets_and_results(float set, float result, string drawn)
    {
        using var host = new TestHost();
        TestHost.Draw(set, result);
        Assert.Equal(drawn, ChestRoll.Draw([Set(1, 30, 20), Set(2, 30, 70)]).Name);
    }

    private static ChestItemsVariantData Set(int number, params float[] shares) => new()
    {
        ItemSet = number, PercentItemSet = 50,
        ChestItemVariantCollectionData =
            [.. shares.Select(static (share, place) => new ChestItemVariantCollectionData { Result = place + 1, PercentResult = share })],
    };
}
