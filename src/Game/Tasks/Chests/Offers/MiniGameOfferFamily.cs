namespace Velmora.Game;

/// <summary>Sells bundles of tickets and things for the office for a while, after some games of chests. Then it rests.</summary>
public sealed class MiniGameOfferFamily : OfferFamily
{
    public const string OfferId = "miniGame";

    [Inject] private IMiniGameController _miniGame = null!;
    [Inject] private MiniGameOfferWindow _window = null!;

    private DbValue<MiniGameOffersSnapshot> _saved = null!;
    private OfferBanner _banner = null!;
    private Action<string>? _showState;

    public MiniGameOffersSnapshot State => _saved.Value;

    private List<string> ActiveOffers => State.ActiveOffers ??= [];

    private BasicGameData.MiniGameOfferData Rules => Data.BasicGameData[0].MiniGameOffer;

    public static SpecialOfferData[] OffersOf(ShopDataContainer data) =>
        [.. data.SpecialOffers.Where(static row => row.ID.Contains(OfferId, StringComparison.OrdinalIgnoreCase))];

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "shop.miniGameOffers", new(), SaveType.CityIndependent);

    public override void Start()
    {
        if (!Data.IsMiniGameOffersInTest) return;
        _banner = Shop.Register(OfferId, Window.AddBanner<OfferBanner>().Named(OfferId));
        _banner.Show(MiniGameOfferWindow.Banner);
        _banner.SetBgButtonCallback(_window.Activate);
        _window.InitOffers(OffersOf(Data));
        _window.SetOnOpenCallBack(static () => AnnouncedOffers.Add(OfferId));
        Refresh();
        _miniGame.AddOnSessionEndCallback(OnMiniGameSessionEnd);
        Sell(PurchaseAmountType.MinigameOffer, Claim, offer => ActiveOffers.Contains(offer.ItemID));
        AtSessionStart(SessionSlot.MiniGameOffers, AnnounceAtStart);
        AddCheats(
            new LabelCheatItem("MiniGame Offers", show => _showState = show),
            new ButtonCheatItem("MiniGame Offers reset end time",
                () => Change(() => State.EndTimestamp = GameTime.Now.AddSeconds(3)), NiceColors.darkRed),
            new ButtonCheatItem("MiniGame Offers reset cd time",
                () => Change(() => State.CooldownTimestamp = GameTime.Now.AddSeconds(3)), NiceColors.darkRed),
            new ButtonCheatItem("MiniGame Offers full reset", () => Change(() => _saved.Save(new())), NiceColors.darkRed));
    }

    public override void EverySecond()
    {
        if (!Data.IsMiniGameOffersInTest) return;
        CheckTimers();
        _showState?.Invoke($"activeOffers: {string.Join(' ', ActiveOffers.Select(static id => id.ExtractInt()))}\n"
            + $"endTime: {TimeUntil(State.EndTimestamp)}\ncd: {TimeUntil(State.CooldownTimestamp)}");
    }

    public override PanelBase? FindUnannounced() =>
        Data.IsMiniGameOffersInTest && ActiveOffers.Count > 0 && !AnnouncedOffers.Contains(OfferId) ? _window : null;

    private static string TimeUntil(GameTimestamp? end) =>
        end is null ? "" : TimeFormatter.CreateTimeText(Math.Max(0, GameTime.Now.SecondsUntil(end.Value)), TimeFormatter.TimeType.Dynamic);

    private void OnMiniGameSessionEnd()
    {
        if (State.EndTimestamp is not null || State.CooldownTimestamp is not null) return;
        int needed = State.FirstTriggerActivated ? Rules.SecondSpawnTriggerMiniGameSessionCount : Rules.FirstSpawnTriggerMiniGameSessionCount;
        if (++State.MiniGameSessionCount >= needed) Change(Begin);
        else _saved.Save();
    }

    private void Begin()
    {
        var end = GameTime.Now.AddHours(Rules.OfferDuration);
        State.ActiveOffers = [.. OffersOf(Data).Select(static row => row.ID)];
        State.EndTimestamp = end;
        State.CooldownTimestamp = end.AddHours(Rules.OfferCooldown);
        State.FirstTriggerActivated = true;
        State.MiniGameSessionCount = 0;
        AnnouncedOffers.Remove(OfferId);
    }

    private void CheckTimers()
    {
        if (State.EndTimestamp?.IsBefore(GameTime.Now) == true) Change(() => (State.EndTimestamp, State.ActiveOffers) = (null, []));
        if (State.CooldownTimestamp?.IsBefore(GameTime.Now) == true) Change(() => State.CooldownTimestamp = null);
    }

    private void Claim(Purchase purchase)
    {
        Change(() => TakeOff(purchase.Id));
        var payout = Payout.From(new("offer", purchase.Id, purchase.Id));
        payout.Add(Data.SpecialOffers[purchase.Id]);
        payout.Show(purchase);
    }

    /// <summary>With the last one the rest begins at once.</summary>
    private void TakeOff(string offerId)
    {
        ActiveOffers.Remove(offerId);
        if (ActiveOffers.Count == 0) (State.EndTimestamp, State.CooldownTimestamp) = (null, GameTime.Now.AddHours(Rules.OfferCooldown));
    }

    private void Change(Action change)
    {
        change();
        _saved.Save();
        Refresh();
    }

    private void Refresh()
    {
        _banner.SetVisible(ActiveOffers.Count > 0);
        _banner.SetEndTime(State.EndTimestamp);
        _window.SetEndTime(State.EndTimestamp);
        _window.CheckPurchasedOffers(ActiveOffers);
    }
}
