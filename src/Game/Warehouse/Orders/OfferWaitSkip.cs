namespace Velmora.Game;

/// <summary>Ends the wait for new offers, for crystals or for an advert.</summary>
internal sealed class OfferWaitSkip(ManualOrders sales, OfferCooldown cooldown, WarehouseDataContainer data, WarehouseSaves saves)
{
    /// <summary>Seconds; a shorter wait is not worth an advert.</summary>
    private const int WorthAnAdvert = 30;

    [Inject] private IHardCurrency _crystals = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IAdSkipTickets _tickets = null!;

    /// <summary>For each price, the share of the wait that must be left for it to hold.</summary>
    private readonly Dictionary<int, float> _skipTable = data.OrderDelaySkipData
        .GroupBy(static row => row.Price)
        .ToDictionary(static rows => rows.Key, static rows => rows.Last().MinPercentage / 100);

    private readonly int _maxHardPrice = data.OrderDelaySkipData.Select(static row => row.Price).DefaultIfEmpty().Max();
    private int? _adCounterBeforePause;

    public int SecondsLeft => (int)sales.Wait.SecondsLeft;

    /// <summary>Falls as the wait runs down, to nothing at the very end.</summary>
    public int Price
    {
        get
        {
            float share = (float)SecondsLeft / Math.Max(cooldown.Seconds, 1);
            int price = _maxHardPrice;
            while (_skipTable.TryGetValue(price, out float least) && share < least) price--;
            return price;
        }
    }

    /// <summary>Who need not watch it is always offered the advert.</summary>
    public bool OffersAdvert => SecondsLeft > WorthAnAdvert || _vipClub.Purchased || _tickets.TicketCount > 0;

    public GameTimestamp? AdvertLockedUntil => saves.SkipTimeoutEnd.Value;

    public void SkipForCrystals()
    {
        if (!sales.IsWaiting) return;
        if (Price < 1 || _crystals.HardCurrencyPurchase("warehouse", "speedup", "order", Price)) sales.Wait.Clear();
    }

    /// <summary>Where the club limits adverts, each one locks the next for longer.</summary>
    public void SkipForAdvert()
    {
        var timers = data.OrdersBasicGameData[0].OrderTimersData;
        int watched = saves.AdCounter.Value;
        if (_vipClub.AdRestrictionsState) saves.SkipTimeoutEnd.Save(GameTime.Now.AddSeconds(timers.BaseCd + timers.ExtraCd * watched));
        saves.AdCounter.Save(Math.Min(watched + 1, timers.MaxCounter));
        sales.Wait.Clear();
    }

    /// <summary>The count of adverts starts again unless the player comes back to the same run of the game.</summary>
    public void Leave()
    {
        _adCounterBeforePause ??= saves.AdCounter.Value;
        saves.AdCounter.Save(0);
    }

    public void ComeBack()
    {
        if (_adCounterBeforePause is { } watched) saves.AdCounter.Save(watched);
        _adCounterBeforePause = null;
    }
}
