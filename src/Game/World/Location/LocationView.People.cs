using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Who can be met in the location: the investor, and managers with a place of their own.</summary>
public sealed partial class LocationView
{
    private InvestorView? _investorView;

    /// <summary>He comes dressed for the event or the season that is set when he is first asked for.</summary>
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
        ManagerPlace(type)?.Object.GetBelow<ManagerModelEffect>(inactiveToo: true) ?? throw new ArgumentException($"Manager effect not found for {type}");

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
