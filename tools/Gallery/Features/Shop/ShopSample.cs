using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The shop with a few offers.</summary>
internal static class ShopSample
{
    public static void Fill(ShopWindow shop)
    {
        shop.SetSwitchButtonSticker(ShopTabSwitcherType.Lootboxes, "1");
        shop.SetReinforcementCampaignOffer(new("Berry Boss Pack", "$9.99", "<sprite=0> 1d 14h", "×5 value")
        {
            Rewards = [("currency/hard", "800"), ("ticket/advert", "10"), ("reward/timeskip", "8h")],
        });
        shop.AddHardOffer(new("currency/hard", "10", "FreeTime", "Free"));
        shop.AddHardOffer(new("currency/hard", "250", "Real", "$1.99") { Pieces = 3 });
        shop.AddHardOffer(new("currency/hard", "1,400", "Real", "$8.99") { Pieces = 5, Sticker = "+40%" });
        shop.AddLootboxOffer(new("reward/freebox", "Berry box", "ADS", "Open") { Ground = Tint.Green, Sticker = "3/3", StickerTint = Tint.Blue });
        shop.AddLootboxOffer(new("reward/lootbox", "Party box", "Hard", "<sprite=1>120") { Ground = Tint.Pink });
        shop.AddLootboxOffer(new("reward/bestbox", "Boss box", "Hard", "<sprite=1>450") { Ground = Tint.Yellow, Sticker = "Best", StickerTint = Tint.Yellow });
        foreach (int hours in new[] { 1, 4, 8 })
            shop.AddSkipTimeOffer(new("reward/timeskip", $"{hours}h", "Hard", "<sprite=1>20") { Ground = Tint.White });
    }
}
