using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Puts the location of a city into its scene, and finds the templates and sounds that belong to it.</summary>
[Pending]
public sealed class BundleController :
    IGetBerryTruckView, IGetPath, IGetTankLoaderView, IGetCapsuleStorageLoaderView, IGetManufacturerLoaderView, IGetWorkshopLoaderView,
    IGetTankStorageLoaderView, IGetOrderLoaderView, IGetOrderTruckView, IGetWorkshopTruckView, IFieldWorkerLoaderView, IGetAudioBundle,
    IGetProducePrefabs
{
    /// <summary>By city.</summary>
    private static readonly (string Bundle, string Template)[] Locations =
    [
        ("location_main", "Location2_Copy"),
        ("location_event_space", "EventSpace_Location"),
        ("location_event_sky", "EventSky_Location"),
        ("location_event_asia", "EventAsia_Location"),
        ("location_event_water", "EventWater_Location"),
    ];

    private readonly CityEventType _city;

    /// <summary>The views of the location are there from now on, for the controllers that are made next. A scene may also hold it already.</summary>
    public BundleController(CityEventType city)
    {
        _city = city;
        var (bundle, template) = Locations[(int)city];
        if (Scenes.Active.Roots.Any(root => root.Name.Contains(template, StringComparison.Ordinal))) return;
        if (AssetBundleLoader.GetAsset<SceneObject>(bundle, template) is { } location) SceneObject.Copy(location);
    }

    public ISoundClip? GetAudioClipByName(string id) => Sounds.Find(_city == CityEventType.None ? id : $"{id}@{_city.ToString().ToLowerInvariant()}");
}
