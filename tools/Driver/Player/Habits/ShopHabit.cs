using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes the shop's gifts, uses what he holds, and turns spare crystals into the cards of managers: those stay through every prestige.</summary>
internal sealed class ShopHabit : PlayerHabit
{
    private const string AdvertBox = "FreeLootbox", BestBox = "PremiumLootbox";

    /// <summary>For the small prices of other features.</summary>
    private const int CrystalsKept = 50;

    /// <summary>A time skip is worth little while a new factory is still small.</summary>
    private const double MinutesBeforeSkips = 10;

    private static readonly string[] Helpers = [HelperFamily.MarketingExpert, HelperFamily.OfflineManager, HelperFamily.Economist, HelperFamily.ParkOfflineManager];
    private static readonly string[] Boxes = Enum.GetNames<LootboxesType>();

    [Inject] private IShop _shop = null!;
    [Inject] private IShopController _seller = null!;
    [Inject] private IOffersCollector _held = null!;
    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private ShopWindow _window = null!;
    [Inject] private ActivateShopWindowButton _button = null!;

    /// <summary>One thing at a time: each shows its reward.</summary>
    public override void Act()
    {
        if (!_button.Object.ActiveSelf || !_shop.CanShowOfferWindows) return;
        if (Player.Manner.Style == Style.Paying) Array.ForEach(Helpers, id => _seller.OnProductPurchase(id));
        if (TakeCrystals() || UseTimeSkip() || !_window[ShopTabSwitcherType.Lootboxes].IsOpen) return;
        if (!OpenHeldBoxes() && !WatchForBox()) BuyBox();
    }

    private bool TakeCrystals() => _shop.Family<CrystalPackFamily>().IsFreePackReady && Take(CrystalPackFamily.FreePack, "free crystals");

    private bool UseTimeSkip() =>
        Player.PlayedInTier >= MinutesBeforeSkips && _income.ProductionIncome > 0
        && _shop.Data.Offers.FirstOrDefault(offer => offer.AmountType == PurchaseAmountType.Time && _held.GetStackCount(offer.ItemID) > 0) is { } skip
        && Take(skip.ItemID, "time skip");

    private bool OpenHeldBoxes()
    {
        if (Array.Find(Boxes, id => _held.GetStackCount(id) > 0 && _seller.GetLootboxOffer(id) is { IsShown: true }) is not { } box) return false;
        _shop.Family<LootboxFamily>().OpenHeld(box, _held.GetStackCount(box));
        return true;
    }

    private bool WatchForBox()
    {
        var adverts = _shop.Family<DailyAdverts>();
        if (!Player.Manner.WatchesAdverts || Player.City != CityEventType.None || !adverts.IsReady) return false;
        _window.Activate(ShopTabSwitcherType.Lootboxes);
        Game.Click($"{nameof(ShopWindow)}/{AdvertBox}/advert");
        Game.Until(() => !ViewHolder.AdActive, within: 60);
        Player.Diary.NoteFirst("box for an advert");
        return true;
    }

    private void BuyBox()
    {
        if (Player.City != CityEventType.None || Game.Purse.Crystals < _seller.GetHardPrice(BestBox) + CrystalsKept) return;
        _shop.Family<LootboxFamily>().Buy(BestBox, 1);
        Player.Diary.NoteFirst("box for crystals");
    }

    private bool Take(string offerId, string note)
    {
        _seller.OnProductPurchase(offerId);
        Player.Diary.NoteFirst(note);
        return true;
    }
}
