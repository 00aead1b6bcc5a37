using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The roads of all fleets over the town, as a map shows them: dots where they bend, and the numbers of their places.</summary>
internal static class Roads
{
    private const float Step = .05f;

    private static readonly Sprite White = new("dot", new(8), new Plate(new PlateLayer("FFFFFF", "FFFFFF")));

    private static readonly (RoadPath Road, Colour Colour)[] Fleets =
    [
        (FactoryRoads.ForBerryTrucks(), "E02050"),
        (FactoryRoads.ForTankStorageLoaders(), "1060E0"),
        (FactoryRoads.ForTankToPitLoaders(), "8020C0"),
        (FactoryRoads.ForOvenLoaders(), "E07010"),
        (FactoryRoads.ForManufacturingLoaders(6), "109060"),
        (FactoryRoads.ForOrderLoaders(), "C01010"),
        (FactoryRoads.ForOrderTrucks(), "2030A0"),
        (FactoryRoads.ForWorkshopLoaders(), "B000B0"),
        (FactoryRoads.ForWorkshopTrucks(), "404040"),
    ];

    [Entry("roads", "all", "berries", "yard", "works", "warehouse", "workshop")]
    private static void Show(Stage stage)
    {
        SceneObject.Copy(FactoryTown.Build(), stage.Root);
        var (east, north, width) = stage.View.State switch
        {
            "berries" => (-108, -40, 140),
            "yard" => (-78, 65, 130),
            "works" => (-75, 160, 95),
            "warehouse" => (-50, 225, 110),
            "workshop" => (-155, 150, 130),
            _ => (-105, 80, 360),
        };
        var camera = stage.Look(FactoryTown.ToWorld(east, north), width);
        camera.Pose.LocalRotation = Turn.FromAngles(90, FactoryTown.StreetYaw, 0);
        camera.Pose.LocalPosition = FactoryTown.ToWorld(east, north, 400);
        foreach (var (road, colour) in Fleets)
            foreach (var node in road.Nodes)
            {
                foreach (int next in node.NeighborIndexes.Where(next => next < node.Index))
                {
                    var curve = new RoadCurve(node, road.Nodes.First(other => other.Index == next));
                    for (float time = 0; time < 1; time += Step) Dot(curve.PointAt(time), colour, 5);
                }
                Dot(node.Position, colour, 10);
                stage.Area.Label($"{node.Index}", 20).At(At(node.Position).X + 4, At(node.Position).Y, from: Corner.BottomLeft);
            }

        void Dot(Vector3 place, Colour colour, float size) =>
            SceneObject.Ui("dot", stage.Area.Object).Add(new Image { Sprite = White, Colour = colour }).At(At(place).X - size / 2, At(place).Y - size / 2, size, size, Corner.BottomLeft);

        Vector2 At(Vector3 place)
        {
            var point = camera.ToViewport(place);
            return new Vector2(point.X, point.Y) * stage.Area.Rect.Size;
        }
    }
}
