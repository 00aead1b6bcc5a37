using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.CommonData;

namespace Velmora.Game.Tests;

public class FactoryRoadsTests
{
    /// <summary>A round in an event city may be so many times as long as in the factory, or as short.</summary>
    private const float OnIslands = 1.2f;

    private static readonly int[] Turning = [WorkshopLoaderTurnNearTruckIndex, WorkshopLoaderTurnNearBuildingIndex];

    /// <summary>The places between which each fleet drives forward.</summary>
    private static readonly Dictionary<string, int[]> Stops = new()
    {
        ["FieldTruckPath"] =
        [
            .. BerryTruckParkingIndex, .. BushStorageIndex, BerryTruckUnloadStorageIndex, BerryTruckDecisionPointIndex, BerryTruckTutorialSpawnIndex,
        ],
        ["TankLoaderPath"] = [TankLoaderParkIndex, TankLoaderLoadIndex, .. TankLoaderUnloadIndexes],
        ["CapsuleToStorageLoaderPath"] = [ParkingIndex, PitIndex, .. TankIndex],
        ["ManufactureLoaderPath"] = [.. OvenLoaderParkingIndex, .. StorageLoadingIndex, .. OvenUnloadingIndex],
        ["WarehouseLoaderPathPrestige2"] = WarehouseStops,
        ["WarehouseLoaderPathPrestige4"] = WarehouseStops,
        ["WarehouseLoaderPathPrestige6"] = WarehouseStops,
        ["OrderLoaderPath"] = [OrderLoaderParkingIndex, OrderLoaderTruckIndex, OrderLoaderDecisionPointIndex, .. OrderLoaderStorageIndex],
        ["OrderTruckPath"] = [OrderTruckLeaving, OrderTruckWarehouseEntrance, OrderTruckWarehouseParking],
        ["WorkshopLoaderPath"] =
        [
            WorkshopLoaderParkingIndex, WorkshopLoaderUnloadToTruckIndex, WorkshopLoaderUnloadToBuildingIndex, .. WorkshopLoaderStorageIndex,
            WorkshopLoaderDecisionPointNearTruckIndex, WorkshopLoaderDecisionPointNearBuildingIndex, .. Turning,
        ],
        ["WorkshopTruckPath"] = [WorkshopTruckIdleParking, WorkshopTruckLoadingParking],
    };

    public static IEnumerable<object[]> Roads =>
    [
        .. FactoryRoads.Names.Select(static road => new object[] { road, false }),
        .. CityRoads.Names.Select(static road => new object[] { road, true }),
    ];

    private static int[] WarehouseStops =>
        [.. ManufacturingParkingIndexes, .. ManufacturingDecisionPointIndexes, .. ManufacturingLoadingIndexes, .. ManufacturingStorageIndexes];

    [Theory, MemberData(nameof(Roads))]
    public void Every_stop_leads_to_every_other_without_driving_a_lane_the_wrong_way(string road, bool isInCity)
    {
        var nodes = (isInCity ? CityRoads.Build(road) : FactoryRoads.Build(road)).Nodes;
        var graph = new WaypointsGraph(road, nodes, 2);

        Assert.Equal(Enumerable.Range(0, nodes.Count), nodes.Select(static node => node.Index));
        foreach (var (from, to) in Stops[road].SelectMany(from => Stops[road].Where(to => to != from).Select(to => (from, to))))
        {
            var chain = graph.GetPath(new PathPoints(from, to))!.Indexes;
            Assert.All(chain.Zip(chain.Skip(1)),
                step => Assert.True(Cost(step.First, step.Second) < Cost(step.Second, step.First), $"{from} to {to}"));
        }

        float Cost(int from, int to) => nodes[from].Weights[nodes[from].NeighborIndexes.IndexOf(to)];
    }

    /// <summary>What a fleet carries in a minute, and with that the pace of the whole game, counts on the seconds of its round.</summary>
    [Theory]
    [InlineData("FieldTruckPath", TransportType.FieldToBoxesDepotTransport, 28, 40, new[] { 0, 3, 6, 0 })]
    [InlineData("FieldTruckPath", TransportType.FieldToBoxesDepotTransport, 28, 40, new[] { 12, 32, 6, 12 })]
    [InlineData("TankLoaderPath", TransportType.BoxesDepotToTankTransport, 10, 12, new[] { 0, 1, 5, 0 })]
    [InlineData("CapsuleToStorageLoaderPath", TransportType.TankToPitTransport, 13, 17, new[] { 0, 4, 11, 0 })]
    [InlineData("ManufactureLoaderPath", TransportType.PitToOvenTransport, 13, 16, new[] { 0, 5, 13, 0 })]
    [InlineData("WarehouseLoaderPathPrestige2", TransportType.ProductToWarehouseTransport, 12, 16, new[] { 8, 2, 19, 8 })]
    [InlineData("OrderLoaderPath", TransportType.WarehouseToExitTransport, 3.5f, 5.5f, new[] { 15, 7, 14, 15 })]
    public void A_new_vehicle_drives_its_round_in_the_time_that_the_balance_expects(
        string road, TransportType fleet, float least, float most, int[] round)
    {
        using var host = new TestHost();
        var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<TransportationContainer>().GetData(fleet);

        Assert.InRange(Seconds(FactoryRoads.Build(road)), least, most);
        Assert.InRange(Seconds(CityRoads.Build(road)), least / OnIslands, most * OnIslands);

        float Seconds(RoadPath path)
        {
            var graph = new WaypointsGraph(road, path.Nodes, 2);
            return round.Zip(round.Skip(1)).Sum(leg => graph.GetPath(new PathPoints(leg.First, leg.Second))!.CumulativeLength[^1]) / data.BaseSpeed;
        }
    }

    /// <summary>On the way home no vehicle drives through one that is parked.</summary>
    [Theory]
    [InlineData("FieldTruckPath", BerryTruckDecisionPointIndex, new[] { 0, 18, 15, 12 })]
    [InlineData("ManufactureLoaderPath", 17, new[] { 0, 20 })]
    [InlineData("WarehouseLoaderPathPrestige2", 8, new[] { 0, 32 })]
    public void The_way_to_a_parking_place_keeps_clear_of_the_others(string road, int from, int[] parking)
    {
        const float Vehicle = 4;
        foreach (var path in new[] { FactoryRoads.Build(road), CityRoads.Build(road) })
        {
            var graph = new WaypointsGraph(road, path.Nodes, 2);
            foreach (var (own, other) in parking.SelectMany(own => parking.Where(other => other != own).Select(other => (own, other))))
            {
                var way = graph.GetPath(new PathPoints(from, own))!.Positions;
                Assert.True(way.Zip(way.Skip(1)).All(leg => Distance(path.Nodes[other].Position, leg.First, leg.Second) > Vehicle),
                    $"{road} to {own} leads through {other}");
            }
        }
    }

    [Fact]
    public void Product_loaders_that_do_not_park_drive_past_the_parking_places()
    {
        const string Road = "WarehouseLoaderPathPrestige2";
        int[] stops = [.. Stops[Road].Except(ManufacturingParkingIndexes)];
        foreach (var path in new[] { FactoryRoads.Build(Road), CityRoads.Build(Road) })
        {
            var graph = new WaypointsGraph(Road, path.Nodes, 2);
            var ways = stops.SelectMany(from => stops.Where(to => to != from).Select(to => graph.GetPath(new PathPoints(from, to))!.Indexes));
            Assert.All(ways, static way => Assert.Empty(way.Intersect(ManufacturingParkingIndexes)));
        }
    }

    private static float Distance(Vector3 point, Vector3 start, Vector3 end)
    {
        float along = Math.Clamp(Vector3.Dot(point - start, end - start) / Math.Max((end - start).LengthSquared(), 1e-6f), 0, 1);
        return Vector3.Distance(point, Vector3.Lerp(start, end, along));
    }

    [Fact]
    public void Nothing_that_adorns_the_town_stands_on_a_lane()
    {
        const float HalfVehicle = 2.3f;
        string[] ornaments = ["place/", "farm/", "home/", "people/visitor", "transport/", "produce/"];
        var town = FactoryTown.Build();

        var inTheWay = town.GetAllBelow<ModelView>(inactiveToo: true)
            .Where(view => view.Use == ModelUse.Standing
                && ornaments.Any(kind => view.Model.StartsWith(kind, StringComparison.Ordinal)) && !IsClearedBeforeUse(view.Object))
            .Select(static view => (view.Model, At: FactoryTown.ToPlan(view.Pose.Position)))
            .Where(static thing => FactoryRoads.IsNear(thing.At, HalfVehicle));

        Assert.True(!inTheWay.Any(), string.Join(", ", inTheWay.Select(static thing => $"{thing.Model} at {Vector2.Round(thing.At)}")));
    }

    /// <summary>Meadows and fences go before anybody drives there.</summary>
    private static bool IsClearedBeforeUse(SceneObject? thing) => thing is not null
        && (thing.Name.StartsWith("for sale", StringComparison.Ordinal) || thing.Name == "second area fence" || IsClearedBeforeUse(thing.Parent));
}
