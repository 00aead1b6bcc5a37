namespace Velmora.Game;

/// <summary>The boxes and time skips that the player holds in this city. The saved count is the truth; cards only show it.</summary>
public sealed class HeldOffers : OfferFamily, IOffersCollector, IResetEventData
{
    private const string Park = "Park", Lootbox = "Lootbox", Key = "shop.stackedOffers";

    private readonly List<(string Key, StackableOffer Card)> _cards = [];
    private IDataBase _db = null!;
    private DbValue<StackedOffers> _stacked = null!;

    public override Cities SoldIn => Cities.All;

    private Dictionary<string, int> Counts => _stacked.Value.Offers ??= [];

    /// <summary>A box of the park's shop is the same box as the factory's.</summary>
    public static string KeyOf(string id) => id.Contains(Lootbox, StringComparison.Ordinal) ? id.Replace(Park, "", StringComparison.Ordinal) : id;

    public override void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _stacked = new DbValue<StackedOffers>(db, Key, new(), SaveType.CityDependent);
    }

    public override void Start()
    {
        Window.SetOnOpenCallBack(RefreshCards);
        string[] offers =
        [
            .. Enum.GetNames<LootboxesType>().Where(static name => name != "LegendaryLootbox"),
            "SkipTime1", "SkipTime2", "SkipTime3", "SkipTime1Park", "SkipTime2Park", "SkipTime3Park",
        ];
        string chosen = offers[0];
        AddCheats(
            new SelectorCheatItem("Offers", offers, offer => chosen = offer, chosen),
            new ButtonCheatItem("Stack offer", () => TryStackOffer(chosen, 1)),
            new ButtonCheatItem("Clear stacked offers", Clear));
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        var ofCity = startedEvent.Type == City ? _stacked : new DbValue<StackedOffers>(_db, Key, new(), startedEvent.Type);
        ofCity.Save(new());
    }

    public int GetStackCount(string offerID) => Counts.GetValueOrDefault(KeyHere(offerID));

    public bool TryStackOffer(string offerID, int amount, bool refreshShopWindowAfter = true, Action? onSuccess = null)
    {
        Counts[KeyHere(offerID)] = GetStackCount(offerID) + amount;
        _stacked.Save();
        if (refreshShopWindowAfter || Window.Activated) RefreshCards();
        onSuccess?.Invoke();
        return true;
    }

    public string KeyHere(string offerID)
    {
        string key = KeyOf(offerID);
        return InEventCity && Data.Offers.ContainsKey(key + CityName) ? key + CityName : key;
    }

    public bool SpendStackable(string id, int amount) => amount > 0 && GetStackCount(id) >= amount && TryStackOffer(id, -amount);

    /// <summary>The player can use something held whose key passes the test. Some boxes have to wait until their cards are shown.</summary>
    public bool Any(Func<string, bool> test) => Count(test) > 0;

    /// <summary>Of what the player can use.</summary>
    public int Count(Func<string, bool> test)
    {
        int count = 0;
        foreach (var (key, card) in _cards)
            if (card.IsShown && test(key)) count += Math.Max(0, Counts.GetValueOrDefault(key));
        return count;
    }

    /// <summary>The card shows how many of an offer the player holds from now on.</summary>
    public void ShowOn(StackableOffer card, string offerId)
    {
        _cards.Add((KeyOf(offerId), card));
        card.SetCollectedAmount(GetStackCount(offerId));
    }

    private void RefreshCards()
    {
        foreach (var (key, card) in _cards) card.SetCollectedAmount(Counts.GetValueOrDefault(key));
    }

    private void Clear()
    {
        foreach (string key in Counts.Keys) Counts[key] = 0;
        _stacked.Save();
    }
}
