namespace Velmora.Game;

/// <summary>Sells the club.</summary>
[Window, Pending]
public sealed class VipClubOfferWindow : PanelBase, ILayout
{
    private RealMoneyButton _buyButton = null!, _saleButton = null!;
    private TimerTag _timer = null!;

    public void Build(Area area)
    {
        var content = area.In(Theme.Vip).Dialog("vip.back.window").Content;
        content.Stage(Backdrop.Violet).Hero("offer/vip");
        var body = content.Body(edge: Gap.Wide);
        _timer = body.Centred().TimerTag("offer.timer");
        _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
        _saleButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy on sale");
    }

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetOfferId(string offerId) => _buyButton.SetOfferId(offerId);

    public void SetSaleOfferId(string offerId) => _saleButton.SetOfferId(offerId);

    public void SetSale(bool state)
    {
        _buyButton.Object.SetActive(!state);
        _saleButton.Object.SetActive(state);
        _timer.Object.SetActive(state);
    }

    public void SetTimeText(Phrase time) => _timer.Show(time);

    public void SetVipClubTicketsState(bool state) { }
}
