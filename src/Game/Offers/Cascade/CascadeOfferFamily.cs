using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Ladders of free and paid steps. The first runs once, and its end anchors a calendar on which the others take turns; each begins with an
/// order that the player completes. All share one window, button and banner.
/// </summary>
public sealed class CascadeOfferFamily : OfferFamily
{
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IAddCheatTab _cheatTabs = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private CascadeOfferWindow _window = null!;

    private readonly StepPayer _payer = EntryPoint.DirectInject<StepPayer>();
    private readonly OrderedDictionary<string, CascadeOffer> _offers = [];
    private IDataBase _db = null!;
    private CascadeCheats _cheats = null!;
    private CascadeOfferActivateButton _button = null!;
    private OfferBanner _banner = null!;

    /// <summary>Those that are switched on, by their ids.</summary>
    public IReadOnlyDictionary<string, CascadeOffer> Offers => _offers;

    /// <summary>Empty until the first cascade has begun.</summary>
    public IReadOnlyList<CascadeOffersDates> Calendar { get; private set; } = [];

    public CascadeOffer? Running { get; private set; }

    /// <summary>The step that the player can take now.</summary>
    public CascadeOfferRewardsData? OpenStep => Running?.NextStep is { } step && Running.TierOf(step) <= _prestige.CurrentTier ? step : null;

    /// <summary>Null while it is switched off.</summary>
    public CascadeOffer? First => _offers.GetValueOrDefault(Data.CascadeOffers[0].OfferId);

    public override void AcquireDatabase(IDataBase db) => _db = db;

    public override void Start()
    {
        PrepareViews();
        foreach (var row in Data.CascadeOffers.Where(row => Data.CascadeOffersActiveInTest.GetValueOrDefault(row.OfferId)))
        {
            var offer = _offers[row.OfferId] = new CascadeOffer(_db, row, _analytics);
            offer.TryDeactivate();
            offer.Changed += Refresh;
            Sell(Enum.Parse<PurchaseAmountType>(row.OfferId), Grant, IsOnSale);
        }
        _cheats = new CascadeCheats(this, _db, Data.CascadeOffers.Keys);
        Refresh();
        CalculateCalendar();
        CancelIfNotOnCalendar();
        _warehouse.OnOrderComplete += OnOrderCompleted;
        AtSessionStart(SessionSlot.CascadeOffer, AnnounceAtStart);
        if (_offers.Count > 0) _cheatTabs.RegisterTab(_cheats.Tab());
    }

    public override void EverySecond()
    {
        _cheats.WriteLabels();
        if (GameTime.TimeSynced) Running?.TryDeactivate();
    }

    public override PanelBase? FindUnannounced() =>
        Running is { } offer && _location.CurrentLocation == GameLocation.Factory && !AnnouncedOffers.Contains(offer.ID) ? _window : null;

    public void CalculateCalendar()
    {
        var settings = Data.CascadeOffersBasicGameDatas;
        Calendar = First is { Snapshot.EndTime: { } end } first
            ? CascadeCalendar.From(end.ToPresentDateTime().AddHours(settings[first.ID].OfferTimeout), Clock.DeviceTime.Year, settings)
            : [];
    }

    private void PrepareViews()
    {
        _banner = Window.AddBanner<OfferBanner>().Named("cascade");
        _banner.SetBgButtonCallback(_window.Activate);
        _button = _hud.AddButton<CascadeOfferActivateButton>(HudPlace.Offers, "offer/starter").Hint("cascade.desc");
        _button.SetButtonCallback(_window.Activate);
        _window.StepTaken.Add(Take);
        _window.SetOnOpenCallBack(Announce);
    }

    private void Announce()
    {
        if (Running is { } offer) AnnouncedOffers.Add(offer.ID);
    }

    private void Refresh()
    {
        Running = _offers.Values.FirstOrDefault(static offer => offer.Snapshot.IsActivated);
        _button.SetVisible(Running is not null);
        _banner.SetVisible(Running is not null);
        _window.ForbidOpen(Running is null);
        if (Running is not { } offer)
        {
            _window.CloseWithoutAdvert();
            return;
        }
        var skin = CascadeSkin.Of(offer.ID);
        var prizes = new OfferPrizes(Data, _managers.GetManagerByID);
        int MissingTier(CascadeOfferRewardsData step) => offer.TierOf(step) > _prestige.CurrentTier ? offer.TierOf(step) : 0;
        var left = offer.Steps.Where(step => step.Number > offer.Snapshot.ProgressNumber);
        _window.Show(skin, [.. left.Select(step => OfferStep.Of(step, offer.ID, prizes) with { MissingTier = MissingTier(step) })]);
        _window.SetEndTime(offer.End);
        _banner.Show(skin.Banner);
        _banner.SetEndTime(offer.End);
        _button.SetIcon(skin.Hero);
        _button.SetEndTime(offer.End);
    }

    /// <summary>New times in the sheets move the calendar.</summary>
    private void CancelIfNotOnCalendar()
    {
        if (Calendar.Count == 0 || _cheats.IsCheating || Running is not { } offer || offer == First) return;
        if (Calendar.Contains(new(offer.Snapshot.StartDate, offer.ID))) return;
        Journal.Error($"CASCADE OFFER WITH ID {offer.ID} AND START DATE {offer.Snapshot.StartDate} "
            + "NOW CANCELLING BECAUSE THERE ARE NO SUCH DATE IN THE CASCADE OFFERS DATE LIST");
        offer.Reset();
    }

    private void OnOrderCompleted()
    {
        if (_cheats.IsCheating) Journal.Error("Cascade offers check aborted. Reset cheat if you want to enable them");
        else if (First is { Snapshot: { IsActivated: false, IsPurchasedOrExpired: false } } first && HasTierFor(first.ID))
        {
            Begin(first, GameTime.Now.ToDateTime());
            CalculateCalendar();
        }
        else if (Calendar.FirstOrDefault(IsDue) is { } turn)
        {
            Running?.TryDeactivate();
            Begin(_offers[turn.ID], turn.DateTime);
        }
    }

    private bool HasTierFor(string id) => _prestige.CurrentTier >= Data.CascadeOffersBasicGameDatas[id].PrestigeRequired;

    private DateTime EndOf(string id, DateTime start) => start.AddHours(Data.CascadeOffersBasicGameDatas[id].OfferDuration);

    private bool IsDue(CascadeOffersDates turn)
    {
        var now = GameTime.Now.ToDateTime();
        if (now <= turn.DateTime || now >= EndOf(turn.ID, turn.DateTime) || !HasTierFor(turn.ID)) return false;
        if (_offers.GetValueOrDefault(turn.ID)?.Snapshot is not { IsActivated: false } state) return false;
        return !state.IsPurchasedOrExpired || state.StartDate != turn.DateTime;
    }

    private void Begin(CascadeOffer offer, DateTime start) => offer.Activate(start, GameTime.Now.ShiftTo(EndOf(offer.ID, start)));

    private bool IsOnSale(ShopOfferData offer) => OpenStep is { TypeCost: StepCosts.Real } step && offer.ItemID == $"{Running!.ID}{step.Number}";

    private void Take(int number)
    {
        if (OpenStep is { TypeCost: StepCosts.Free } step && step.Number == number) Claim();
    }

    private void Grant(Purchase purchase)
    {
        purchase.Step = OpenStep!.Number;
        purchase.Content.AddRange(Claim().Content);
    }

    private Payout Claim()
    {
        var (offer, step) = (Running!, OpenStep!);
        offer.ClaimReward();
        var payout = _payer.Pay(step, offer.ID.ToLowerInvariant(), Array.IndexOf(offer.Steps, step) + 1);
        payout.Show(afterBoxes: offer.TryDeactivate);
        return payout;
    }
}

/// <summary>Opens the running cascade from the HUD, and wears its picture.</summary>
public sealed class CascadeOfferActivateButton : TimedOfferButton
{
    public void SetIcon(string icon) => Get<HudTile>()!.Icon.Sprite = Sprites.Get(icon);
}
