using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the finished workshop, and leads the buttons of its window and the taps on its house to it.</summary>
internal sealed class CompletedWorkshopPresenter(CompletedWorkshop workshop, WorkshopView view, WorkshopGameDataContainer data)
    : WorkshopPresenter(workshop, view, data)
{
    [Inject] private IWorkshopManagers _managers = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IPigBank _pigBank = null!;
    [Inject] private IParkCityState _parkCityState = null!;
    [Inject] private WorkshopWindow _window = null!;
    [Inject] private InsufficientMaterialsWindow _insufficientMaterialsWindow = null!;
    [Inject] private ConfirmationPopup _confirmationPopup = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    private BlueprintsPresenter _blueprints = null!;
    private OrderReports _reports = null!;
    private IReadOnlyList<WorkshopBlueprintOrder>? _shownOffers;

    protected override bool IsHudButtonUsable => true;

    protected override WorkshopHudStatus HudStatus => new(
        CallsForAttention: workshop.CurrentOrder is not { } order
            || (order.WaitingForMaterials && workshop.Store.Collected.Covers(order.StageRequirements)),
        SecondsLeft: workshop.CurrentOrder is { IsRunning: true } running ? running.SecondsLeft : null,
        CanClaim: workshop.CurrentOrder is { State: OrderState.Completed },
        CanUpgradeBlueprint: workshop.Blueprints.IsAnyUpgradable);

    /// <summary>The reward waits in the town, not in the window.</summary>
    private bool IsClaimInTown => Data.IsRewardClaimLocationButtonInTest && workshop.CurrentOrder is { State: OrderState.Completed };

    public override void Begin()
    {
        _reports = new(workshop, Data);
        _blueprints = EntryPoint.DirectInject(new BlueprintsPresenter(workshop, _window));
        ConnectWindow();
        workshop.OrderPaid += SendOff;
        workshop.RewardHandedOver += ShowReward;
        workshop.OrderCancelled += View.BlueprintAnimation.ClearWorkshop;
        _vipClub.SetOnPurchasedStateChangedCallback(Invalidate);
        _parkCityState.AddOnParkActiveStateChangedListener(_ => View.BlueprintAnimation.EndFly());
        base.Begin();
    }

    public override void OpenWindow()
    {
        _window.ToggleTabs(WorkshopTabType.OrdersTab);
        _window.Activate();
    }

    public override void OnHudButton()
    {
        if (IsClaimInTown || _window.OpenForbidden) CenterCamera();
        else OpenWindow();
    }

    public override void OnTap()
    {
        if (IsClaimInTown) workshop.OnTakeReward();
        else OpenWindow();
    }

    public void ShowBlueprint(string id)
    {
        _window.Activate();
        _window.SmoothFocusOn(id);
    }

    protected override void Refresh(bool hasChanged)
    {
        if (hasChanged) ShowInTown(workshop.CurrentOrder);
        if (!_window.Activated) return;
        if (IsClaimInTown) LeadToClaim();
        else FillWindow(hasChanged);
    }

    private void ConnectWindow()
    {
        _window.SetOnOpenCallBack(() => FillWindow(hasChanged: true));
        _window.Rehearse(() => FillWindow(hasChanged: true));
        _window.SetOnTabToggled(() => FillWindow(hasChanged: true));
        _window.SetOnCloseCallBack(_pigBank.CheckDelayedEffect);
        _window.StorageMangerPanel.Initialize(_managers.GetStorageManager);
        _window.NewOrdersPanel.SetTakeOrderCallBack(workshop.OnAcceptOrder);
        _window.NewOrdersPanel.SetOnRegenerateOrdersAction(workshop.RegenerateOrders);
        _window.CurrentOrderPanel.SetOnStageContinue(LaunchOrOfferMaterials);
        _window.CurrentOrderPanel.SetOnSkipTimer(workshop.OnRewardedSkip, workshop.OnHardSkip);
        _window.CurrentOrderPanel.SetOnCancelOrder(_confirmationPopup.Activate);
        _window.CompletedOrderPanel.Button.Clicked.Add(workshop.OnTakeReward);
        _window.TimeUpPanel.Button.Clicked.Add(workshop.OnCancelOrder);
        _confirmationPopup.SetOnAccept(GiveUp);
    }

    private void ShowInTown(WorkshopBlueprintOrder? order)
    {
        View.BlueprintAnimation.SetBluprint(order?.Snapshot);
        View.SetWorking(order is { IsRunning: true });
        View.SetLoaderManagerActive(_managers.GetAllWorkshopManagers.Any(static manager => manager is ITransportationManager { Level: > 0 }));
        View.RewardClaimButton.Show(IsClaimInTown ? order!.BlueprintID : null);
    }

    /// <summary>Waits while something lies over the window, such as a popup or an advert.</summary>
    private void LeadToClaim()
    {
        if (ViewHolder.CurrentPanel != _window || ViewHolder.AdActive) return;
        _window.LeadBackTo(null);
        _window.Close();
        CenterCamera();
    }

    private void FillWindow(bool hasChanged)
    {
        if (hasChanged) _blueprints.UpdateBlueprintInfo();
        _window.SetSticker(WorkshopTabType.BlueprintsTab, workshop.Blueprints.IsAnyUpgradable);
        if (_window.ActiveTab != WorkshopTabType.OrdersTab) return;
        _window.ShowStock(workshop.Stock, workshop.Capacity);
        _window.StorageMangerPanel.Refresh();
        _window.NewOrdersPanel.LockAdvert(workshop.AdvertsLockedUntil.Value);
        _window.CurrentOrderPanel.LockAdvert(workshop.AdvertsLockedUntil.Value);
        _window.VipClubOfferBanner.SetActive(!_vipClub.Purchased && workshop.CurrentOrder is not { WaitingForMaterials: true });
        ShowOrder(workshop.CurrentOrder);
    }

    private void ShowOrder(WorkshopBlueprintOrder? order)
    {
        if (order is null)
        {
            var offers = workshop.Orders.Offers;
            _window.ShowOffers([.. offers.Select(_reports.OfferOf)], isNewSet: offers != _shownOffers);
            _shownOffers = offers;
        }
        else if (order.State == OrderState.Completed) _window.ShowCompleted(_reports.HeadlineOf(order));
        else if (order.IsTimeUp) _window.ShowTimeUp(_reports.HeadlineOf(order));
        else _window.ShowCurrent(_reports.ProgressOf(order));
    }

    private void GiveUp()
    {
        if (workshop.CurrentOrder is { CanBeCancelled: true }) workshop.OnCancelOrder();
    }

    private void LaunchOrOfferMaterials()
    {
        if (workshop.MissingMaterials is { } offer) _insufficientMaterialsWindow.Activate(offer, () => Buy(offer));
        else workshop.OnLaunchStage();
    }

    /// <summary>Nothing is bought while the popup closes.</summary>
    private void Buy(MaterialOffer offer)
    {
        if (ViewHolder.CurrentPanel != _insufficientMaterialsWindow || !workshop.BuyInsufficientMaterials(offer)) return;
        _insufficientMaterialsWindow.Close();
        _rewardEffects.EnableMultipleEffects(null, null, (offer.Amounts.Material1, "BM1"), (offer.Amounts.Material2, "BM2"));
    }

    /// <summary>The window stays shut until the helicopter has left with what was built.</summary>
    private void SendOff()
    {
        _window.CloseInstant();
        _window.ForbidOpen(true);
        View.BlueprintAnimation.RemoveBlueprint(() =>
        {
            _window.ForbidOpen(false);
            Invalidate();
        });
        View.PlayMoneyEffect();
        CenterCamera();
    }

    private void ShowReward(BlueprintReward reward) => _rewardEffects.EnableMultipleEffects(null, null,
        (reward.Soft, "soft"), (reward.Hard, "hard"), (reward.Medals, "medals"), (reward.Exp, "exp"), (reward.ParkSoft, "parksoft"),
        (reward.Lootbox.Length > 0 ? 1 : 0, reward.Lootbox));
}
