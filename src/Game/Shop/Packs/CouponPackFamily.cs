using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sells the coupons that stand in for adverts.</summary>
public sealed class CouponPackFamily : OfferFamily
{
    /// <summary>A pack was doubled, and no report of a purchase has told of it yet.</summary>
    private static bool _vipTicketsBought;

    [Inject] private IAdSkipTickets _tickets = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private CurrencyPanelView _currencyPanel = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    static CouponPackFamily() => Host.AddReset(nameof(CouponPackFamily), static () => _vipTicketsBought = false);

    public override Cities SoldIn => Cities.All;

    /// <summary>What the reports call a purchase that would go by this name.</summary>
    public static string CheckVipTicketsBuy(string actionName)
    {
        if (!_vipTicketsBought) return actionName;
        _vipTicketsBought = false;
        return "vip tickets";
    }

    public override void Start()
    {
        foreach (var offer in Data.Offers.Where(static offer => offer.AmountType == PurchaseAmountType.AdSkipTicket))
            Shop.Register(offer.ItemID, Window.Coupons.Add(offer));
        _tickets.AddOnTicketsCountChanged(ShowCount);
        ShowCount();
        Sell(PurchaseAmountType.AdSkipTicket, Grant);
    }

    private void ShowCount()
    {
        Window.Coupons.SetTicketCount(_tickets.TicketCount);
        _currencyPanel.SetTicketsValue($"{_tickets.TicketCount}");
    }

    private void Grant(Purchase purchase)
    {
        int count = purchase.Offer.Amount;
        if (Shop.Family<CouponOfferFamily>().TryUseUp())
        {
            _vipTicketsBought = true;
            count *= AdCouponOffer.SaleFactor;
        }
        _analytics.OnCouponGet("cash", _vipTicketsBought ? "vip-ticket" : "shop inapp", count);
        _tickets.AddTickets(count);
        _effects.EnableRewardEffect(count, TaskRewardType.AdSkipTicket);
        purchase.Content.Add($"{purchase.Offer.AmountType}{count}");
    }
}
