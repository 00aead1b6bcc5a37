/*
 * Shops in three ways: an offer looked at and left, an offer bought, and a purchase the player
 * cannot afford. The last one leads from the lootbox popup to the offer of crystals and on to the
 * free pack in the shop.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class ShopTour() : TourCase(
    typeof(ShopWindow), typeof(PurchaseMultipleLootboxesPopup), typeof(OfferBuyHardWindow), typeof(MarketingExpertOfferWindow),
    typeof(FactoryManagerOfferWindow))
{
    protected override Vector2 Shape => RealGame.Wide;

    /// <summary>
    /// The 150 crystals have to stay below the price of ten premium lootboxes, or the crystal offer
    /// would not open.
    /// </summary>
    protected override GameSetup Setup => new() { Tier = 2, Crystals = 150 };

    protected override bool HasGraphicsCard => true;

    protected override void Play()
    {
        Visit<ShopWindow>(nameof(ActivateShopWindowButton));
        Game.Click(nameof(ActivateShopWindowButton));
        Game.Click("ShopWindow/Marketing.Expert/banner");
        LookAt<MarketingExpertOfferWindow>();
        Close<MarketingExpertOfferWindow>();
        Game.Click("ShopWindow/Offline.Manager/banner");
        LookAt<FactoryManagerOfferWindow>();
        Game.Click("FactoryManagerOfferWindow/buy");
        Game.SeeNo("ShopWindow/Offline.Manager");

        Game.Click("ShopWindow/Lootboxes");
        Game.Click("ShopWindow/PremiumLootbox/buy");
        LookAt<PurchaseMultipleLootboxesPopup>();
        Game.Click("PurchaseMultipleLootboxesPopup/buy ten");
        LookAt<OfferBuyHardWindow>();
        Game.Click("OfferBuyHardWindow/shop");
        Game.See("ShopWindow/Hard1/free");
        Read("crystals");
        Game.Click("ShopWindow/Hard1/free");
        // The free pack can be taken once, so its button goes.
        Game.SeeNo("ShopWindow/Hard1/free");
    }
}
