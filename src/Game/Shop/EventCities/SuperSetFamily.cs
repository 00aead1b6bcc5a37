namespace Velmora.Game;

/// <summary>Sells the super sets and the stage sets, each once in an event and for as long as that lasts.</summary>
public sealed class SuperSetFamily : CityOfferFamily, IResetEventData
{
    private static readonly PurchaseAmountType[]
        SuperSets = [PurchaseAmountType.SuperSetMini, PurchaseAmountType.SuperSet],
        StageSets = [PurchaseAmountType.StageSet1, PurchaseAmountType.StageSet2, PurchaseAmountType.StageSet3];

    [Inject] private SuperSetOfferWindow _window = null!;

    private readonly OrderedDictionary<string, (CityOffer Look, OfferBanner Banner)> _sets = [];
    private DbValue<SuperSetOfferSnapshots> _saved = null!;

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "shop.superSetOffers", new(), SaveType.CityIndependent);

    public override void Start()
    {
        PurchaseAmountType[] kinds = [.. Data.IsSuperSetOffersInTest ? SuperSets : [], .. Data.IsStageSetOffersInTest ? StageSets : []];
        foreach (var offer in OffersOfCity(offer => kinds.Contains(offer.AmountType)))
        {
            var look = Looks.SuperSet(offer.ItemID);
            _sets.Add(look.Id, (look, AddBanner(look, () => Fill(look).Activate())));
        }
        foreach (var kind in kinds) Sell(kind, Buy, offer => _sets.ContainsKey(offer.ItemID) && !IsPurchased(offer.ItemID));
        AtSessionStart(SessionSlot.SuperSets, AnnounceAtStart);
    }

    public override void EverySecond()
    {
        foreach (var (id, set) in _sets) set.Banner.SetVisible(!IsPurchased(id));
    }

    /// <summary>Stage sets open by themselves only in the company of super sets.</summary>
    public override PanelBase? FindUnannounced()
    {
        if (!Data.IsSuperSetOffersInTest) return null;
        foreach (var (id, set) in _sets)
            if (!IsPurchased(id) && !AnnouncedOffers.Contains(id)) return Fill(set.Look);
        return null;
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        _saved.Save(new());
        AnnounceAgain(startedEvent.Type, [.. SuperSets, .. StageSets]);
    }

    /// <summary>"SuperSetMini.Space" is "super set mini".</summary>
    private static string ReportNameOf(string id) =>
        string.Concat(CityOfferLooks.KindOf(id)
            .Select(static letter => char.IsUpper(letter) ? $" {char.ToLowerInvariant(letter)}" : $"{letter}")).TrimStart();

    private bool IsPurchased(string id) => _saved.Value.Snapshots.TryGetValue(id, out var set) && set.IsPurchased;

    private SuperSetOfferWindow Fill(CityOffer look)
    {
        _window.Show(look);
        return _window;
    }

    private void Buy(Purchase purchase)
    {
        _saved.Value.Snapshots[purchase.Id] = new() { IsPurchased = true };
        _saved.Save();
        _sets[purchase.Id].Banner.SetVisible(false);
        new SetPayout(EventLabel, ReportNameOf(purchase.Id)) { ReportsMoneyAsOffer = true }.Pay(purchase);
        _window.CloseWithoutAdvert();
    }
}
