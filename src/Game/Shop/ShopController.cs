using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Joins the families of offers: it keeps their catalogue and their cards, starts them and gives them their time.</summary>
public sealed class ShopController : IInit, IFocus, IGameDataConsumer, IShopController, IShop, IRealOfferPurchase
{
    /// <summary>Seconds between two offers that open by themselves.</summary>
    public const double Pause = 10 * 60;

    /// <summary>It outlasts the scene.</summary>
    private static double _lastOpened = double.NegativeInfinity;

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private IUpdateSubscription _updates = null!;

    private readonly OfferFamily[] _families = OfferFamilies.Create();
    private readonly ShopEntrances _entrances = EntryPoint.DirectInject<ShopEntrances>();
    private readonly Dictionary<string, ShopOfferPanel> _shopOffers = [];

    /// <summary>The families that sell in this city.</summary>
    private OfferFamily[] _selling = [];

    static ShopController() => Host.AddReset(nameof(ShopController), EndPause);

    public event Action? OnRealPurchase { add => Checkout.RealPurchase.Add(value!); remove => Checkout.RealPurchase.Remove(value!); }

    public Type ContainerType => typeof(ShopDataContainer);

    public ShopDataContainer Data { get; private set; } = null!;

    public Checkout Checkout { get; } = EntryPoint.DirectInject<Checkout>();

    public bool CanShowOfferWindows => IsPauseOver && QuietMoment.IsScreenFree(_tutorial, _welcome) && QuietMoment.HasCome(Arrival.Offer);

    private static bool IsPauseOver => Clock.RealTime - _lastOpened >= Pause;

    /// <summary>A price in real money as buttons show it.</summary>
    public static string PriceTextOf(float price) => "$" + price.ToString("0.00", CultureInfo.CurrentCulture);

    /// <summary>The next offer may come at once.</summary>
    public static void EndPause() => _lastOpened = double.NegativeInfinity;

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        Data = (ShopDataContainer)container;
        foreach (var offer in Data.Offers)
            if (offer.PriceType == PriceTypes.Real) offer.PriceText = PriceTextOf(offer.Price);
    }

    public void Init()
    {
        RealMoneyButton.OnPriceSourceReady(this);
        var here = _cityEvents.InEventCity ? OfferFamily.Cities.Events : OfferFamily.Cities.Factory;
        _selling = Array.FindAll(_families, family => family.SoldIn.HasFlag(here));
        _entrances.Start();
        foreach (var family in _selling) family.Start();
        _updates.Every(1, EverySecondRoutine);
        EverySecondRoutine();
    }

    /// <summary>A player who comes back sees at once what waits.</summary>
    public void FocusChange(bool status)
    {
        if (status && EntryPoint.GameLoaded) _entrances.EverySecond();
    }

    public T Family<T>() where T : OfferFamily
    {
        foreach (var family in _families)
            if (family is T found) return found;
        throw new InvalidOperationException($"The shop has no {typeof(T).Name}");
    }

    public void ActivateWindowOnStart(Action onContinue, PanelBase? panel)
    {
        if (IsPauseOver && !_tutorial.IsShowingTutorial) Announce(panel);
        if (panel is { Activated: true })
            panel.AddSingleOnClose(() => _updates.On(static () => !QuietMoment.IsRewardShowing, onContinue, once: true));
        else onContinue();
    }

    private void EverySecondRoutine()
    {
        foreach (var family in _selling) family.EverySecond();
        _entrances.EverySecond();
        if (!CanShowOfferWindows) return;
        Announce(_selling.Select(static family => family.FindUnannounced()).FirstOrDefault(static window => window is not null));
    }

    private static void Announce(PanelBase? window)
    {
        window?.Activate();
        if (window is { Activated: true }) _lastOpened = Clock.RealTime;
    }

    // ---------- the catalogue and its cards ----------

    public void OnProductPurchase(string id, string? orderName = null, string? orderId = null, bool restore = false) =>
        Checkout.Take(Data.Offers[id], orderName, orderId, restore);

    public string GetPriceText(string offerId) => Data.Offers.TryGetValue(offerId)?.PriceText ?? "";

    public int GetHardPrice(string offerId) => (int)(Data.Offers.TryGetValue(offerId)?.Price ?? 0);

    public T Register<T>(string offerId, T card) where T : ShopOfferPanel
    {
        _shopOffers[offerId] = card;
        return card;
    }

    public T? GetOfferPanel<T>(string offerId) where T : ShopOfferPanel => _shopOffers.GetValueOrDefault(offerId) as T;

    public LootboxOffer? GetLootboxOffer(string offerId) => GetOfferPanel<LootboxOffer>(offerId);

    public DiceGameMovePackOffer? GetDiceGameMovePackOffer(CityEventType eventType) => GetOfferPanel<DiceGameMovePackOffer>($"Cubes.{eventType}");

    // ---------- what others ask of one family ----------

    public long TimeUntilLootboxAppear => Family<DailyAdverts>().SecondsUntilNext;

    public bool IsFreeLootboxClaimed => Family<DailyAdverts>().IsFirstClaimed;

    public void SetOnTimeSkipPurchase(Action<int> callback) => Family<TimeSkipFamily>().Skipped.Add(callback);

    public void ShowWorkshopLootbox() => Family<LootboxFamily>().ShowWorkshopBox();

    public void ShowRecipeLootbox() => Family<LootboxFamily>().ShowRecipeBoxes();

    public void ShowParkManagersLootbox() => Family<LootboxFamily>().ShowParkManagerBoxes();

    public void ShowPlayerOfficeLootboxes(bool value) => Family<LootboxFamily>().ShowOfficeBoxes(value);

    public bool IsBlockingInterstitials => Family<SpecialOfferFamily>().IsBlockingInterstitials;

    public void ShowWorkshopCampaignOffer(bool isBig) => Family<WorkshopCampaignFamily>().Show(isBig);

    public void TryShowParkCampaignOfferWindow() => Family<ParkCampaignFamily>().TryShowWindow();

    public GameTimestamp ForceStartVipClubSaleOffer() => Family<VipClubOfferFamily>().ForceStartSale();

    public int GetEventStartOfferOfflineMod => Family<EventStartOfferFamily>().OfflineMinutes;

    public int GetEventStartOfferProductionMod => Family<EventStartOfferFamily>().ProductionMod;

    public void StartEventSpecialOfferTimer() => Family<EventSpecialOfferFamily>().StartTimer();

    public void TriggerEventStartOffer() => Family<EventStartOfferFamily>().Trigger();

    public void StartEventSetCubesOfferTimer() => Family<EventSetCubesFamily>().StartTimer();

    public void EnableEventOffer(string offerId) => Family<BuildingSetFamily>().Enable(offerId);

    public void ResetSpecialOffer() => Family<EventSpecialOfferFamily>().EndSoon();

    public PanelBase? TryShowEventStartOffer() => Family<EventStartOfferFamily>().FindUnannounced();

    public void EnableBigLegendaryOffer() => Family<BigLegendaryOfferFamily>().Enable();
}
