using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The factory's town when everything is bought, with vehicles on all of its roads: it shows whether there is room for all.</summary>
internal static class FinishedTown
{
    private static readonly string[] Gone = ["site", "for sale 2", "for sale 3", "for sale 4", "second area fence", "third area closed", "builders' crane", "tutorial arrow"];

    /// <summary>Vehicles, each at a place of its roads.</summary>
    private static readonly (RoadPath Roads, (string Model, int Place)[] Vehicles)[] Fleets =
    [
        (FactoryRoads.ForBerryTrucks(), [("truck.full", 3), ("truck.blue", 12), ("truck.gold.full", 6), ("truck.teal", 21), ("truck.full", 32)]),
        (FactoryRoads.ForTankStorageLoaders(), [("loader.full", 3)]),
        (FactoryRoads.ForTankToPitLoaders(), [("barrel_loader", 11)]),
        (FactoryRoads.ForOvenLoaders(), [("loader.red.full", 13), ("loader.red", 11)]),
        (FactoryRoads.ForManufacturingLoaders(6), [("loader.orange.full", 19), ("loader.orange", 14)]),
        (FactoryRoads.ForOrderLoaders(), [("loader.teal.full", 7)]),
        (FactoryRoads.ForOrderTrucks(), [("van.blue", 5)]),
        (FactoryRoads.ForWorkshopLoaders(), [("loader.blue.full", 13)]),
        (FactoryRoads.ForWorkshopTrucks(), [("van.gold", 5)]),
    ];

    public static SceneObject Build()
    {
        var location = FactoryTown.Build();
        Finish(location);
        Improve(location);
        foreach (var (roads, vehicles) in Fleets)
            foreach (var (model, place) in vehicles)
            {
                var vehicle = new SceneObject(model, location);
                (vehicle.Pose.Position, vehicle.Pose.Rotation) = roads.GetPositionAndRotationAtIndex(place)!.Value;
                vehicle.Add(new ModelView { Model = $"transport/{model}", Use = ModelUse.Travelling });
            }
        return location;
    }

    private static void Finish(SceneObject thing)
    {
        if (thing.Name.StartsWith("warehouse wall", StringComparison.Ordinal)) return;
        thing.SetActive(!Gone.Contains(thing.Name));
        if (thing.Get<ModelView>() is { } view) view.Model = view.Model.Replace(".empty", "", StringComparison.Ordinal);
        foreach (var part in thing.Children) Finish(part);
    }

    /// <summary>The first line has the best machines, and all have managers.</summary>
    private static void Improve(SceneObject location)
    {
        foreach (var (kind, build) in new Dictionary<string, Func<SceneObject, int, FactoryAnimation>>
        {
            ["oven"] = Machines.Oven, ["slicer"] = Machines.Slicer, ["temperer"] = Machines.Temperer, ["tank"] = Machines.Tank,
        })
            for (int line = 0; location.FindChildRecursive($"{kind} {line + 1}")?.GetBelow<FactoryAnimation>(inactiveToo: true) is { } machine; line++)
            {
                var place = machine.Object.Parent!;
                machine.Object.Destroy();
                build(place, Machines.Grades - 1 - line).SetActiveManager(line + 1);
            }
    }
}
