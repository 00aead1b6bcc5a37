using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ShopListTests
{
    /// <summary>The show of a box closes the shop, and opens it again.</summary>
    [Fact]
    public void The_shop_stays_where_it_was_when_a_box_has_been_opened()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 });
        var shop = game.Get<ShopWindow>();
        shop.Activate(ShopTabSwitcherType.Others);
        game.Pass(1);
        var list = shop.HardContent.Object.GetAbove<ScrollView>()!;
        list.NormalisedPosition = default;
        game.Pass(.1);
        float place = list.Position.Y;
        Assert.True(place > 100, "The list is too short to move it");

        game.Get<ILootboxes>().Open(game.Get<ILootboxes>().Generate("FreeLootbox", LootboxActionBy.free), null, noAnim: false, closingMuted: false);
        game.Click($"{nameof(LootboxOpenAnimationView)}/show all");
        game.Click($"{nameof(LootboxOpenAnimationView)}/close");
        game.Until(() => game.Window is ShopWindow);
        game.Pass(1);
        Assert.Equal(place, list.Position.Y, 1f);
    }
}
