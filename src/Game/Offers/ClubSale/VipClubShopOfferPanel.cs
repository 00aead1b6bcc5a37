namespace Velmora.Game;

/// <summary>The club's banner in the shop: what it gives, its sale, or what a member has.</summary>
public sealed class VipClubShopOfferPanel : ShopOfferPanel, ILayout
{
    private OfferBanner _banner = null!;

    public void Build(Area area) => _banner = area.AsColumn().FitHeight().Add<OfferBanner>();

    public void SetBgButtonCallback(Action action) => _banner.SetBgButtonCallback(action);

    /// <param name="ticketsADay">0 for a club that does away with adverts instead.</param>
    /// <param name="saleEnd">Null while there is no sale.</param>
    public void Show(bool isMember, int ticketsADay, GameTimestamp? saleEnd)
    {
        string description = (isMember, ticketsADay > 0) switch
        {
            (true, true) => "vip.desc.coupons",
            (true, false) => "vip.desc.yes",
            (false, true) => "vip.card.coupons",
            (false, false) => "vip.card.noads",
        };
        _banner.Show(new BannerLook("vip.back.window", "offer/vip")
        {
            Props = (ticketsADay > 0 ? "ticket/advert" : "currency/soft", "manager/hard.manager"),
            Description = Phrase.Of(description, ticketsADay),
            Deal = saleEnd is null ? default(Phrase) : "vip.sale.half",
        });
        _banner.SetEndTime(saleEnd);
        _banner.SetOfferId(saleEnd is null ? VipClubOfferFamily.OfferId : VipClubOfferFamily.SaleOfferId);
        _banner.BuyButton.Object.SetActive(!isMember);
        _banner.OpensMore = !isMember;
    }
}
