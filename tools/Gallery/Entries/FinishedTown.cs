/*
 * Assembles the factory town in its finished state and parks vehicles at chosen points of its
 * roads. Build lets Complete switch every building site to its built form and equip the machines,
 * raises the location to the full tier, and then sets down the vehicles. Complete can also be used
 * alone on another location, which then keeps its tier and gets no vehicles.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The factory's town when everything is bought, with vehicles on its roads: it shows whether there is room for all.</summary>
internal static class FinishedTown
{
    /// <summary>The first at which the factory has its full size.</summary>
    private const int Tier = 6;

    /// <summary>Vehicles at places of their roads.</summary>
    private static readonly (string Road, int Place, string Model)[] Vehicles =
    [
        ("FieldTruckPath", CommonData.BushStorageIndex[0], "transport/truck"),
        ("FieldTruckPath", CommonData.BerryTruckUnloadStorageIndex, "transport/truck.blue.full"),
        ("FieldTruckPath", CommonData.BerryTruckTutorialSpawnIndex, "transport/truck.gold"),
        ("FieldTruckPath", CommonData.BerryTruckParkingIndex[3], "transport/truck.teal"),
        ("TankLoaderPath", CommonData.TankLoaderLoadIndex, "transport/loader.red.full"),
        ("CapsuleToStorageLoaderPath", CommonData.PitIndex, "transport/barrel_loader"),
        ("ManufactureLoaderPath", CommonData.StorageLoadingIndex[0], "transport/loader.orange"),
        ("ManufactureLoaderPath", CommonData.OvenLoaderParkingIndex[0], "transport/loader.orange"),
        ("ManufactureLoaderPath", CommonData.OvenLoaderParkingIndex[1], "transport/loader.orange"),
        ("WarehouseLoaderPathPrestige6", CommonData.ManufacturingLoadingIndexes[8], "transport/loader"),
        ("WarehouseLoaderPathPrestige6", CommonData.ManufacturingStorageIndexes[1], "transport/loader"),
        ("OrderLoaderPath", CommonData.OrderLoaderTruckIndex, "transport/loader.blue"),
        ("OrderTruckPath", CommonData.OrderTruckWarehouseParking, "transport/van.blue"),
        ("WorkshopLoaderPath", CommonData.WorkshopLoaderParkingIndex, "transport/loader.teal"),
        ("WorkshopTruckPath", CommonData.WorkshopTruckIdleParking, "transport/van.teal"),
    ];

    public static SceneObject Build()
    {
        var location = Complete(FactoryTown.Build());
        location.Get<LocationView>()!.SetLocationTier(Tier);
        // The same road data that guides moving vehicles gives position and heading here, so a
        // crowded spot in the picture is one in the game as well. Each index must exist on its
        // road: a missing point has no value to read, and the build fails.
        foreach (var (road, place, model) in Vehicles)
        {
            // The vehicle hangs below the location but is placed by its world position, as the
            // next line does not use the local one.
            var vehicle = new SceneObject(model, location).Add(new ModelView { Model = model, Use = ModelUse.Travelling }).Pose;
            (vehicle.Position, vehicle.Rotation) = FactoryRoads.Build(road).GetPositionAndRotationAtIndex(place)!.Value;
        }
        return location;
    }

    /// <summary>Builds all machines and tanks of a location.</summary>
    public static SceneObject Complete(SceneObject location)
    {
        location.Get<LocationView>()!.SetIsSecondTankBuilt(true);
        Finish(location);
        Improve(location);
        return location;
    }

    /// <summary>
    /// Walks the whole tree. An object named "site" is hidden and one named "built" is shown, while
    /// other names keep their state. The names are thus a contract with the code that builds the
    /// town: a renamed part would stay as it was.
    /// </summary>
    private static void Finish(SceneObject thing)
    {
        if (thing.Name is "site" or "built") thing.SetActive(thing.Name == "built");
        foreach (var part in thing.Children) Finish(part);
    }

    /// <summary>The first line has the best machines, and all have managers.</summary>
    private static void Improve(SceneObject location)
    {
        foreach (var machine in location.GetAllBelow<ManufacturerView>())
        {
            // Grades fall as the id rises: with three grades, machines 0, 1 and 2 get grades 2, 1
            // and 0. Ids must stay below Machines.Grades, or the grade turns negative.
            machine.UpdateGrade(Machines.Grades - 1 - machine.Id, playAnimation: false, currentProgress: 0);
            // Managers count from 1 here, since 0 leaves a machine without one.
            machine.SetActiveManager(machine.Id + 1);
            machine.BuyManufacture(playAnimation: false);
        }
    }
}
