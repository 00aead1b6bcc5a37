/*
 * Samples the ways of nine fleets on paper and checks three things: that they follow the traffic
 * and turn smoothly, that no standing model is in the way, and, for six of them, how long a round
 * is. A fleet joins a vehicle model, a road graph and rounds of numbered places; Legs turns each
 * stretch between two places into positions and rotations half a unit apart. Obstacles cuts the
 * town's models at bumper height into points, sorted by ground squares, to hold against those
 * samples. Faults are gathered first, so one run names them together.
 */
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Art.Tests;

/// <summary>Drives every fleet through the town on paper.</summary>
public sealed class RoadTests
{
    /// <summary>Units from one look at a vehicle to the next.</summary>
    private const float Step = .5f;

    /// <summary>Between them a vehicle turns by no more than some 20 degrees.</summary>
    private const float Smooth = .985f;

    /// <summary>Heights at which a vehicle would meet what stands in its way, above the lowest street.</summary>
    private static readonly float[] Bumpers = [2.4f, 4.4f];

    /// <summary>
    /// Beginnings of model names. Such a model leaves no outline among the obstacles, but the
    /// children of its object are still looked at, unlike those of an object named in Temporary.
    /// </summary>
    private static readonly string[] Movable = ["people/", "office/dog", "farm/hen", "transport/"];

    /// <summary>What disappears before anybody drives there, and what is only carried to a place by its fleet.</summary>
    private static readonly string[] Temporary = ["for sale", "site", "second area", "third area closed"];

    /// <summary>
    /// Each round ends at the place it starts from, so the way home is checked too. The queries
    /// join each choice with each other: 2 trucks and 3 fields would make 6 rounds. Legs then drops
    /// the stretches they share.
    /// </summary>
    private static readonly Dictionary<string, Fleet> Fleets = new()
    {
        ["berry truck"] = new("transport/truck", FactoryRoads.ForBerryTrucks(),
            from truck in CommonData.BerryTruckParkingIndex
            from field in CommonData.BushStorageIndex
            select (int[])[truck, field, CommonData.BerryTruckUnloadStorageIndex, CommonData.BerryTruckDecisionPointIndex, truck]),
        ["tank loader"] = new("transport/loader", FactoryRoads.ForTankStorageLoaders(),
            from tank in CommonData.TankLoaderUnloadIndexes
            select (int[])[CommonData.TankLoaderParkIndex, CommonData.TankLoaderLoadIndex, tank, CommonData.TankLoaderParkIndex]),
        ["pit loader"] = new("transport/barrel_loader", FactoryRoads.ForTankToPitLoaders(),
            from tank in CommonData.TankIndex select (int[])[CommonData.ParkingIndex, tank, CommonData.PitIndex, CommonData.ParkingIndex]),
        ["oven loader"] = new("transport/loader", FactoryRoads.ForOvenLoaders(),
            from loader in CommonData.OvenLoaderParkingIndex
            from oven in CommonData.OvenUnloadingIndex
            select (int[])[loader, CommonData.StorageLoadingIndex[0], oven, loader]),
        ["warehouse loader"] = new("transport/loader", FactoryRoads.ForManufacturingLoaders(6),
            from loader in (int[])[0, 1]
            from store in CommonData.ManufacturingLoadingIndexes
            from stack in CommonData.ManufacturingStorageIndexes
            select (int[])[CommonData.ManufacturingDecisionPointIndexes[loader], store, stack, CommonData.ManufacturingDecisionPointIndexes[loader]]),
        ["order loader"] = new("transport/loader", FactoryRoads.ForOrderLoaders(),
            from stack in CommonData.OrderLoaderStorageIndex
            select (int[])[CommonData.OrderLoaderDecisionPointIndex, stack, CommonData.OrderLoaderTruckIndex, CommonData.OrderLoaderDecisionPointIndex]),
        ["order truck"] = new("transport/van", FactoryRoads.ForOrderTrucks(),
            [[CommonData.OrderTruckLeaving, CommonData.OrderTruckWarehouseEntrance, -CommonData.OrderTruckWarehouseParking, CommonData.OrderTruckLeaving]]),
        ["workshop loader"] = new("transport/loader", FactoryRoads.ForWorkshopLoaders(),
            from stack in CommonData.WorkshopLoaderStorageIndex
            from end in (int[][])
            [
                [CommonData.WorkshopLoaderUnloadToTruckIndex, -CommonData.WorkshopLoaderTurnNearTruckIndex, CommonData.WorkshopLoaderDecisionPointNearTruckIndex],
                [CommonData.WorkshopLoaderUnloadToBuildingIndex, -CommonData.WorkshopLoaderTurnNearBuildingIndex, CommonData.WorkshopLoaderDecisionPointNearBuildingIndex],
            ]
            select (int[])[CommonData.WorkshopLoaderParkingIndex, stack, .. end, CommonData.WorkshopLoaderParkingIndex]),
        ["workshop truck"] = new("transport/van", FactoryRoads.ForWorkshopTrucks(),
            [[CommonData.WorkshopTruckIdleParking, CommonData.WorkshopTruckLoadingParking, CommonData.WorkshopTruckIdleParking]]),
    };

    /// <summary>
    /// Field initializers run before this body, so Fleets may hold model names but must not look a
    /// model up; Size does that when a test asks.
    /// </summary>
    static RoadTests() => Art.Register();

    public static TheoryData<string> Names => [.. Fleets.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Nobody_drives_against_the_traffic_or_turns_on_the_spot(string fleet)
    {
        var faults = new SortedSet<string>();
        foreach (var (leg, _, rotations) in Fleets[fleet].Legs)
        {
            // A leg 3 7 9 is checked as the roads 3 to 7 and 7 to 9. Equal costs both ways pass.
            if (leg.Zip(leg.Skip(1)).Any(road => Cost(road.First, road.Second) > Cost(road.Second, road.First))) faults.Add(Name(leg));
            // The dot product is the cosine of half the angle between two rotations: .985 belongs
            // to about 10 degrees, so to a turn of 20. Abs is needed because a quaternion and its
            // negative are the same rotation. Sample 7 lies at 3.5 units and is reported as 3.
            for (int i = 1; i < rotations.Count; i++)
                if (MathF.Abs(Quaternion.Dot(rotations[i - 1], rotations[i])) < Smooth) faults.Add($"{Name(leg)}: {i / 2}");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        float Cost(int from, int to)
        {
            // Both ends of a road must list each other as neighbours, because the cost is asked
            // for in both directions and IndexOf gives -1 for a stranger.
            var place = Fleets[fleet].Roads.Nodes.First(node => node.Index == from);
            return place.Weights[place.NeighborIndexes.IndexOf(to)];
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Nothing_stands_in_the_way(string fleet)
    {
        var faults = new SortedDictionary<string, string>();
        var (low, high) = Fleets[fleet].Size;
        foreach (var (leg, places, rotations) in Fleets[fleet].Legs)
            for (int i = 0; i < places.Count; i++)
            {
                // Points are turned into the vehicle's own axes, where its size is a plain box.
                // Height is left out of the comparison below, since the points were already cut at
                // bumper height.
                var back = Quaternion.Inverse(rotations[i]);
                foreach (var (name, at) in Obstacles.Near(places[i]))
                {
                    var seen = Vector3.Transform(at - places[i], back);
                    if (seen.X > low.X && seen.X < high.X && seen.Z > low.Z && seen.Z < high.Z) faults[$"{name} at {Plan(at)}"] = Name(leg);
                }
            }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static string Name(IEnumerable<int> leg) => string.Join(' ', leg);

    /// <summary>The speeds in the designers' sheet count on it.</summary>
    [Theory]
    [InlineData("berry truck", 360)]
    [InlineData("tank loader", 55)]
    [InlineData("pit loader", 81)]
    [InlineData("oven loader", 126)]
    [InlineData("warehouse loader", 203)]
    [InlineData("order loader", 48)]
    public void Rounds_are_as_long_as_the_speeds_expect(string fleet, float length)
    {
        // Each sample counts as half a unit, the one at 0 included: 10.2 units give 21 samples and
        // so 10.5. Legs are found again by their first and last place, which works because the
        // fleets listed above negate no place in their rounds.
        var legs = Fleets[fleet].Legs.ToDictionary(static leg => (leg.Leg[0], leg.Leg[^1]), static leg => leg.Places.Count * Step);
        float average = Fleets[fleet].Rounds.Average(round => round.Zip(round.Skip(1)).Sum(leg => legs[(leg.First, leg.Second)]));
        Assert.InRange(average, length * .95f, length * 1.05f);
    }

    /// <summary>Roughly, on the plan of the town.</summary>
    private static Vector2 Plan(Vector3 world)
    {
        const float About = 4;
        // Takes back the angle of the streets, then rounds to steps of 4, so 13.1 becomes 12.
        var at = Vector3.Transform(world, Turn.FromAngles(0, -FactoryTown.StreetYaw, 0));
        return new(MathF.Round(at.X / About) * About, MathF.Round(at.Z / About) * About);
    }

    /// <param name="Rounds">Places one after another; a negative one is reached in reverse.</param>
    private sealed record Fleet(string Model, RoadPath Roads, IEnumerable<int[]> Rounds)
    {
        public (Vector3 Low, Vector3 High) Size => (Models.Find(Model)!.Vertices.Select(v => v.Position).Aggregate(Vector3.Min),
            Models.Find(Model)!.Vertices.Select(v => v.Position).Aggregate(Vector3.Max));

        public IEnumerable<(IReadOnlyList<int> Leg, List<Vector3> Places, List<Quaternion> Rotations)> Legs
        {
            get
            {
                var graph = new WaypointsGraph(Model, Roads.Nodes, 2);
                foreach (var (from, to) in Rounds.SelectMany(round => round.Zip(round.Skip(1))).Distinct())
                {
                    // The sign only tells how a place is reached, so the search drops it, while
                    // Distinct still keeps 5 to 8 and 5 to -8 apart. Only the destination's sign
                    // counts: a place entered in reverse is left forwards.
                    var way = graph.GetPath(new(Math.Abs(from), Math.Abs(to)));
                    Assert.NotNull(way);
                    var traveller = new PathTraveler(way);
                    var (places, rotations) = (new List<Vector3>(), new List<Quaternion>());
                    for (float distance = 0; distance <= way.CumulativeLength[^1]; distance += Step)
                    {
                        var (place, rotation) = traveller.GetPointAndRotationOnPath(distance, null, to < 0);
                        places.Add(place);
                        rotations.Add(rotation);
                    }
                    yield return (way.Indexes, places, rotations);
                }
            }
        }
    }

    /// <summary>Where standing things of the town would scratch a vehicle, by squares of the ground.</summary>
    private static class Obstacles
    {
        /// <summary>
        /// Near looks at nine squares and so finds each point within 8 units on either axis. A
        /// vehicle that reached farther from its own origin would need larger squares.
        /// </summary>
        private const float Square = 8;

        private static readonly Dictionary<(int, int), List<(string Name, Vector3 At)>> All = [];

        static Obstacles() => Add(FactoryTown.Build());

        public static IEnumerable<(string Name, Vector3 At)> Near(Vector3 at)
        {
            var (x, z) = SquareOf(at);
            for (int i = -1; i <= 1; i++)
                for (int j = -1; j <= 1; j++)
                    foreach (var obstacle in All.GetValueOrDefault((x + i, z + j), [])) yield return obstacle;
        }

        /// <summary>
        /// Floor and not a bare cast, which rounds towards zero and would put both -3 and 3 into
        /// square 0.
        /// </summary>
        private static (int, int) SquareOf(Vector3 at) => ((int)MathF.Floor(at.X / Square), (int)MathF.Floor(at.Z / Square));

        private static void Add(SceneObject thing)
        {
            if (Temporary.Any(name => thing.Name.StartsWith(name, StringComparison.Ordinal))) return;
            if (thing.Get<ModelView>() is { Use: ModelUse.Standing } view && !Movable.Any(view.Model.StartsWith) && Models.Find(view.Model) is { } mesh)
                foreach (float height in Bumpers) Cut(view, mesh, height);
            foreach (var child in thing.Children) Add(child);
        }

        /// <summary>Adds the outline of a model at a height.</summary>
        private static void Cut(ModelView view, Mesh mesh, float height)
        {
            var place = view.Pose.LocalToWorld;
            var corners = mesh.Vertices.Select(vertex => Vector3.Transform(vertex.Position, place)).ToArray();
            if (corners.Length == 0 || corners.Max(corner => corner.Y) < height) return;
            for (int i = 0; i < mesh.Indices.Count; i += 3)
            {
                var cut = new List<Vector3>();
                for (int side = 0; side < 3; side++)
                {
                    Vector3 a = corners[mesh.Indices[i + side]], b = corners[mesh.Indices[i + (side + 1) % 3]];
                    // A side crosses the height when exactly one end is above it, so a triangle
                    // gives no points or two, and the division never meets equal heights. Between
                    // 2 and 4, a cut at 2.4 lies at .2 of the side.
                    if (a.Y > height != b.Y > height) cut.Add(Vector3.Lerp(a, b, (height - a.Y) / (b.Y - a.Y)));
                }
                if (cut is not [var from, var to]) continue;
                // Points lie at most half a unit apart: a cut of 1.2 takes 3 steps and 4 points.
                // One of no length takes 0 steps, and Max then keeps 0 from being divided by 0.
                int steps = (int)MathF.Ceiling(Vector3.Distance(from, to) / Step);
                for (int step = 0; step <= steps; step++)
                {
                    var at = Vector3.Lerp(from, to, step / MathF.Max(1, steps));
                    if (!All.TryGetValue(SquareOf(at), out var square)) All[SquareOf(at)] = square = [];
                    square.Add((view.Model, at));
                }
            }
        }
    }
}
