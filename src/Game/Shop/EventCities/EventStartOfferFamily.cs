namespace Velmora.Game;

/// <summary>Sells, once in an event, the city's own manager: more income, a longer paid absence, and dice every day.</summary>
public sealed class EventStartOfferFamily : CityOfferFamily, IResetEventData
{
    private const string Kind = "StartOfferEvents";

    [Inject] private IVipClub _club = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private IOfflineManagerOffer _offlineManager = null!;
    [Inject] private WelcomeDialogView _welcomeDialog = null!;
    [Inject] private EventStartOfferWindow _window = null!;
    [Inject] private ActivateEventStartOffer _button = null!;

    private DbValue<bool> _eventStartOfferBought = null!, _showEventStartOffer = null!;
    private DbValue<GameTimestamp?> _lastClaimDicesTime = null!;
    private OfferBanner _banner = null!;
    private string _offerId = "";

    public bool IsBought => InEventCity && _eventStartOfferBought.Value;

    public int ProductionMod => IsBought ? Perks.IncomeFactor : 1;

    public int OfflineMinutes => IsBought ? Perks.OfflineHours * (int)TimeSpan.MinutesPerHour : 0;

    /// <summary>Since the last dice of the day. A clock that is ahead brings no more than the event has.</summary>
    private int MidnightsPassed => IsBought && _lastClaimDicesTime.Value is { } last
        ? Math.Min((GameTime.Now.ToDateTime().AddTicks(-1).Date - last.ToPresentDateTime().Date).Days, DaysOfEvent) : 0;

    private StartOfferPerks Perks => StartOfferPerks.Of(Data.EventStartOfferData, _club.Purchased);

    public override void AcquireDatabase(IDataBase db)
    {
        _eventStartOfferBought = new(db, "shop.EventStartOfferBought", false, SaveType.CityIndependent);
        _showEventStartOffer = new(db, "shop.ShowEventStartOffer", false, SaveType.CityIndependent);
        _lastClaimDicesTime = new(db, "shop.LastExitTime", null, SaveType.CityIndependent);
    }

    public override void Start()
    {
        var kind = KindOfCity(Kind);
        _offerId = OffersOfCity(offer => offer.AmountType == kind).First().ItemID;
        _banner = AddBanner(Looks.StartOffer(_offerId, Perks), _window.Activate);
        _button.Init(City);
        _button.SetButtonCallback(_window.Activate);
        _welcomeDialog.SetBuyManagerCallBack(_window.Activate);
        _window.SetOnOpenCallBack(OnWindowOpened);
        _club.SetOnPurchasedStateChangedCallback(ShowPerks);
        Window.SetOnOpenCallBack(ShowPerks);
        ShowPerks();
        Sell(kind, Buy, _ => !IsBought);
        AtSessionStart(SessionSlot.EventDice, GiveDiceAtStart);
    }

    public override void EverySecond()
    {
        Refresh();
        if (MidnightsPassed > 0 && QuietMoment.HasCome(_tutorial, _welcome)) GiveDailyDice();
    }

    public override PanelBase? FindUnannounced() => InEventCity && !IsBought && _showEventStartOffer.Value ? _window : null;

    public void ResetEventData(ICityEvent startedEvent)
    {
        _eventStartOfferBought.Reset();
        _showEventStartOffer.Reset();
        _lastClaimDicesTime.Reset();
    }

    /// <summary>Its window opens by itself at the next chance.</summary>
    public void Trigger()
    {
        if (InEventCity) _showEventStartOffer.Save(true);
    }

    private void Refresh()
    {
        _banner.SetVisible(!IsBought);
        _button.SetVisible(!IsBought);
    }

    private void OnWindowOpened()
    {
        if (_showEventStartOffer.Value) _showEventStartOffer.Save(false);
        ShowPerks();
    }

    private void ShowPerks()
    {
        var offer = Looks.StartOffer(_offerId, Perks);
        _banner.Show(offer.Banner);
        _window.Show(offer, Perks);
        _welcomeDialog.ShowManager(offer.Hero, offer.Title);
        _button.Caption.Say(Phrase.Plain("×{0}", Perks.IncomeFactor));
        _button.Get<PartHint>()!.Text = Phrase.Of("about.citymanager.hud", Perks.IncomeFactor);
    }

    private void Buy(Purchase purchase)
    {
        _window.CloseWithoutAdvert();
        _eventStartOfferBought.Save(true);
        GiveDice(Perks.DiceADay, new("vip benefits", CityLabel, $"{purchase.Offer.AmountType}"));
        purchase.Content.AddRange($"Cubes{Perks.DiceADay}", $"OfflineTime{Perks.OfflineHours}", $"LocationMod{Perks.IncomeFactor}");
        _offlineManager.UpdateManagerBoughtUI();
        Refresh();
    }

    private void GiveDiceAtStart(bool onLaunch, Action onContinue)
    {
        GiveDailyDice();
        onContinue();
    }

    /// <summary>For every midnight that has passed since the last ones.</summary>
    private void GiveDailyDice()
    {
        if (MidnightsPassed > 0) GiveDice(MidnightsPassed * Perks.DiceADay, new("vip daily", CityLabel, "vip daily"));
    }

    private void GiveDice(int moves, PayoutSource source)
    {
        _lastClaimDicesTime.Save(GameTime.Now);
        var payout = Payout.From(source);
        payout.Add("Cubes", moves);
        payout.Show();
    }
}
