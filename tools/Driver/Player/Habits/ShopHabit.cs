using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// Takes the shop's gifts, uses what is held, and turns spare crystals into boxes of each kind in turn: their cards stay through every prestige.
/// </summary>
internal sealed class ShopHabit : PlayerHabit
{
    private const string AdvertBox = "FreeLootbox";

    private const double MinutesBetweenAdverts = 15;

    /// <summary>So many boxes can be bought at once.</summary>
    private const int Bundle = 10;

    /// <summary>For the small prices of other features.</summary>
    private const int CrystalsKept = 50;

    /// <summary>A time skip is worth little while a new factory is still small.</summary>
    private const double MinutesBeforeSkips = 10;

    /// <summary>The managers of the machines matter most, so their box comes more often.</summary>
    private static readonly string[] Wishes =
    [
        "PremiumLootbox", "SalesLootbox", "PremiumLootbox", "ModuleBigLootbox",
        "WorkshopLootbox", "PremiumLootbox", "PMLootbox", "ModuleSmallLootbox",
        "RecipeLootbox",
    ];

    private static readonly string[] Boxes = Enum.GetNames<LootboxesType>();

    [Inject] private IShop _shop = null!;
    [Inject] private IShopController _seller = null!;
    [Inject] private IOffersCollector _held = null!;
    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private ShopWindow _window = null!;
    [Inject] private ActivateShopWindowButton _button = null!;

    private int _wish;
    private (int Sitting, CityEventType City) _lastSkip;

    /// <summary>How the ids of a city's offers end.</summary>
    private string Place => Player.City == CityEventType.None ? "" : $"{Player.City}";

    /// <summary>One thing at a time: each shows its reward.</summary>
    public override void Act()
    {
        if (!_button.Object.ActiveSelf || !IsAtLeisure || !Hands.AreFree) return;
        if (TakeCrystals() || UseTimeSkip() || BuyTimeSkip() || !_window[ShopTabSwitcherType.Lootboxes].IsOpen) return;
        if (!OpenHeldBoxes() && !WatchForBox()) BuyBox();
    }

    private bool TakeCrystals() => _shop.Family<CrystalPackFamily>().IsFreePackReady && Take(CrystalPackFamily.FreePack, "free crystals");

    private bool UseTimeSkip() =>
        Player.PlayedInTier >= MinutesBeforeSkips * 60 && _income.ProductionIncome > 0
        && _shop.Data.Offers.FirstOrDefault(offer => IsSoldHere(offer) && _held.GetStackCount(offer.ItemID) > 0) is { } skip
        && Take(skip.ItemID, "time skip");

    /// <summary>A city's own skips are held under both names, but only theirs has a card.</summary>
    private bool IsSoldHere(ShopOfferData offer) =>
        offer.AmountType == PurchaseAmountType.Time && _seller.GetOfferPanel<TimeSkipOffer>(offer.ItemID) is not null;

    /// <summary>Who pays for crystals can afford one in every sitting.</summary>
    private bool BuyTimeSkip()
    {
        string id = $"SkipTime{Player.Sittings % 3 + 1}{Place}";
        bool isDue = Player.Manner.Style == Style.Paying && _lastSkip != (Player.Sittings, Player.City);
        if (!isDue || Player.PlayedInTier < MinutesBeforeSkips * 60 || Game.Purse.Crystals < _seller.GetHardPrice(id)) return false;

        _lastSkip = (Player.Sittings, Player.City);
        return Take(id, "time skip for crystals");
    }

    private bool OpenHeldBoxes()
    {
        if (Array.Find(Boxes, id => _held.GetStackCount(id) > 0 && _seller.GetLootboxOffer(id) is { IsShown: true }) is not { } box) return false;
        Hands.Act();
        _shop.Family<LootboxFamily>().OpenHeld(box, _held.GetStackCount(box));
        return true;
    }

    private bool WatchForBox()
    {
        var adverts = _shop.Family<DailyAdverts>();
        if (Player.City != CityEventType.None || !adverts.IsReady || !Hands.TryAdvert(AdvertBox, MinutesBetweenAdverts)) return false;
        Hands.Act();
        _window.Activate(ShopTabSwitcherType.Lootboxes);
        Game.Click($"{nameof(ShopWindow)}/{AdvertBox}/advert");
        Player.AwaitAdvert();
        Player.Diary.NoteFirst("box for an advert");
        return true;
    }

    /// <summary>A city's cards go with its event, so only who pays buys them.</summary>
    private void BuyBox()
    {
        if (Player.City != CityEventType.None && Player.Manner.Style != Style.Paying) return;

        string box = Wishes[_wish % Wishes.Length] + Place;
        if (_seller.GetLootboxOffer(box) is { IsShown: true })
        {
            int price = _seller.GetHardPrice(box);
            if (Game.Purse.Crystals < price + CrystalsKept || !Hands.TryShop()) return;

            Hands.Act();
            _shop.Family<LootboxFamily>().Buy(box, Game.Purse.Crystals >= 2 * Bundle * price ? Bundle : 1);
            Player.Diary.NoteFirst("box for crystals");
        }
        _wish++;
    }

    private bool Take(string offerId, string note)
    {
        Hands.Act();
        _seller.OnProductPurchase(offerId);
        Player.Diary.NoteFirst(note);
        return true;
    }
}
