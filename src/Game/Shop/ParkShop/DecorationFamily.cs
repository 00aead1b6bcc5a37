namespace Velmora.Game;

/// <summary>Sells each of the park's decorations once, for its credits.</summary>
public sealed class DecorationFamily : OfferFamily
{
    [Inject] private IShopController _shop = null!;
    [Inject] private IParkDecoration _decorations = null!;
    [Inject] private ParkDecorationWindow _fountains = null!;

    public override void Start()
    {
        foreach (var offer in OffersOfCity(static offer => offer.AmountType == PurchaseAmountType.Decoration))
        {
            var card = AddCard<ParkDecorShopOffer>(Window.Decorations, offer.ItemID);
            card.Show(offer, () => _shop.OnProductPurchase(offer.ItemID));
            _fountains.Sell(offer.ItemID, (int)offer.Price, () => Window.SmoothScrollTo(card.Rect, _decorations.EnableDecorationsWindow));
            Window.SetOnOpenCallBack(() => ShowSold(offer.ItemID));
        }
        Sell(PurchaseAmountType.Decoration, Grant, offer => !_decorations.IsDecorationPurchased(offer.ItemID));
    }

    private void Grant(Purchase purchase)
    {
        _decorations.PurchaseDecoration(purchase.Id);
        ShowSold(purchase.Id);
    }

    private void ShowSold(string id) => _shop.GetOfferPanel<ParkDecorShopOffer>(id)!.SetSold(_decorations.IsDecorationPurchased(id));
}
