/*
 * Runs the offer through a saved mark and a saved end time, so that it survives a restart. Offer
 * leaves the mark, and Check, called every second, turns it into a running offer at a quiet moment
 * and later clears the end time. The button and the window both read that state. Saved must be set
 * before Init, which already reads it, and Init must come before Check, which needs the button.
 */
namespace Velmora.Game;

/// <summary>After an event, sells one legendary card for crystals: the fewer goals the player missed, the cheaper.</summary>
internal sealed class LegendaryOffer
{
    private const string OfferId = "LegendaryCardOffer", Label = "final reward";

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IShop _shop = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private IShopController _prices = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private EventLegendaryOfferPanel _panel = null!;

    /// <summary>Null in the city of an event.</summary>
    private EventGameDataCommon.LegendaryCardOffer? _settings;
    private ActivateLegendaryEventOfferButton? _button;
    private bool _isShown;

    public DbValue<EventSnapshots> Saved { private get; set; } = null!;

    private EventSnapshots State => Saved.Value;

    /// <summary>
    /// A running event ends the offer for good, even with time left, because Check then clears the
    /// end time.
    /// </summary>
    private bool IsLive => State.LegendaryOfferEndTime is { } end && GameTime.Now.SecondsUntil(end) > 0 && _cityEvents.GetRunningEvent is null;

    /// <summary>
    /// The factor is at least 1, so a delta of 0 costs the base price. With a base of 100, a delta
    /// of 3 costs 300.
    /// </summary>
    private int Price => _prices.GetHardPrice(OfferId) * Math.Max(1, State.LegendaryOfferIndexDelta);

    public void Init(EventGameDataCommon.LegendaryCardOffer settings)
    {
        _settings = settings;
        _button = _hud.AddButton<ActivateLegendaryEventOfferButton>(HudPlace.Right, "offer/legendary")
            .Hint("LegendaryCardOffer.desc", name: "LegendaryCardOffer.name");
        _button.SetButtonCallback(Open);
        _panel.Init(TryPurchaseLegendary);
        RefreshButton();
    }

    /// <summary>A window that is open stays as the last chance, and so does a button that a tester has asked for.</summary>
    public void Check()
    {
        if (State.IsLegendaryOfferDue && QuietMoment.IsScreenFree(_tutorial, _welcome) && QuietMoment.HasCome(Arrival.News)) Begin();
        if (!IsLive && State.LegendaryOfferEndTime is not null)
        {
            State.LegendaryOfferEndTime = null;
            Saved.Save();
        }
        // The button is touched only when the offer starts or ends, not every second.
        if (IsLive != _isShown) RefreshButton();
    }

    public void Offer(int maxRewardIndex, int rewardIndexDelta)
    {
        // Both bounds are inclusive: with an interval of 3 to 5, an index of 5 gets the offer and
        // 6 does not.
        if (_settings is null || maxRewardIndex < _settings.StartLevelInterval || maxRewardIndex > _settings.EndLevelInterval) return;
        State.LegendaryOfferIndexDelta = rewardIndexDelta;
        State.IsLegendaryOfferDue = true;
        Saved.Save();
    }

    /// <summary>
    /// The hours count from this moment, not from the claim. The mark is cleared and saved before
    /// the window opens, so a restart does not begin the offer again.
    /// </summary>
    private void Begin()
    {
        State.IsLegendaryOfferDue = false;
        State.LegendaryOfferEndTime = GameTime.Now.AddHours(_settings!.OfferDuration);
        Saved.Save();
        RefreshButton();
        Open();
    }

    private void RefreshButton()
    {
        _isShown = IsLive;
        _button!.SetEndTime(State.LegendaryOfferEndTime);
        _button.SetVisible(_isShown);
    }

    private void Open()
    {
        _panel.Show(new CityOfferLooks(_shop.Data, _cityEvents.LastCompletedEventType, _managers.GetManagerByID).LegendaryCardOffer(OfferId));
        // The panel keeps this number and hands it to the purchase, so the player pays what was
        // shown even if Price changes meanwhile.
        _panel.SetPrice(Price);
        _panel.SetEndTime(IsLive ? State.LegendaryOfferEndTime : GameTime.Now);
        _panel.Activate();
    }

    /// <summary>Nothing is paid without a manager to get the card, and nothing is given without the payment.</summary>
    private void TryPurchaseLegendary(int price)
    {
        string[] managers = Array.ConvertAll(_vipManagers.GetAllAvailableVipManagers, static manager => manager.ID);
        // The order matters: with no managers the test stops before the currency is charged.
        if (managers.Length == 0 || !_hardCurrency.HardCurrencyPurchase("event", Label, Label, price)) return;
        AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
        var payout = Payout.From(new("event", Label, Label, "hard"));
        payout.AddDrawnCards(managers, 1);
        payout.Show();
        // Without an end time IsLive is false, so the refresh below hides the button.
        State.LegendaryOfferEndTime = null;
        State.PurchaseedLegendaryOffer = true;
        State.LegendaryOfferIndexDelta = 0;
        Saved.Save();
        _panel.CloseWithoutAdvert();
        RefreshButton();
    }
}

/// <summary>Opens the offer of a legendary card from the HUD.</summary>
public sealed class ActivateLegendaryEventOfferButton : TimedOfferButton;
