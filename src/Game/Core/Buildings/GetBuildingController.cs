/*
 * Keeps buildings by their id and passes news of added and upgraded ones to its listeners.
 */
namespace Velmora.Game;

/// <summary>The registry of buildings.</summary>
public sealed class GetBuildingController : IGetBuilding
{
    private readonly Dictionary<string, IBuilding> _buildings = [];
    private Action<IBuilding>? _onBuildingBuilt, _onBuildingUpgrade;

    public IBuilding GetBuilding(string id) => _buildings.GetValueOrDefault(id, EmptyBuilding.Instance);

    public void AddBuilding(IBuilding building)
    {
        // Stored before the listeners are told, so they can already find it by id.
        _buildings[building.StringID] = building;
        _onBuildingBuilt?.Invoke(building);
    }

    public void UpgradeBuilding(IBuilding building) => _onBuildingUpgrade?.Invoke(building);

    public void SetOnBuildingAdded(Action<IBuilding> callback) => _onBuildingBuilt += callback;

    public void SetOnBuildingUpgrade(Action<IBuilding> callback) => _onBuildingUpgrade += callback;

    /// <summary>
    /// The cast to a nullable number makes Max give null, not throw, when nothing is built.
    /// </summary>
    public int MaxBuiltItem() =>
        _buildings.Values.Where(static building => building.IsBuilt).Max(static building => (int?)building.AnalyticsItemNumber) ?? 0;
}
