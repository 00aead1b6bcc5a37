namespace Velmora.Game;

/// <summary>Sells dice in the city of an event; there they take the place of the boxes for adverts.</summary>
public sealed class DicePackFamily : OfferFamily
{
    [Inject] private IShopController _shop = null!;
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    public override Cities SoldIn => Cities.Events;

    private DailyAdverts Adverts => Shop.Family<DailyAdverts>();

    public override void Start()
    {
        foreach (var offer in OffersOfCity(static offer => offer.AmountType == PurchaseAmountType.Cubes))
        {
            var card = AddCard<DiceGameMovePackOffer>(Window.DicePacks, offer.ItemID);
            card.Show(offer, () => _shop.OnProductPurchase(offer.ItemID));
            if (offer.PriceType == PriceTypes.Advert) Adverts.ShowWith(card.Show);
        }
        _diceGame.AddGameMovesCounterText(Window.DiceGameMovesCounter, withSprite: true);
        Sell(PurchaseAmountType.Cubes, Grant, offer => offer.PriceType != PriceTypes.Advert || Adverts.IsReady);
    }

    private void Grant(Purchase purchase)
    {
        var offer = purchase.Offer;
        _diceGame.CollectGameMoves(offer.Amount);
        if (offer.PriceType == PriceTypes.Advert)
        {
            string label = Adverts.IsFirstClaimed ? "advertisement" : "free";
            _analytics.OnDiceGameMoveCollect("shop inapp", label, label, offer.Amount);
            Adverts.Count(offer.Price);
        }
        else
        {
            _analytics.OnDiceGameMoveCollect("shop inapp", "simple", offer.ItemID, offer.Amount);
        }
        _effects.EnableRewardEffect(offer.Amount, TaskRewardType.DiceGameMove);
        purchase.Content.Add($"Cubes{offer.Amount}");
    }
}
