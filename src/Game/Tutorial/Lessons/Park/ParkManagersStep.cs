namespace Velmora.Game;

/// <summary>The player is given credits, buys a box of cards, and hires and raises the manager of the trade post.</summary>
internal sealed class ParkManagersStep : StepBase
{
    private const string Offer = "PMLootboxPark", Box = "PMLootbox";
    private const int Cards = 6, Coins = 200, TaughtLevel = 2;

    [Inject] private IDataBase _db = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private IParkManagers _managers = null!;
    [Inject] private IManagerWindowTabActivator _tabs = null!;
    [Inject] private IParkSoftCurrency _parkSoftCurrency = null!;
    [Inject] private IManagerPointCurrency _managerPointCurrency = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IShopController _shopController = null!;
    [Inject] private ShopWindow _shop = null!;
    [Inject] private ManagersWindow _list = null!;
    [Inject] private ManagerWindow _window = null!;
    [Inject] private ParkCampaignOfferWindow _campaignWindow = null!;
    [Inject] private ActivateParkShopWindowButton _shopButton = null!;
    [Inject] private ActivateParkManagersWindowButton _managersButton = null!;

    public override TutorialStep StepType => TutorialStep.ParkManagers;

    public override GameLocation Location => GameLocation.Park;

    public override bool CanStart => _park.IsParkActive;

    protected override bool IsNeedless => _managers.GetTradePostManager(ParkCityController.FirstPost) is null;

    private IParkManager Manager => _managers.GetTradePostManager(ParkCityController.FirstPost)!;

    private int Price => _shopController.GetHardPrice(Offer);

    /// <summary>A lesson that is broken off loses its credits and cards with the park. The coins stay, so they are given once.</summary>
    protected override void OnStepStarted()
    {
        _parkSoftCurrency.AddParkSoftCurrency(Price);
        var areCoinsGiven = new DbValue<bool>(_db, "tutorialParkCoinsGiven", false, SaveType.CityIndependent);
        if (areCoinsGiven.Value) return;
        areCoinsGiven.Save(true);
        GiveCoins(Coins);
        AutoSaver.SaveSoon();
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(44, 45),
        OpenWith(_shopButton, _shop, () => _shop.SmoothScrollTo(_shop.ParkLootboxesContent)),
        Lock(_shop),
        WaitUntil(() => !_shop.IsScrolling),
        ClickOn(() => _shopController.GetLootboxOffer(Offer)?.UseButtonRect),
        Unlock(_shop),
        Do(_shop.CloseQuiet),
        Lock(_shop),
        Watch(BuyBox),
        OpenWith(_managersButton, _list, OpenList),
        Lock(_list),
        ClickOn(() => _list[ManagersTab.Park].FindItem(Manager.ID)?.HireButtonRect),
        Do(_managers.ActivateManagerWindowForTutorial),
        Lock(_window),
        ClickOn(() => _window.UpgradeButtonRect, Raise, until: () => Manager.Level >= TaughtLevel),
        Unlock(_window),
        Do(_window.CloseQuiet),
        Unlock(_list),
        Close(_list),
        .. Talk(46),
        Unlock(_campaignWindow),
        Do(_shopController.TryShowParkCampaignOfferWindow),
    ];

    private void BuyBox()
    {
        _parkSoftCurrency.ParkSoftCurrencyPurchase("", "", "", Price);
        Manager.CollectCards(Cards);
        var box = new LootboxInstance(Box, LootboxesType.PMLootbox, [new(LootKeys.Of(LootKeys.ManagerCard, Manager.ID), Cards)]);
        _lootboxes.Open(box, onCompleted: null, noAnim: false, closingMuted: false);
    }

    private void OpenList()
    {
        TopUp();
        _tabs.OpenManagersWindow(ManagersTab.Park, GameLocation.Park);
    }

    private void Raise()
    {
        _managers.TryUpgradeParkManager(ParkCityController.FirstPost);
        if (Manager.Level < TaughtLevel) TopUp();
        _window.Refresh();
    }

    /// <summary>Gives what is missing for the manager's next level.</summary>
    private void TopUp()
    {
        GiveCoins(Manager.UpgradeCoinCost - _managerPointCurrency.MangerPointBalance);
        if (Manager.UpgradeCardCost > Manager.CardsCollected) Manager.CollectCards(Manager.UpgradeCardCost - Manager.CardsCollected);
    }

    private void GiveCoins(int coins)
    {
        if (coins > 0) _managerPointCurrency.AddManagerPointCurrency("", "", "", coins, "", sendStats: false);
    }
}
