using Velmora.Game;

namespace Velmora.Driver;

/// <summary>A player who pays presses every price in real money that the shop shows: what is always there, once a week.</summary>
internal sealed class PayingHabit : PlayerHabit
{
    private const double DaysBetweenPurchases = 7;

    /// <summary>After which the player tries what was refused.</summary>
    private const double DaysBetweenTries = 1;

    /// <summary>These are sold outside the shop's window, and refused while they are not on offer.</summary>
    private static readonly PurchaseAmountType[] SoldElsewhere =
    [
        PurchaseAmountType.VipClub, PurchaseAmountType.MinigameOffer, PurchaseAmountType.BattlePassAction, PurchaseAmountType.BattlePassBigAction,
    ];

    [Inject] private IShop _shop = null!;
    [Inject] private IShopController _seller = null!;
    [Inject] private IRealOfferPurchase _purchases = null!;
    [Inject] private ActivateShopWindowButton _button = null!;

    private readonly Dictionary<string, double> _nextDay = [];

    public override void Act()
    {
        if (Player.Manner.Style != Style.Paying || !_button.Object.ActiveSelf) return;

        foreach (var offer in _shop.Data.Offers)
            if (offer.PriceType == PriceTypes.Real && Player.Days >= _nextDay.GetValueOrDefault(offer.ItemID) && IsOffered(offer))
                Press(offer.ItemID);
    }

    private bool IsOffered(ShopOfferData offer) =>
        (Player.City == CityEventType.None && SoldElsewhere.Contains(offer.AmountType))
        || _seller.GetOfferPanel<ShopOfferPanel>(offer.ItemID) is { IsShown: true };

    private void Press(string offerId)
    {
        if (!IsAtLeisure || !Hands.TryShop() || !Hands.TryAct()) return;

        _nextDay[offerId] = Player.Days + DaysBetweenTries;
        _purchases.OnRealPurchase += Note;
        _seller.OnProductPurchase(offerId);
        _purchases.OnRealPurchase -= Note;

        void Note()
        {
            _nextDay[offerId] = Player.Days + DaysBetweenPurchases;
            Player.Diary.NoteFirst($"paid for {offerId}");
        }
    }
}
