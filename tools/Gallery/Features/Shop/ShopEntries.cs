using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The shop.</summary>
internal static class ShopEntries
{
    [Entry("shop", "offers")]
    private static void ShowShop(Stage stage)
    {
        var banner = stage.Open<ShopWindow>().AddBanner<OfferBanner>();
        banner.Show(new BannerLook("head.lootboxes.shop", "reward/lootbox") { Rewards = [Prize.Of("hard", 800)] });
        banner.SetOfferId("Special.Offer");
    }
}
