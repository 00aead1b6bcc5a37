using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The location as a whole: how it looks at each tier, in each season, and while a city event goes on.</summary>
public sealed partial class LocationView : Component, IManagerViews
{
    /// <summary>The arrow is always seen as large as it is at this zoom.</summary>
    private const float ZoomOfArrow = 52;

    private CityEventType _currentCityEvent;
    private CityEnvironmentType _cityEnvironment;
    private bool _buildingArrowTutorialEnabled;
    private InvestorView? _investorView;

    public bool IsNewYear => _cityEnvironment == CityEnvironmentType.NewYear;

    /// <summary>The factory grows at the third tier and at the sixth. Cities of events have no tiers.</summary>
    public void SetLocationTier(int tier)
    {
        if (_currentCityEvent != CityEventType.None) return;
        bool isFirst = tier < 3, isThird = tier > 5, isSecond = !isFirst && !isThird;
        _warehouseWall1.SetActiveOptimize(isFirst);
        _warehouseWall2.SetActiveOptimize(isSecond);
        _warehouseWall3.SetActiveOptimize(isThird);
        _gp2AreaSeparator.SetActiveOptimize(isFirst);
        _gp2AreaRoad.SetActiveOptimize(!isFirst);
        _gp2AreaRoadBorder.SetActiveOptimize(isSecond);
        _gp3AreaRoad.SetActiveOptimize(isThird);
        _gp3AreaRoadBorder.SetActiveOptimize(isThird);
        _gp3DisableObjects.SetActiveAll(!isThird);
        if (_roadBanner?.Pose is { } banner) banner.Position = banner.Position with { Z = _roadBannerZs[isFirst ? 0 : isSecond ? 1 : 2] };
    }

    /// <summary>Whatever is set first stays.</summary>
    public void SetEventOrEnvironment(CityEventType eventType, CityEnvironmentType environment)
    {
        if (_currentCityEvent != CityEventType.None || _cityEnvironment != CityEnvironmentType.None) return;
        (_currentCityEvent, _cityEnvironment) = (eventType, environment);
        foreach (var (season, props) in _eventProps) props.SetActiveOptimize(season == environment);
        foreach (var (season, hidden) in _disableForEnvironmentType)
            if (season == environment) hidden.SetActiveOptimize(false);
        Get<LocationNewYearMeshChanger>()?.SetNewYear(IsNewYear);
    }

    /// <summary>One thing more appears with each reward that is reached.</summary>
    public void SetEventProgressView(int progressIndex)
    {
        _disableOnEventProgressStart.SetActiveAll(progressIndex == 0);
        for (int i = 0; i < _eventProgressObjects.Length; i++) _eventProgressObjects[i].SetActiveOptimize(i < progressIndex);
    }

    /// <param name="arrowPosition">Seen from the location's middle.</param>
    public void EnableTutorialArrow(Vector3 arrowPosition)
    {
        _buildingArrowTutorialEnabled = true;
        _tutorialArrow.Pose.LocalPosition = arrowPosition;
        _tutorialArrow.Pose.LocalScale = new Vector3((ViewHolder.GetView<MainCameraView>()?.Camera.Size ?? ZoomOfArrow) / ZoomOfArrow);
        _tutorialArrow.Object.SetActive(true);
        _tutorialArrow.SetTrigger(TutorialArrow.Appear);
    }

    public void DisableTutorialArrow()
    {
        if (!_buildingArrowTutorialEnabled) return;
        _tutorialArrow.Object.SetActive(false);
        _tutorialArrow.SetTrigger(TutorialArrow.Dissapear);
    }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    // ---------- buildings; those of a production line are counted from 0 ----------

    public OvenManufacturerView GetOvenManufacturerView(int id) => _ovenManufacturerViews[id];

    public PanelSlicingManufacturerView GetSlicingManufacturerView(int id) => _slicingManufacturerViews[id];

    public PanelTemperingManufacturerView GetTemperingManufacturerView(int id) => _temperingManufacturerViews[id];

    public RecyclingTankView GetRecyclingTankView(int id) => _recyclingTanksBase.GetTankView(id);

    public void SetIsSecondTankBuilt(bool value) => _recyclingTanksBase.SetIsSecondTankBuilt(value);

    public RecyclingBoxStorageView GetRecyclingBoxStorageView(int id) => _recyclingBoxesStoragesViews.GetStorageView(id);

    public CapsuleStorageView GetCapsuleStorageView(int id) => _capsuleStoragesViews.GetStorageView(id);

    public WarehouseView GetWarehouseView() => _warehouseView;

    /// <summary>Not every location has one.</summary>
    public WorkshopView? GetWorkshopView() => _workshopView;

    /// <summary>Not every location has a board.</summary>
    public DiceGameRoot? GetDiceGameRoot() => _diceGameRoot;

    /// <summary>Only the factory has the chests.</summary>
    public MiniGameRoot? GetMiniGameRoot() => _miniGameRoot;

    /// <summary>It brings berries; not every location has one.</summary>
    public HelicopterAnimations? GetAddBerriesHelicopter() => _addBerriesHelicopter;

    // ---------- people ----------

    /// <summary>The investor, dressed for the event or the season that is set at the first call.</summary>
    public InvestorView GetInvestorView()
    {
        if (_investorView is null) InstantiateInvestor();
        return _investorView!;
    }

    public bool HasManagerView(string id) => ManagerPlace(id) is not null;

    /// <summary>Not every manager can be seen.</summary>
    public void SetManagerViewActive(string id, bool value) => ManagerPlace(id)?.SetActiveManager(value ? 1 : 0);

    /// <summary>What a manager who gives rewards shows overhead.</summary>
    public ManagerModelEffect ManagerEffect(string type) =>
        ManagerPlace(type)?.Object.GetBelow<ManagerModelEffect>(inactiveToo: true)
            ?? throw new ArgumentException($"Manager effect not found for {type}");

    private ManagerView? ManagerPlace(string id) => Array.Find(_managerViews, view => view.Object.Name == id);

    private void InstantiateInvestor()
    {
        _investorView?.Object.Destroy();
        var template = _currentCityEvent != CityEventType.None
            ? _investorEventViews.GetValueOrDefault(_currentCityEvent) ?? _investorEventViews[CityEventType.None]
            : _investorViews.GetValueOrDefault(_cityEnvironment) ?? _investorViews[CityEnvironmentType.None];
        _investorView = SceneObject.Copy(template, _investorRoot);
    }
}
