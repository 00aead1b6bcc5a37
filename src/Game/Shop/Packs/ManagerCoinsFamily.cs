namespace Velmora.Game;

/// <summary>Sells the coins of this city's managers.</summary>
public sealed class ManagerCoinsFamily : OfferFamily
{
    [Inject] private IShopController _shop = null!;
    [Inject] private IManagerPointCurrency _coins = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    public override Cities SoldIn => Cities.All;

    public override void Start()
    {
        var kind = Enum.Parse<PurchaseAmountType>(nameof(PurchaseAmountType.CoinsManager) + CityName);
        foreach (var offer in OffersOfCity(offer => offer.AmountType == kind))
            AddCard<ManagerCoinsOffer>(Window.ManagerCoins, offer.ItemID).Show(offer, () => _shop.OnProductPurchase(offer.ItemID));
        Sell(kind, Grant);
    }

    private void Grant(Purchase purchase)
    {
        var (kind, amount) = (purchase.Offer.AmountType, purchase.Offer.Amount);
        if (InEventCity) _coins.AddManagerPointCurrency(City.LowerName(), "exchange", $"{kind}", amount, "hard", sendStats: true);
        else _coins.AddManagerPointCurrency("shop inapp", "simple", "simple", amount, "cash", sendStats: true);
        _effects.EnableRewardEffect(amount, "managercoins" + CityName);
        purchase.Content.Add($"{kind}{amount}");
    }
}
