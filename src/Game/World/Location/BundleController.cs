/*
 * Sets up the town when constructed, then answers lookups for roads, vehicles, field workers,
 * sounds and produce. The constructor copies the location out of an asset bundle, whereas the
 * lookups go through Resources or Sounds and can be made after the bundles are unloaded. The city
 * given at the start is passed into most lookups, while produce and the workshop's vehicles have
 * one path for every city. No result is kept here, so each call searches again, and callers must
 * be ready for null.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Puts the location of a city into its scene, and finds the templates and sounds that belong to it. What is missing is none.</summary>
public sealed class BundleController :
    IGetBerryTruckView, IGetPath, IGetTankLoaderView, IGetCapsuleStorageLoaderView, IGetManufacturerLoaderView, IGetWorkshopLoaderView,
    IGetTankStorageLoaderView, IGetOrderLoaderView, IGetOrderTruckView, IGetWorkshopTruckView, IFieldWorkerLoaderView, IGetAudioBundle,
    IGetProducePrefabs
{
    private readonly CityEventType _currentCityEvent;

    /// <summary>The views of the location are there from now on, for the controllers that are made next. A scene may also hold it already.</summary>
    public BundleController(CityEventType city)
    {
        // Stored before anything can return early, because the lookups need the city even when the
        // scene already holds its location.
        _currentCityEvent = city;
        // The enum's number is the index into the list, so the order of CityLocation.All must
        // follow CityEventType; a city without an entry there throws here.
        var (bundle, template, _) = CityLocation.All[(int)city];
        // A root counts if the template's name occurs anywhere in its own, case included, so a
        // copy with something added to its name is still recognised and no second town is laid
        // over it.
        if (Scenes.Active.Roots.Any(root => root.Name.Contains(template, StringComparison.Ordinal))) return;
        if (AssetBundleLoader.GetAsset<SceneObject>(bundle, template) is { } location) SceneObject.Copy(location);
        // The template is as large as the town itself.
        AssetBundleLoader.UnloadBundles();
    }

    public RoadPath? GetTransportPath() => FindRoad("FieldTruckPath");

    public RoadPath? GetTankStorageLoaderPath() => FindRoad("TankLoaderPath");

    public RoadPath? GetTankToPitPath() => FindRoad("CapsuleToStorageLoaderPath");

    public RoadPath? GetOvenToStoragePath() => FindRoad("ManufactureLoaderPath");

    /// <summary>
    /// Each bound is the last tier that uses the road, and the number in the road's name is not
    /// that bound: tier 3 fails the first test and gets Prestige4, tier 6 gets Prestige6, tier 16
    /// gets null. Zero and below fall to the first road.
    /// </summary>
    public RoadPath? GetWarehouseLoaderPath(int locationTier) => locationTier switch
    {
        <= 2 => FindRoad("WarehouseLoaderPathPrestige2"),
        <= 5 => FindRoad("WarehouseLoaderPathPrestige4"),
        <= 15 => FindRoad("WarehouseLoaderPathPrestige6"),
        _ => null,
    };

    public RoadPath? GetOrderLoaderPath() => FindRoad("OrderLoaderPath");

    public RoadPath? GetOrderTruckPath() => FindRoad("OrderTruckPath");

    public RoadPath? GetWorkshopLoaderPath() => FindRoad("WorkshopLoaderPath");

    public RoadPath? GetWorkshopTruckPath() => FindRoad("WorkshopTruckPath");

    public SceneObject? GetTransportViewPrefab() => FindVehicle("TransportView");

    public SceneObject? GetTankLoaderView() => FindVehicle("TankLoaderView");

    public SceneObject? GetStorageLoaderView() => FindVehicle("StorageLoaderView");

    public SceneObject? GetManufacturerLoaderView() => FindVehicle("ManufacturingLoaderView");

    public SceneObject? GetTankStorageLoaderView() => FindVehicle("TankStorageLoaderView");

    public SceneObject? GetOrderLoaderView() => FindVehicle("OrderLoaderView");

    public SceneObject? GetOrderTruckView() => FindVehicle("OrderTruckView");

    /// <summary>
    /// Goes round FindVehicle, so the city has no say in which template is found.
    /// </summary>
    public SceneObject? GetWorkshopLoaderView() => Resources.Find<SceneObject>("Transport/WorkshopLoaderView");

    public SceneObject? GetWorkshopTruckView() => Resources.Find<SceneObject>("Transport/WorkshopTruckView");

    public SceneObject? GetPickerView() => FieldWorkers?.PickerOf(_currentCityEvent);

    public SceneObject? GetWatererView() => FieldWorkers?.WatererOf(_currentCityEvent);

    /// <summary>Event cities have tunes of their own.</summary>
    public ISoundClip? GetAudioClipByName(string id) => Sounds.Find(_currentCityEvent.LookOf(id));

    public SceneObject? GetCapsulePrefab() => FindProduce("CapsulePoolVariant");

    public SceneObject? GetBerryBoxPrefab() => FindProduce("BerryBoxPoolVariant");

    public SceneObject? GetProductType1Prefab() => FindProduce("FinishedProductType1Pooled");

    public SceneObject? GetProductType2Prefab() => FindProduce("FinishedProductType2Pooled");

    public SceneObject? GetProductType3Prefab() => FindProduce("FinishedProductType3Pooled");

    public SceneObject? GetProductType1AnimatedPrefab() => FindProduce("FinishedProductType1AnimatedPooled");

    public SceneObject? GetProductType2AnimatedPrefab() => FindProduce("FinishedProductType2AnimatedPooled");

    public SceneObject? GetProductType3AnimatedPrefab() => FindProduce("FinishedProductType3AnimatedPooled");

    private static FieldWorkerDataSO? FieldWorkers => Resources.Find<FieldWorkerDataSO>(FieldWorkerDataSO.Path);

    /// <summary>Event cities have vehicles of their own look.</summary>
    private SceneObject? FindVehicle(string view) => Resources.Find<SceneObject>(VehicleTemplates.PathOf(view, _currentCityEvent));

    /// <summary>
    /// The same road name is looked up in one of two sets: without an event city the factory's,
    /// otherwise the one shared by the event cities.
    /// </summary>
    private RoadPath? FindRoad(string name) =>
        Resources.Find<RoadPath>(_currentCityEvent == CityEventType.None ? FactoryRoads.PathOf(name) : CityRoads.PathOf(name));

    private static SceneObject? FindProduce(string name) => Resources.Find<SceneObject>($"Produce/{name}");
}
