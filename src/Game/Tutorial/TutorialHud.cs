using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What lessons take from the player while they run, and what they give him as he learns. What a city lacks is left out.</summary>
internal sealed class TutorialHud
{
    /// <summary>While a lesson runs, only the lesson opens these.</summary>
    private static readonly Type[] BlockedWindows =
    [
        typeof(SettingsWindow),
        typeof(AdsCampaignWindow),
        typeof(ManufacturePanelView),
        typeof(ShopWindow),
        typeof(StatisticsView),
        typeof(LeaderboardWindow),
        typeof(PrestigeWindow),
        typeof(WarehouseUiView),
        typeof(BattlePassWindow),
        typeof(BattlePassActionOfferWindow),
        typeof(BattlePassBigActionOfferWindow),
        typeof(ParkCampaignOfferWindow),
        typeof(VipClubOfferWindow),
        typeof(SpecialOfferWindow),
        typeof(WorkshopCampaignOfferWindow),
        typeof(CityEventsRewardsWindow),
        typeof(PlayerOfficeInventoryWindow),
        typeof(AutoPlayResultsPanel),
        typeof(InsufficientGameMovesPopup),
        typeof(EventStartOfferWindow),
        typeof(EventOfferPanel),
        typeof(EventSetOfferWindow),
        typeof(EventSetCubesOfferWindow),
        typeof(SuperSetOfferWindow),
        typeof(EventLegendaryOfferPanel),
        typeof(EventBigLegendaryOfferWindow),
    ];

    private static readonly Type[] BlockedButtons =
    [
        typeof(IdleTransportButton),
        typeof(ActivatePigBankPanelButton),
        typeof(ActivateSpecialDeliveryButton),
        typeof(ActivateCityEventButton),
        typeof(ActivateDailyPanelButton),
        typeof(ActivateWorkshopCampaignOffer),
        typeof(ActivateLegendaryEventOfferButton),
        typeof(CascadeOfferActivateButton),
        typeof(ActivateDiceGameButton),
        typeof(ActivateMiniGameButton),
        typeof(ActivateEventStartOffer),
        typeof(ActivateSetEventOfferButton),
        typeof(ActivateEventBigLegendaryOfferButton),
        typeof(LeaveEventButton),
        typeof(ActivateCrossPromoWindowButton),
    ];

    /// <summary>Seconds between two things that come to the HUD after a lesson, so that the player can take in each.</summary>
    private const double Pace = 20;

    /// <summary>Each is shown once a lesson is over, in the cities that it belongs to; what matters first comes first.</summary>
    private static readonly (Type View, TutorialStep After, Cities In)[] Earned =
    [
        (typeof(ActivateProductionWindowButton), TutorialStep.HireBerryTruck, Cities.All),
        (typeof(TasksWindowView), TutorialStep.HireBerryTruck, Cities.All),
        (typeof(ActivateWarehousePanelButton), TutorialStep.HireBerryTruck, Cities.All),
        (typeof(ActivatePrestigeWindowButton), TutorialStep.HireBerryTruck, Cities.Factory),
        (typeof(ActivateFactoryAdCampaignPanelButton), TutorialStep.HireBerryTruck, Cities.All),
        (typeof(ActivatePigBankPanelButton), TutorialStep.HireBerryTruck, Cities.All),
        (typeof(ActivateShopWindowButton), TutorialStep.HireBerryTruck, Cities.All),
        (typeof(ActivateWorkshopButton), TutorialStep.HireBerryTruck, Cities.Factory),
        (typeof(ActivatePlayerOfficeInventory), TutorialStep.HireBerryTruck, Cities.Factory),
        (typeof(GoToParkButton), TutorialStep.HireBerryTruck, Cities.Factory),
        (typeof(LeaveEventButton), TutorialStep.HireBerryTruck, Cities.Events),
        (typeof(ActivateManagersWindowButton), TutorialStep.Managers, Cities.All),
    ];

    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private SideOffersPanel _sideOffers = null!;
    [Inject] private TutorialTapCanvasView _tapCanvas = null!;
    [Inject] private TutorialIndicatorsView _hand = null!;
    [Inject] private TasksWindowView _tasks = null!;

    private readonly List<SceneObject> _arriving = [];
    private double _nextArrival;

    private enum Cities { All, Factory, Events }

    /// <summary>Behind an open window nobody would see a thing come.</summary>
    private bool IsInSight => !_tutorial.IsShowingTutorial && ViewHolder.CurrentPanel is null;

    /// <summary>What a lesson points at comes at once.</summary>
    public void Tick()
    {
        if (_arriving.Count == 0) return;
        if (_hand.Missing is { } wanted && _arriving.Contains(wanted)) Bring(wanted);
        else if (IsInSight && Clock.RealTime >= _nextArrival) Bring(_arriving[0]);
    }

    public void SetUIBlocked(bool value)
    {
        foreach (var window in BlockedWindows.SelectMany(ViewHolder.GetAllViews).Cast<PanelBase>()) window.ForbidOpen(value);
        foreach (var button in BlockedButtons.SelectMany(ViewHolder.GetAllViews).Cast<ActivateButtonBase>()) button.SetInteractable(!value);
        foreach (var task in _tasks.Views) task.SetInteractable(!value);
        _sideOffers.SetInteractable(!value && !_park.IsParkActive);
        _tapCanvas.SetBlocking(value);
    }

    /// <param name="atOnce">Otherwise what is new comes piece by piece.</param>
    public void ShowWhatIsEarned(bool atOnce)
    {
        var here = _cityEvents.InEventCity ? Cities.Events : Cities.Factory;
        foreach (var (type, after, cities) in Earned)
        {
            if (ViewHolder.GetView(type)?.Object is not { } view) continue;
            bool isEarned = _tutorial.IsTutorialStepCompleted(after) && (cities == Cities.All || cities == here);
            if (atOnce || !isEarned) view.SetActive(isEarned);
            else if (!view.ActiveSelf && !_arriving.Contains(view)) _arriving.Add(view);
        }
    }

    private void Bring(SceneObject part)
    {
        _arriving.Remove(part);
        part.SetActive(true);
        part.Pose.PopUp();
        _nextArrival = Clock.RealTime + Pace;
    }
}
