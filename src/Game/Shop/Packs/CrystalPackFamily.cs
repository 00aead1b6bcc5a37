namespace Velmora.Game;

/// <summary>Sells crystals, gives a few every day, and offers them when too few are left for a price.</summary>
public sealed class CrystalPackFamily : OfferFamily, IInternetUser
{
    public const string FreePack = "Hard1";

    private static readonly string[] PacksForShortfall = ["Hard2", "Hard4", "Hard6"];

    [Inject] private IShopController _shop = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private RewardEffectContainer _effects = null!;
    [Inject] private OfferBuyHardWindow _shortfallWindow = null!;
    [Inject] private ErrorPanel _errorPanel = null!;

    private DailyTimer _freePackEnd = null!;
    private FreeOfferWithTimerPanel? _freeCard;
    private bool _networkAvailable;

    public override Cities SoldIn => Cities.All;

    public bool IsFreePackReady => !_freePackEnd.IsRunning;

    public override void AcquireDatabase(IDataBase db) => _freePackEnd = new DailyTimer(db, "freeHardOfferEndTime", SaveType.CityIndependent);

    public void OnNetworkStateChanged(bool available) => _networkAvailable = available;

    public override void Start()
    {
        _freePackEnd.Clamp();
        var smallest = Data.Offers[PacksForShortfall[0]];
        foreach (var offer in Data.Offers.Where(static offer => offer.AmountType == PurchaseAmountType.Hard))
        {
            if (offer.PriceType == PriceTypes.Real) AddCard<HardCurrencyShopOffer>(Window.HardPacks, offer.ItemID).Show(offer, smallest);
            if (offer.ItemID == FreePack) AddFreeCard(offer);
        }
        Sell(PurchaseAmountType.Hard, Grant, offer => offer.ItemID != FreePack || MayTakeFreePack());

        _shortfallWindow.SetOffers(PacksForShortfall.Select(id => Data.Offers[id]), smallest);
        _shortfallWindow.SetToShopCallback(() => Window.SmoothScrollTo(Window.HardContent));
        HardMoneyButton.SetOnNotEnoughHard(ShowHardOffer);
        AddCheats(new ButtonCheatItem("Reset free hard timer", () => WaitForFreePack(DailyTimer.InAMoment)));
    }

    public override void EverySecond()
    {
        if (_freePackEnd.ClearIfOver()) _freeCard?.SetEndTime(_freePackEnd.End);
    }

    private void AddFreeCard(ShopOfferData offer)
    {
        _freeCard = AddCard<FreeOfferWithTimerPanel>(Window.HardPacks, FreePack);
        _freeCard.Show(offer, () => _shop.OnProductPurchase(FreePack));
        _freeCard.SetEndTime(_freePackEnd.End);
    }

    /// <summary>Without a network the day is unknown.</summary>
    private bool MayTakeFreePack()
    {
        if (!_networkAvailable) _errorPanel.ActivateWithType(ErrorPanel.ErrorType.NoNetwork);
        return _networkAvailable && IsFreePackReady;
    }

    private void Grant(Purchase purchase)
    {
        bool isFree = purchase.Id == FreePack;
        int amount = purchase.Offer.Amount;
        if (isFree) WaitForFreePack(DayChecker.GetNextDayTimestamp());
        _hardCurrency.AddHardCurrency("shop inapp", "simple", purchase.Id, amount, isFree ? "free" : "cash");
        _effects.EnableRewardEffect(amount, TaskRewardType.Hard);
        purchase.Content.Add($"Hard{amount}");
    }

    private void WaitForFreePack(GameTimestamp end)
    {
        _freePackEnd.End = end;
        _freeCard?.SetEndTime(end);
    }

    /// <summary>No way leads from a greeting to the shop: its reward has to be taken first.</summary>
    private bool ShowHardOffer(int missing)
    {
        _shortfallWindow.Activate(missing, leadsToShop: ViewHolder.GetFarPanel is not WelcomeDialogViewBase);
        return true;
    }
}
