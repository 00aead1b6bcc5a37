namespace Velmora.Game;

/// <summary>Opens the managers' windows, and keeps their stickers and those of the HUD up to date.</summary>
internal sealed class ManagerWindows(ManagerRoster roster, ManagerUpgrades upgrades)
{
    private static readonly ManagersTab[] Tabs = Enum.GetValues<ManagersTab>();

    [Inject] private IManagerPointCurrency _managerPoints = null!;
    [Inject] private IManagerController _managers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ITrees _trees = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private ManagersWindow? _managersWindow = null;
    [Inject] private ManagerWindow? _managerWindow = null;
    [Inject] private BuyManagerUpgradeResourcesOfferWindow? _offerWindow = null;
    [Inject] private ActivateManagersWindowButton? _activateManagersWindowButton = null;
    [Inject] private ActivateParkManagersWindowButton? _activateParkManagersWindowButton = null;
    [Inject] private WorkshopWindow? _workshopWindow = null;
    [Inject] private ActivateWorkshopButton? _activateWorkshop = null;

    private bool IsLessonOver => _tutorialBehaviour.IsTutorialStepCompleted(TutorialStep.Managers);

    public void Init()
    {
        ManagerPanel.SetOpenWindowCallback(OpenManagerWindow);
        ManagerPanel.SetCallForAttention(IsWaiting);
        _activateManagersWindowButton?.SetButtonCallback(() => OpenManagersWindow(ManagersTab.Common, GameLocation.Factory));
        _activateParkManagersWindowButton?.SetButtonCallback(() => OpenManagersWindow(ManagersTab.Park, GameLocation.Park));
        upgrades.Lacking += Offer;
        if (_managersWindow is not null) Prepare(_managersWindow);
        if (_managerWindow is not null) Prepare(_managerWindow);
        if (_workshopWindow is not null && !_cityEvents.InEventCity) Prepare(_workshopWindow);
    }

    public void OpenManagersWindow(ManagersTab tab, GameLocation location)
    {
        if (_tutorialBehaviour.IsShowingTutorial && _tutorialBehaviour.CurrentStep is not (TutorialStep.Managers or TutorialStep.ParkManagers))
            return;
        if (_managersWindow is null) return;
        foreach (var other in Tabs) _managersWindow.SetActiveTabButton(other, IsFoundIn(other, location));
        _managersWindow.ActivateTab(tab);
        ShowTabStickers(_managersWindow);
    }

    public void OpenManagerWindow(string managerId)
    {
        if (IsLessonOver && roster.Find(managerId) is { } manager) _managerWindow?.Activate(manager);
    }

    public void SetActiveTabBlocks(ManagersTab tab, bool state) => _managersWindow?[tab].SetActiveBlocks(state);

    public void RefreshStickers()
    {
        if (_managersWindow is { Activated: true }) ShowTabStickers(_managersWindow);
        if (_activateManagersWindowButton is { Object.ActiveInScene: true } button)
            button.ShowSticker(IsAnyWaiting(ManagersTab.Common) || IsAnyWaiting(ManagersTab.Sales) || IsAnyWaiting(ManagersTab.Legendary));
        if (_activateParkManagersWindowButton is { Object.ActiveInScene: true } parkButton)
            parkButton.ShowSticker(IsAnyWaiting(ManagersTab.Park));
        if (_workshopWindow is { Activated: true }) _workshopWindow.SetSticker(WorkshopTabType.ManagersTab, IsStickerVisible(tab: null));
        if (_activateWorkshop is { Object.ActiveInScene: true } workshopButton) workshopButton.ShowManagersSticker(IsStickerVisible(tab: null));
    }

    /// <param name="tab">Null for that in the workshop's window.</param>
    public bool IsStickerVisible(ManagersTab? tab)
    {
        if (tab == ManagersTab.Trees) return _trees.IsAnyTreeUpgradable;
        return IsAnyWaiting(tab);
    }

    private bool IsAnyWaiting(ManagersTab? tab)
    {
        foreach (var manager in roster.All)
            if (TabOf(manager) == tab && IsWaiting(manager)) return true;
        return false;
    }

    private bool IsWaiting(IManager manager) => IsLessonOver
        && (manager.IsAffordable(_managerPoints) || manager is IVipManager { IsRewardDue: true });

    private void Prepare(ManagersWindow window)
    {
        window.Fill(roster.All);
        window[ManagersTab.Park].SetActiveBlocks(_workshop.AnyOrderDone);
        _managerPoints.AddManagerCurrencyListener(window.SetManagerPoints);
        _managers.OnUpgrade += window.Refresh;
    }

    private void Prepare(ManagerWindow window)
    {
        window.SheetOf = manager => new(manager, _managerPoints.MangerPointBalance)
        {
            IsRestForSale = upgrades.CanBuyWhatIsMissing,
            HasPost = manager is IParkManager park && _tradePosts.IsParkTradePostBuilt(park.ManagerPrint),
        };
        window.UpgradePressed += _managers.HandleUpgradeManager;
        window.ClaimPressed += _vipManagers.TryClaimVipManagerReward;
        _managerPoints.AddManagerCurrencyListener(window.SetManagerPoints);
        _managers.OnUpgrade += window.Refresh;
    }

    private void Prepare(WorkshopWindow window)
    {
        var workshopTab = window.WorkshopManagersTab;
        IManager[] team = [.. roster.All.Where(static manager => TabOf(manager) is null)];
        workshopTab.CreateBlock("head.workshop.order.managers", Tint.Pink, team.OfType<IWorkshopManager>());
        workshopTab.CreateBlock("head.loader.manager", Tint.Pink, team.OfType<ITransportationManager>());
        workshopTab.CreateBlock("head.workshop.storage.managers", Tint.Pink, team.OfType<IStorageManager>());
        _managerPoints.AddManagerCurrencyListener(_ => workshopTab.Refresh());
        _managers.OnUpgrade += workshopTab.Refresh;
    }

    private void Offer(IManager manager, MissingResources missing) => _offerWindow?.Activate(manager, missing, () =>
    {
        if (upgrades.Buy(manager, missing)) _offerWindow.Close();
    });

    private bool IsFoundIn(ManagersTab tab, GameLocation location) =>
        (tab == ManagersTab.Park) == (location == GameLocation.Park) && (tab <= ManagersTab.Sales || !_cityEvents.InEventCity);

    private void ShowTabStickers(ManagersWindow window)
    {
        foreach (var tab in Tabs) window.SetStickerVisible(tab, IsStickerVisible(tab));
    }

    /// <summary>Null for those who are shown in the workshop's window.</summary>
    private static ManagersTab? TabOf(IManager manager) => manager switch
    {
        ISalesManager => ManagersTab.Sales,
        IParkManager => ManagersTab.Park,
        IVipManager => ManagersTab.Legendary,
        _ => ManagerIds.IsOfWorkshop(manager.ID) ? null : ManagersTab.Common,
    };
}
