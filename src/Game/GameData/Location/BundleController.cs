namespace Velmora.Game;

/// <summary>Puts the location of a city into its scene, and finds the templates and sounds that belong to it.</summary>
[Pending]
public sealed class BundleController :
    IGetBerryTruckView, IGetPath, IGetTankLoaderView, IGetCapsuleStorageLoaderView, IGetManufacturerLoaderView, IGetWorkshopLoaderView,
    IGetTankStorageLoaderView, IGetOrderLoaderView, IGetOrderTruckView, IGetWorkshopTruckView, IFieldWorkerLoaderView, IGetAudioBundle,
    IGetProducePrefabs;
