namespace Velmora.Game;

/// <summary>Sells dice with coins for a while after the player first came to the city; a switch makes it wait for the event's second day.</summary>
public sealed class EventSetCubesFamily : CityOfferFamily, IResetEventData
{
    private const int HoursOfDelay = 24, SecondsForTesters = 10;

    [Inject] private EventSetCubesOfferWindow _window = null!;

    private DbValue<GameTimestamp?> _startTime = null!, _timeLimit = null!;
    private DbValue<bool> _isPurchased = null!;
    private OfferBanner? _banner;

    private bool IsOpen => _banner is not null && EventTime is not null && !_isPurchased.Value && _timeLimit.Value?.IsAfter(GameTime.Now) == true;

    public override void AcquireDatabase(IDataBase db)
    {
        _startTime = new(db, "shop.eventSetCubesPurchaseStartTime", null, SaveType.CityIndependent);
        _timeLimit = new(db, "shop.eventSetCubesPurchaseTimeLimit", null, SaveType.CityIndependent);
        _isPurchased = new(db, "shop.eventSetCubesPurchased", false, SaveType.CityIndependent);
    }

    public override void Start()
    {
        var row = OffersOfCity(static offer => offer.AmountType == PurchaseAmountType.SetCubesEvent).FirstOrDefault();
        if (!Data.IsEventSetCubesInTest || row is null) return;
        var look = Looks.DiceSet(row.ItemID);
        _window.Show(look);
        _banner = AddBanner(look, _window.Activate);
        ShowLimit();
        Sell(PurchaseAmountType.SetCubesEvent, Buy, offer => offer == row && IsOpen);
        AtSessionStart(SessionSlot.EventCubes, AnnounceAtStart);
        AddCheats(new ButtonCheatItem("SetCubes Skip", EndSoon));
    }

    public override void EverySecond()
    {
        OpenIfDue();
        Refresh();
    }

    public override PanelBase? FindUnannounced() => IsOpen && !AnnouncedOffers.Contains(_window.OfferId) ? _window : null;

    public void ResetEventData(ICityEvent startedEvent)
    {
        _timeLimit.Reset();
        _startTime.Reset();
        _isPurchased.Reset();
        AnnounceAgain(startedEvent.Type, PurchaseAmountType.SetCubesEvent);
    }

    /// <summary>The player has joined the event.</summary>
    public void StartTimer()
    {
        if (EventTime is not var (start, _)) return;
        _startTime.Save(Data.IsEventSetCubesStartDelayed ? start.AddHours(HoursOfDelay) : GameTime.Now);
        OpenIfDue();
    }

    private void OpenIfDue()
    {
        if (_timeLimit.Value is not null || _startTime.Value is not { } start || start.IsAfter(GameTime.Now) || EventTime is not var (_, end)) return;
        _timeLimit.Save(EndWithin(Data.EventSetCubesDurationHours, end));
        ShowLimit();
    }

    private void ShowLimit()
    {
        _banner?.SetEndTime(_timeLimit.Value);
        _window.SetEndTime(_timeLimit.Value);
    }

    private void Refresh()
    {
        _banner?.SetVisible(IsOpen);
        if (!IsOpen) _window.CloseWithoutAdvert();
    }

    private void Buy(Purchase purchase)
    {
        _isPurchased.Save(true);
        new SetPayout(EventLabel, "development kit").Pay(purchase);
        Refresh();
    }

    private void EndSoon()
    {
        _startTime.Save(GameTime.Now);
        _timeLimit.Save(GameTime.Now.AddSeconds(SecondsForTesters));
        ShowLimit();
    }
}
