namespace Velmora.Game;

/// <summary>Sells legendary cards for a while, at home, after the last goal of an event was reached.</summary>
public sealed class BigLegendaryOfferFamily : OfferFamily
{
    public const string OfferId = "LegendaryOfferBig";

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private EventBigLegendaryOfferWindow _window = null!;

    private DbValue<EventBigLegendaryOfferSnapshot> _saved = null!;
    private ActivateEventBigLegendaryOfferButton _button = null!;

    public bool IsOn => !InEventCity && Data.IsLegendaryOfferInTest && EndTime is { } end && GameTime.Now.SecondsUntil(end) >= 1;

    private GameTimestamp? EndTime => _saved.Value.EndTime;

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "shop.eventBigLegendaryOffer", new(), SaveType.CityIndependent);

    public override void Start()
    {
        _button = _hud.AddButton<ActivateEventBigLegendaryOfferButton>(HudPlace.Left, "rarity/legendary.card")
            .Hint("LegendaryOfferBig.desc", name: "LegendaryOfferBig.name");
        _button.SetButtonCallback(_window.Activate);
        _button.SetEndTime(EndTime);
        _window.SetOnOpenCallBack(FillWindow);
        Sell(PurchaseAmountType.LegendaryOfferBig, Buy, _ => IsOn);
        AtSessionStart(SessionSlot.BigLegendaryOffer, AnnounceAtStart);
    }

    public override void EverySecond()
    {
        if (EndTime is not null && Data.IsLegendaryOfferInTest && !IsOn) End();
        _button.SetVisible(IsOn);
    }

    public override PanelBase? FindUnannounced() => IsOn && !AnnouncedOffers.Contains(OfferId) ? _window : null;

    public void Enable()
    {
        AnnouncedOffers.Remove(OfferId);
        _saved.Save(new() { EndTime = GameTime.Now.AddHours(Data.EventLegendaryOfferBigDurationHours) });
        if (!InEventCity) _button.SetEndTime(EndTime);
    }

    private void FillWindow()
    {
        _window.Show(new CityOfferLooks(Data, _cityEvents.LastCompletedEventType, _managers.GetManagerByID).BigLegendaryOffer(OfferId));
        _window.SetEndTime(EndTime);
    }

    private void Buy(Purchase purchase)
    {
        new SetPayout(_cityEvents.LastCompletedEventType.LowerName(), "legendary offer").Pay(purchase);
        End();
    }

    private void End()
    {
        _saved.Save(new());
        _button.SetVisible(false);
        _window.CloseWithoutAdvert();
    }
}

/// <summary>Opens the big legendary offer from the HUD.</summary>
public sealed class ActivateEventBigLegendaryOfferButton : TimedOfferButton;
