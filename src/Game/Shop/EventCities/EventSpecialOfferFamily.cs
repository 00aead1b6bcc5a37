namespace Velmora.Game;

/// <summary>Sells a pouch of coins and dice a few times in an event. Its time begins to run when the first tank has grown.</summary>
public sealed class EventSpecialOfferFamily : CityOfferFamily, IResetEventData
{
    private const int SecondsForTesters = 10, HoursForTesters = 23;

    [Inject] private IAddCheatTab _cheats = null!;

    private DbValue<bool> _isClaimedOrBlocked = null!;
    private DbValue<GameTimestamp?> _purchaseTimer = null!;
    private DbValue<int> _claimCount = null!;
    private OfferBanner _banner = null!;

    private string OfferId => "SpecialOffer" + CityName;

    private bool IsTimeUp => _purchaseTimer.Value is { } end && !end.IsAfter(GameTime.Now);

    public override void AcquireDatabase(IDataBase db)
    {
        _isClaimedOrBlocked = new(db, "shop.specialEventOfferClaimedOrBlocked", false, SaveType.CityIndependent);
        _purchaseTimer = new(db, "shop.specialEventOfferTimer", null, SaveType.CityIndependent);
        _claimCount = new(db, "shiop.specialEvenOfferClaimCounter", 0, SaveType.CityIndependent);
    }

    public override void Start()
    {
        _banner = AddBanner(Looks.SpecialOffer(OfferId, _claimCount.Value));
        Window.SetOnOpenCallBack(() => _banner.SetEndTime(_purchaseTimer.Value));
        Sell(KindOfCity("SpecialOffer"), Buy, _ => !_isClaimedOrBlocked.Value && !IsTimeUp);
        _cheats.RegisterTab(
            new CheatTab("Events", new ButtonCheatItem("Set special offer 23h", () => _purchaseTimer.Save(GameTime.Now.AddHours(HoursForTesters)))));
    }

    public override void EverySecond()
    {
        if (!_isClaimedOrBlocked.Value && IsTimeUp) _isClaimedOrBlocked.Save(true);
        _banner.SetVisible(!_isClaimedOrBlocked.Value);
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        _isClaimedOrBlocked.Reset();
        _claimCount.Reset();
        _purchaseTimer.Reset();
    }

    public void StartTimer()
    {
        if (InEventCity) _purchaseTimer.Save(GameTime.Now.AddHours(Data.EventSpecialOffer.OfferDuration));
    }

    public void EndSoon() => _purchaseTimer.Save(GameTime.Now.AddSeconds(SecondsForTesters));

    private void Buy(Purchase purchase)
    {
        bool isOld = Data.IsEventSpecialOfferOldInTest;
        if (!isOld) _claimCount.Save(_claimCount.Value + 1);
        if (isOld || _claimCount.Value >= purchase.Offer.Amount) _isClaimedOrBlocked.Save(true);
        new SetPayout(CityLabel, "special offer").Pay(purchase);
        _banner.Show(Looks.SpecialOffer(OfferId, _claimCount.Value).Banner);
        _banner.SetVisible(!_isClaimedOrBlocked.Value);
    }
}
