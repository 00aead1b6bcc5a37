using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The shop's coupons: their packs, how many the player has, and what a sale or the club adds.</summary>
public sealed class AdSkipTicketsBlock
{
    private const string Header = "ADScoupon.shop", SaleHeader = "FeverCoupons.shop";

    private readonly List<AdCouponOffer> _cards = [];
    private readonly TextLabel _amount, _vipDescription;
    private readonly Area _vipBlock, _saleBlock;
    private readonly TimerTag _restoreTime, _offerEndTime;
    private bool _isSale;

    internal AdSkipTicketsBlock(Area page)
    {
        Section = new ShopSection(page, Header, Tint.Violet);
        _saleBlock = Section.Root.Centred().Hidden();
        _offerEndTime = _saleBlock.TimerTag("ends.coupons.shop", Tint.Red);
        _amount = Section.AddCount("description.coupons.shop");
        _vipBlock = Section.Root.CardRow().Hidden();
        _vipBlock.Icon("offer/vip", 72);
        _vipDescription = _vipBlock.Description().Fill();
        _restoreTime = _vipBlock.TimerTag();
    }

    public ShopSection Section { get; }

    public AdCouponOffer Add(ShopOfferData offer)
    {
        var card = Section.Add<AdCouponOffer>(offer.ItemID);
        card.Show(offer);
        card.SetSale(_isSale);
        _cards.Add(card);
        return card;
    }

    public void SetTicketCount(int count) => _amount.Text = Money.AdTickets(count);

    /// <summary>What the club gives its members.</summary>
    public void SetVipDescription(Phrase text) => _vipDescription.Say(text);

    public void UpdateLayout(bool vipClubDescVisible, bool saleVisible)
    {
        _vipBlock.Object.SetActive(vipClubDescVisible);
        if (saleVisible == _isSale) return;
        _isSale = saleVisible;
        _saleBlock.Object.SetActive(_isSale);
        Section.Title.Say(_isSale ? SaleHeader : Header);
        foreach (var card in _cards) card.SetSale(_isSale);
    }

    /// <summary>Until the club's coupons are renewed.</summary>
    public void RefreshRestoreTime(long seconds) => _restoreTime.Show(seconds);

    public void RefreshOfferEndTime(long seconds) => _offerEndTime.Show(seconds);
}
