/*
 * Sells membership of the club under two offers and runs the sale through a saved snapshot. Start
 * builds the views and registers both purchases. From then on EverySecond drives the rest: RunSale
 * moves the snapshot from planned to active to expired, and a difference between IsSaleOn and
 * _showsSale makes Refresh redraw the views. Both purchases end in Join, which records the
 * membership, closes the window and tries to pay the free manager card. That card has its own
 * claimed flag, so it can also be paid at a later session start.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sells the club from its window, card, button and banners; some days after the first start, for a while at half its price.</summary>
public sealed class VipClubOfferFamily : OfferFamily
{
    public const string OfferId = "Vip.Club", SaleOfferId = "Vip.Club50";

    private const string FreeManager = "hard.manager";
    private const int HoursUntilForcedSale = 96;

    [Inject] private IVipClub _club = null!;
    [Inject] private IAdSkipTickets _tickets = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private VipClubOfferWindow _window = null!;

    private DbValue<VipClubSaleSnapshot> _saved = null!;
    private VipClubShopOfferPanel _card = null!;
    private ActivateVipOffer _button = null!;
    private VipClubOfferBanner[] _banners = [];
    private Action<string>? _writeState;
    /// <summary>
    /// What the views were last told about the sale. EverySecond compares it with IsSaleOn, so the
    /// tick redraws them only when the sale starts or stops.
    /// </summary>
    private bool _showsSale;

    public override Cities SoldIn => Cities.All;

    /// <summary>
    /// Checks the end against the clock besides the Activated flag, because RunSale clears that
    /// flag by EndTime.WithGrace() and not by the bare end. A sale that ends at 12:00 is off here
    /// from 12:00, whatever the flag still says.
    /// </summary>
    public bool IsSaleOn =>
        Data.IsVipClubSaleOfferActiveInTest && !_club.Purchased
        && Sale is { Activated: true, IsPurchasedOrExpired: false, EndTime: { } end } && end.IsAfter(GameTime.Now);

    private VipClubSaleSnapshot Sale => _saved.Value;

    private BasicGameData.VipClubOffer Settings => Data.BasicGameData[0].VipClubOfferData;

    private bool SellsTickets => (VipClubType)Data.BasicGameData[0].VipClubVersionData.VipClubVersion == VipClubType.Tickets;

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "vip.club.sale.offer", new(), SaveType.CityIndependent);

    public override void Start()
    {
        // Has to come first: Refresh, which the next line hands to the club, uses the card, button
        // and banners made here.
        PrepareViews();
        _club.SetOnPurchasedStateChangedCallback(Refresh);
        Sell(PurchaseAmountType.VipClub, Join, _ => !_club.Purchased);
        Sell(PurchaseAmountType.VipClubSale, JoinOnSale, _ => IsSaleOn);
        if (!InEventCity) AtSessionStart(SessionSlot.VipClubSale, AnnounceAtStart);
        AtSessionStart(SessionSlot.VipClubCard, ClaimCardAtStart);
        AddCheats(
            new ButtonCheatItem("Buy VIP", () => Shop.Checkout.Take(Data.Offers[OfferId], null, null, restore: false)),
            new ButtonCheatItem("Cancel VIP", () => _club.SetPurchased(false, false)),
            new LabelCheatItem("VipSaleOffer", write => _writeState += write),
            new ButtonCheatItem("VipSale Skip 1st timer", () => Schedule(GameTime.Now.AddSeconds(3))),
            new ButtonCheatItem("VipSale Skip 2nd timer", () => (Sale.StartTime, Sale.EndTime) = (GameTime.Now, GameTime.Now.AddSeconds(3))),
            new ButtonCheatItem("VipSale Reset", () => _saved.Save(new())));
    }

    public override void EverySecond()
    {
        RunSale();
        _button.SetVisible(!_club.Purchased && _tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck));
        // Stands after RunSale, so that a change reaches the views in the same tick, and before
        // ShowTimeLeft, because Refresh blanks the time on the banners.
        if (_showsSale != IsSaleOn) Refresh();
        if (_showsSale) ShowTimeLeft();
        _writeState?.Invoke(StateText());
    }

    /// <summary>
    /// Once the window has opened during a sale, its callback has put SaleOfferId among the
    /// announced offers, and this answers null.
    /// </summary>
    public override PanelBase? FindUnannounced() =>
        IsSaleOn && !InEventCity && _location.CurrentLocation == GameLocation.Factory && !AnnouncedOffers.Contains(SaleOfferId) ? _window : null;

    /// <summary>Plans a sale for the fourth day from now, unless one is still to end.</summary>
    /// <returns>When the sale ends.</returns>
    public GameTimestamp ForceStartSale()
    {
        if (Sale.EndTime is { } end && end.IsAfter(GameTime.Now)) return end;
        // The new snapshot also clears IsPurchasedOrExpired; with that still set, RunSale would
        // return early and the planned sale would not start.
        _saved.Value = new();
        Schedule(GameTime.Now.AddHours(HoursUntilForcedSale));
        Journal.Milestone("VIP CLUB 50% OFF OFFER FORCE START");
        return Sale.EndTime!.Value;
    }

    private void PrepareViews()
    {
        _window.SetOfferId(OfferId);
        _window.SetSaleOfferId(SaleOfferId);
        _window.SetVipClubTicketsState(SellsTickets);
        _window.SetOnOpenCallBack(() =>
        {
            if (IsSaleOn) AnnouncedOffers.Add(SaleOfferId);
        });
        _card = Shop.Register(OfferId, Window.AddBanner<VipClubShopOfferPanel>());
        _card.SetBgButtonCallback(_window.Activate);
        _button = _hud.AddButton<ActivateVipOffer>(InEventCity ? HudPlace.EventOffers : HudPlace.Offers, "offer/vip")
            .Hint("about.vip.hud", name: "vip.back.window");
        _button.SetButtonCallback(_window.Activate);
        _banners = Window.Object.GetAbove<Canvas>()!.Object.GetAllBelow<VipClubOfferBanner>(inactiveToo: true);
        foreach (var banner in _banners)
        {
            banner.SetBannerCallback(_window.Activate);
            banner.ShowPromise(SellsTickets ? Settings.VipAdTicketsDailyLimit : 0);
        }
        Window.Coupons.SetVipDescription(Phrase.Of("ADScoupon.VIP", Settings.VipAdTicketsDailyLimit));
        Refresh();
    }

    private void Refresh()
    {
        _showsSale = IsSaleOn;
        var end = _showsSale ? Sale.EndTime : null;
        // A member keeps the kind of club that was bought, while others see the kind the game data
        // sells now. The two can differ when the data changes.
        bool hasTickets = _club.Purchased ? _club.Type == VipClubType.Tickets : SellsTickets;
        _card.Show(_club.Purchased, hasTickets ? Settings.VipAdTicketsDailyLimit : 0, end);
        _button.SetSale(end);
        if (_club.Purchased) _button.SetVisible(false);
        _window.SetSale(_showsSale);
        Window.SetAdSkipTicketsOfferVisible(!_club.Purchased || hasTickets);
        foreach (var banner in _banners)
        {
            banner.SetSale(_showsSale);
            banner.SetTimeText("");
        }
    }

    private void ShowTimeLeft()
    {
        var left = Phrase.Time(GameTime.Now.SecondsUntil(Sale.EndTime!.Value), TimeFormatter.TimeType.Hours);
        _window.SetTimeText(left);
        foreach (var banner in _banners) banner.SetTimeText($"<sprite=0> {left}");
    }

    private void RunSale()
    {
        // A used or expired sale stops here until ForceStartSale or the debug menu puts in a new
        // snapshot.
        if (!Data.IsVipClubSaleOfferActiveInTest || InEventCity || Sale.IsPurchasedOrExpired || _club.Purchased) return;
        if (!_tutorial.IsTutorialStepCompleted(TutorialStep.HirePickers)) return;
        var now = GameTime.Now;
        // Time already counted by SecondsFromStart is taken off the wait. With a timer of 48
        // hours, 172,800 - 100,000 leaves 72,800 seconds; after 200,000 seconds the result is
        // negative, and Math.Max makes the start now. A start that is already saved is kept.
        if (Sale.StartTime is null || Sale.EndTime is null)
            Schedule(Sale.StartTime ?? now.AddSeconds(Math.Max(0, Settings.VipClubSaleOfferTimer * 3600L - _analytics.SecondsFromStart)));

        // Both times may pass while the game is closed. The sale then expires at the first check
        // without having been active.
        Sale.IsPurchasedOrExpired = now.IsAfter(Sale.EndTime!.Value.WithGrace());
        bool isActive = now.IsAfter(Sale.StartTime!.Value) && !Sale.IsPurchasedOrExpired;
        // Keeps the tick from saving every second. Before the start both flags are false and it
        // returns; at the start they differ and the change is saved; while the sale runs both are
        // true and it returns again. Expiry gets through once, since the first check above stops
        // later ticks.
        if (isActive == Sale.Activated && !Sale.IsPurchasedOrExpired) return;
        Sale.Activated = isActive;
        _saved.Save();
        if (Sale.IsPurchasedOrExpired) _window.CloseWithoutAdvert();
    }

    /// <summary>
    /// Sets both times together, as RunSale plans again when either is missing. A start 96 hours
    /// away with a duration of 24 ends 120 hours from now.
    /// </summary>
    private void Schedule(GameTimestamp start)
    {
        Sale.StartTime = start;
        Sale.EndTime = start.AddHours(Settings.VipClubSaleOfferDuration);
        _saved.Save();
    }

    private void JoinOnSale(Purchase purchase)
    {
        // Marked as used apart from the membership, so that the sale does not come back if the
        // membership is later withdrawn.
        Sale.IsPurchasedOrExpired = true;
        _saved.Save();
        Join(purchase);
    }

    private void Join(Purchase purchase)
    {
        _club.SetPurchased(true, purchase.Restore);
        if (_club.Type != VipClubType.Tickets) _tickets.RemoveTickets(_tickets.TicketCount);
        purchase.Content.AddRange($"{purchase.Offer.AmountType}", "managerCard#" + FreeManager);
        _window.CloseWithoutAdvert();
        ClaimCard();
    }

    private void ClaimCardAtStart(bool onLaunch, Action onContinue)
    {
        if (_club.Purchased) ClaimCard();
        onContinue();
    }

    /// <summary>The city of an event has no legendary managers: the card waits until the player is home.</summary>
    private void ClaimCard()
    {
        // Join and each session start both lead here. The flag keeps the card from being paid
        // twice, and a card held back in an event city is paid by a later call at home.
        if (_club.ManagerCardClaimed || InEventCity) return;
        var payout = Payout.From(new("offer", "vip club", OfferId));
        payout.Add(FreeManager, 1);
        _club.ClaimCard();
        payout.Show();
    }

    private string StateText()
    {
        static string Until(GameTimestamp time) =>
            TimeFormatter.CreateTimeText(Math.Max(0, GameTime.Now.SecondsUntil(time)), TimeFormatter.TimeType.Hours, showSeconds: true);

        if (!Data.IsVipClubSaleOfferActiveInTest || InEventCity) return "<color=red>DISABLED</color>";
        if (Sale is { StartTime: { } start, EndTime: { } end, IsPurchasedOrExpired: false })
            return $"1st timer: {Until(start)} \n2nd timer: {Until(end)}";
        return $"startTime is {(Sale.StartTime is null ? "<color=red>null</color>" : "not null")}\n"
            + (Sale.IsPurchasedOrExpired ? "<color=red>PurchasedOrExpired</color>" : "not PurchasedOrExpired");
    }
}
