using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The one way in which an offer changes hands: it is refused, or paid, granted and reported.</summary>
public sealed class Checkout
{
    /// <summary>The currency of the catalogue's prices in real money.</summary>
    private const string Currency = "USD";

    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IParkSoftCurrency _parkCurrency = null!;
    [Inject] private IOffersCollector _held = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IPayer _payer = null!;

    private readonly Dictionary<PurchaseAmountType, (Action<Purchase> Grant, Func<ShopOfferData, bool>? IsOnSale)> _grants = [];

    /// <summary>Raised after an offer for real money was granted.</summary>
    public Listeners RealPurchase { get; } = new();

    /// <summary>Every kind has one grant.</summary>
    public void Add(PurchaseAmountType kind, Action<Purchase> grant, Func<ShopOfferData, bool>? isOnSale) => _grants.Add(kind, (grant, isOnSale));

    /// <summary>What no family would grant is refused before it costs anything.</summary>
    public void Take(ShopOfferData offer, string? orderName, string? orderId, bool restore)
    {
        if (!_grants.TryGetValue(offer.AmountType, out var kind) || kind.IsOnSale?.Invoke(offer) == false) return;
        bool isHeld = _held.SpendStackable(offer.ItemID, 1);
        if (!isHeld && !Pay(offer)) return;
        var purchase = new Purchase(offer, Paid: !isHeld, orderName, orderId, restore);
        kind.Grant(purchase);
        AutoSaver.SaveSoon();
        if (offer.PriceType == PriceTypes.Real) Report(purchase);
    }

    private bool Pay(ShopOfferData offer) => offer.PriceType switch
    {
        PriceTypes.Hard => (int)offer.Price < 1 || PayCrystals(offer),
        PriceTypes.Park => _parkCurrency.ParkSoftCurrencyPurchase("shop park", ParkActionName(offer.AmountType), offer.ItemID, offer.Price),
        _ => true,
    };

    private bool PayCrystals(ShopOfferData offer)
    {
        var (group, name) = offer.AmountType switch
        {
            PurchaseAmountType.Time => ("shop warp", "shop warp"),
            PurchaseAmountType.Lootbox => ("shop lootbox", "shop lootbox"),
            PurchaseAmountType.ParkTime => ("park shop", "shop warp"),
            PurchaseAmountType.CoinsManagerSpace or PurchaseAmountType.CoinsManagerSky or PurchaseAmountType.CoinsManagerAsia
                or PurchaseAmountType.CoinsManagerWater => (_cityEvents.CurrentCityEvent.LowerName(), "exchange"),
            _ => ("", ""),
        };
        return _hardCurrency.HardCurrencyPurchase(group, name, offer.ItemID, (int)offer.Price);
    }

    private static string ParkActionName(PurchaseAmountType kind) => kind switch
    {
        PurchaseAmountType.Lootbox => "shop lootbox",
        PurchaseAmountType.Decoration => "shop decour",
        _ => "",
    };

    private void Report(Purchase purchase)
    {
        if (purchase is { Content.Count: > 0, OrderName.Length: > 0, OrderId.Length: > 0 })
            _analytics.OnPurchaseGet(purchase.OrderName, purchase.OrderId, purchase.Content);
        ReportRevenue(purchase);
        if (!_payer.IsPayer)
        {
            _analytics.OnFirstPurchase();
            _payer.IsPayer = true;
        }
        RealPurchase.Raise();
    }

    /// <summary>Nothing is charged, so there is no order: the price counts as it is shown, under the offer's own name.</summary>
    private void ReportRevenue(Purchase purchase) => _analytics.OnPurchase(
        purchase.Offer, purchase.OrderName ?? purchase.Id, purchase.Offer.Price, Currency, new PurchaseInfo(purchase.OrderId ?? ""),
        weekOfferVariation: purchase.Step, cascadeOfferNum: purchase.Step);
}
