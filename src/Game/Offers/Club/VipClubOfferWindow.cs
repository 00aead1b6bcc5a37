namespace Velmora.Game;

/// <summary>Shows what the club gives, and sells it at the usual price or at that of the sale.</summary>
[Window]
public sealed partial class VipClubOfferWindow : OfferWindow
{
    private bool _sells = true;

    public bool SaleState { get; private set; }

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        base.Initialize();
        SetVipClubTicketsState(false);
        ShowPrices();
    }

    public void SetOfferId(string offerId) => _buyButton.SetOfferId(offerId);

    public void SetSaleOfferId(string offerId) => _saleButton.SetOfferId(offerId);

    public void SetSale(bool state)
    {
        SaleState = state;
        ShowPrices();
    }

    public void SetTimeText(Phrase time) => _timer.Show(time);

    /// <summary>The club of coupons leaves adverts and the pay of orders as they are.</summary>
    public void SetVipClubTicketsState(bool state)
    {
        _noAdverts.Card.Object.SetActive(!state);
        _coupons.Card.Object.SetActive(state);
        _orders.Mark.Object.SetActive(!state);
        _orders.Text.Say(state ? "vip.order.tickets" : "vip.order");
    }

    public void ShowPerks(BasicGameData.VipClubOffer club)
    {
        _coupons.Mark.Text = $"×{club.VipAdTicketsDailyLimit}";
        _coupons.Text.Say("vip.club.coupons", club.VipAdTicketsDailyLimit);
        _absence.Mark.Text = $"×{club.OfflineIncomeModifier:0.##}";
        _orders.Mark.Text = $"×{club.OrderRewardModifier:0.##}";
    }

    /// <param name="state">False for a window that only tells something.</param>
    public void SetDescLocaleAndBuyButtonState(string key, bool state)
    {
        _promise.Say(key);
        _sells = state;
        ShowPrices();
    }

    private void ShowPrices()
    {
        bool isOnSale = _sells && SaleState;
        _buyButton.Object.SetActive(_sells && !SaleState);
        _sale.Object.SetActive(isOnSale);
        _deal.Object.SetActive(isOnSale);
        _usualPrice.Text = _buyButton.PriceText;
    }
}
