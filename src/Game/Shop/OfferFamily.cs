namespace Velmora.Game;

/// <summary>
/// Offers that follow the same rules. A family is named in <see cref="OfferFamilies"/> and is then a controller like any other: it is
/// injected into and found by its interfaces. But the shop starts it, and only in the cities where it sells.
/// </summary>
public abstract class OfferFamily : IDatabaseUser
{
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ICityEvents _cityEvents = null!;

    [Flags]
    public enum Cities
    {
        Factory = 1,
        Events = 2,
        All = Factory | Events,
    }

    public virtual Cities SoldIn => Cities.Factory;

    [Inject] protected IShop Shop { get; private set; } = null!;

    [Inject] protected ShopWindow Window { get; private set; } = null!;

    protected ShopDataContainer Data => Shop.Data;

    /// <summary>None in the factory.</summary>
    protected CityEventType City => _cityEvents.CurrentCityEvent;

    protected bool InEventCity => City != CityEventType.None;

    /// <summary>What ids and rewards of this city end in; empty in the factory.</summary>
    protected string CityName => InEventCity ? $"{City}" : "";

    /// <summary>Called in every city.</summary>
    public virtual void AcquireDatabase(IDataBase db) { }

    /// <summary>Adds its cards, grants, slots and debug items.</summary>
    public virtual void Start() { }

    /// <summary>First called when all families have started.</summary>
    public virtual void EverySecond() { }

    /// <summary>
    /// The window of an offer that the player has yet to see, filled; null when there is none. The shop asks when offers may show, and opens it.
    /// </summary>
    public virtual PanelBase? FindUnannounced() => null;

    protected T AddCard<T>(ShopSection section, string offerId) where T : ShopOfferPanel, ILayout, new() =>
        Shop.Register(offerId, section.Add<T>(offerId));

    /// <summary>Grants the offers of a kind once they are paid.</summary>
    /// <param name="isOnSale">Asked before anything is paid.</param>
    protected void Sell(PurchaseAmountType kind, Action<Purchase> grant, Func<ShopOfferData, bool>? isOnSale = null) =>
        Shop.Checkout.Add(kind, grant, isOnSale);

    /// <inheritdoc cref="IWelcomeReward.SetOnTakenOrSkipped"/>
    protected void AtSessionStart(SessionSlot slot, Action<bool, Action> callback) => _welcome.SetOnTakenOrSkipped(slot, callback);

    /// <summary>What a slot of the session's start does for an offer.</summary>
    protected void AnnounceAtStart(bool onLaunch, Action onContinue) => Shop.ActivateWindowOnStart(onContinue, onLaunch ? FindUnannounced() : null);

    /// <summary>Adds to the shop's tab of the debug menu.</summary>
    protected void AddCheats(params CheatItem[] items) => _cheats.RegisterTab(new CheatTab("Shop", items));

    /// <summary>The offers of this city, in the order of the catalogue: those of an event have its name in their id.</summary>
    protected IEnumerable<ShopOfferData> OffersOfCity(Func<ShopOfferData, bool> test) =>
        Data.Offers.Where(offer => CityOf(offer.ItemID) == City && test(offer));

    protected static CityEventType CityOf(string id) =>
        Array.Find(Enum.GetValues<CityEventType>(), city => city != CityEventType.None && id.Contains($"{city}", StringComparison.Ordinal));
}
