namespace Velmora.Game;

/// <summary>Offers three packs of crystals to a player who has too few for a price. It lies over the window with that price.</summary>
[Window]
public sealed partial class OfferBuyHardWindow : PanelBase
{
    public OfferBuyHardWindow() => ReplaceOthers = false;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    /// <inheritdoc cref="HardCurrencyShopOffer.Show"/>
    public void SetOffers(IEnumerable<ShopOfferData> offers, ShopOfferData smallest)
    {
        foreach (var offer in offers)
        {
            var card = _packs.Add<HardCurrencyShopOffer>().Named(offer.ItemID);
            card.Show(offer, smallest);
            card.BuyButton!.onClick.Add(CloseQuiet);
        }
    }

    public void SetToShopCallback(Action callback) => _toShopButton.Clicked.Add(() =>
    {
        CloseQuiet();
        callback();
    });

    public void Activate(int deficit, bool leadsToShop)
    {
        _header.Say("head.offer.hard", Money.Of("currency/hard", $"{deficit:N0}"));
        _toShopButton.Object.SetActive(leadsToShop);
        Activate();
    }
}
