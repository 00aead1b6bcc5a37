namespace Velmora.Game;

/// <summary>Sells the sets that come with the buildings of a city. The event knows which of them are open.</summary>
public sealed class BuildingSetFamily : CityOfferFamily
{
    [Inject] private IBuildingSets _sets = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    private readonly Dictionary<string, (int Slot, OfferBanner Banner)> _banners = [];

    public override void Start()
    {
        foreach (var (slot, offer) in _sets.Offers) _banners.Add(offer.Id, (slot, AddBanner(offer, () => _sets.Fill(slot).Activate())));
        Sell(PurchaseAmountType.SetEvent, Buy, offer => _banners.TryGetValue(offer.ItemID, out var set) && _sets.IsOnSale(set.Slot));
    }

    public override void EverySecond()
    {
        foreach (var (slot, banner) in _banners.Values) banner.SetVisible(_sets.IsOnSale(slot));
    }

    /// <summary>One whose building has just been finished.</summary>
    public override PanelBase? FindUnannounced()
    {
        foreach (var (id, (slot, _)) in _banners)
            if (AnnouncedOffers.IsOwed(id) && _sets.IsOnSale(slot)) return _sets.Fill(slot);
        return null;
    }

    public void Enable(string offerId) => _banners[offerId].Banner.SetVisible(true);

    private void Buy(Purchase purchase)
    {
        var (slot, banner) = _banners[purchase.Id];
        _sets.Take(slot);
        banner.SetVisible(false);
        new SetPayout(CityLabel, "manager set") { OpensBoxes = true }.Pay(purchase);

        // The checkout tells only of the contents of an order, and a set tells of its own without one.
        if (purchase.OrderId is null) _analytics.OnPurchaseGet("", "", purchase.Content);
    }
}
