using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The location as a whole: how it looks at each tier, in each season, and while a city event goes on.</summary>
public sealed partial class LocationView :
    Component, IGetManufacturerView, IGetRecyclingView, IGetCapsuleStorageLocationView, IGetWarehouse, ILocationView, IGetWorkshop,
    IGetBerriesHelicopter, IGetInvestorView, IManagerViews
{
    private CityEventType _currentCityEvent;
    private CityEnvironmentType _cityEnvironment;
    private bool _buildingArrowTutorialEnabled;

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
        Get<LocationNewYearMeshChanger>()?.SetNewYear(environment == CityEnvironmentType.NewYear);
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
}
