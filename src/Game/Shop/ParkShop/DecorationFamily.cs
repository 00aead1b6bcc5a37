namespace Velmora.Game;

/// <summary>Sells each of the park's fountains once, for its credits: in the shop and in their own window.</summary>
public sealed class DecorationFamily : OfferFamily
{
    [Inject] private IShopController _shop = null!;
    [Inject] private IParkDecoration _decorations = null!;
    [Inject] private ParkDecorationWindow _fountains = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    public override void Start()
    {
        foreach (var offer in OffersOfCity(static offer => offer.AmountType == PurchaseAmountType.Decoration))
        {
            AddCard<ParkDecorShopOffer>(Window.Decorations, offer.ItemID).Show(offer, Buy);
            _fountains.Sell(offer.ItemID, (int)offer.Price, Buy);
            Window.SetOnOpenCallBack(() => ShowSold(offer.ItemID));

            void Buy() => _shop.OnProductPurchase(offer.ItemID);
        }
        Sell(PurchaseAmountType.Decoration, Grant, offer => !_decorations.IsDecorationPurchased(offer.ItemID));
    }

    private void Grant(Purchase purchase)
    {
        _decorations.PurchaseDecoration(purchase.Id);
        ShowSold(purchase.Id);

        // Bought beside the fountain, it changes in sight.
        if (Window.Activated) _effects.EnableRewardEffect(1, purchase.Id);
        else AudioController.CallTrigger(AudioController.RewardTrigger);
    }

    private void ShowSold(string id) => _shop.GetOfferPanel<ParkDecorShopOffer>(id)!.SetSold(_decorations.IsDecorationPurchased(id));
}
