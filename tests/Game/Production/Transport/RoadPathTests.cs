/*
 * Checks the search for the cheapest way through a graph of places and the driving along the way
 * found. Places makes the nodes, Join links two of them both ways, Way returns the numbers passed,
 * and Known returns a road whose way is already calculated. A position can be asked for only after
 * that calculation, which reports its end through a callback.
 */
using System.Numerics;
using Velmora.Engine;
using Xunit;

namespace Velmora.Game.Tests;

public sealed class RoadPathTests : IDisposable
{
    private readonly TestHost _host = new();

    /// <summary>
    /// Evaluated anew at each use, so it includes lines written since the last look.
    /// </summary>
    private IEnumerable<string> Journal => _host.Lines.Select(static line => line.Text);

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The cost of a way is the sum of its roads: in the second case 1 + 3 = 4 through place 1
    /// loses to 1 + 1 = 2 through place 2.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, 1, "0 1 3")] // of two that cost the same, what was found first
    [InlineData(1, 3, 1, 1, "0 2 3")]
    [InlineData(2, 1, 1, 1, "0 2 3")]
    public void The_cheapest_way_wins(float toFirst, float fromFirst, float toSecond, float fromSecond, string way)
    {
        var nodes = Places(new(0, 0, 0), new(5, 0, 5), new(-5, 0, 5), new(0, 0, 10));
        Join(nodes, 0, 1, toFirst);
        Join(nodes, 0, 2, toSecond);
        Join(nodes, 1, 3, fromFirst);
        Join(nodes, 2, 3, fromSecond);
        Assert.Equal(way, Way(nodes, 0, 3));
    }

    [Fact]
    public void Roads_without_a_price_cost_nothing()
    {
        var nodes = Places(default, new(5, 0, 5), new(0, 0, 10));
        // The road with a price is joined first, because weights belong to neighbours by position.
        // Place 0 then has neighbours 2 and 1 but one weight, which falls to 2; the road to 1 has
        // none and counts as zero. The detour costs 0 against 1.
        Join(nodes, 0, 2, 1);
        Join(nodes, 0, 1, null);
        Join(nodes, 1, 2, null);
        Assert.Equal("0 1 2", Way(nodes, 0, 2));
    }

    [Fact]
    public void A_straight_road_is_driven_from_end_to_end()
    {
        var nodes = Places(default, new(0, 0, 10), new(0, 0, 30));
        Join(nodes, 0, 1, 10);
        Join(nodes, 1, 2, 20);
        var road = Known(nodes, 0, 2);

        int arrived = 0;
        // A distance before the start is held at the start, and one beyond the 10 + 20 = 30 of the
        // road at its end.
        Assert.Equal(new Vector3(0, 0, 0), Go(-1));
        Assert.Equal(12, Go(12).Z, .01);
        Assert.Equal(0, arrived);
        Assert.Equal(new Vector3(0, 0, 30), Go(31));
        Assert.Equal(new Vector3(0, 0, 30), Go(32));
        // The callback comes with every request beyond the end, not just the first: once for 31
        // and once for 32.
        Assert.Equal(2, arrived);

        Vector3 Go(float distance) => road.GetPointAndRotationOnPath(0, 2, distance, () => arrived++, false).Position;
    }

    [Fact]
    public void A_vehicle_looks_where_it_drives_and_back_in_reverse()
    {
        var nodes = Places(default, new(10, 0, 10));
        Join(nodes, 0, 1, 1);
        // A quarter of a circle from north to east.
        nodes[1].ControlPoints[0] = (new(4.5f, 0, 10), new(0, 0, 5.5f));
        var road = Known(nodes, 0, 1);

        // The quarter circle has a radius of 10 and so a length of about 15.7; at half of that,
        // 7.85, the vehicle has turned by 45 degrees. In reverse it looks the opposite way, 45 +
        // 180 = 225.
        Assert.Equal(0, Yaw(0, false), 1.0);
        Assert.Equal(45, Yaw(7.85f, false), 1.0);
        Assert.Equal(90, Yaw(100, false), 1.0);
        Assert.Equal(225, Yaw(7.85f, true), 1.0);

        float Yaw(float distance, bool back) => Turn.ToAngles(road.GetPointAndRotationOnPath(0, 1, distance, null, back).Rotation).Y;
    }

    [Fact]
    public void Places_that_do_not_exist_are_replaced()
    {
        var nodes = Places(default, new(0, 0, 10));
        Join(nodes, 0, 1, 1);
        var road = Known(nodes, 7, 9);
        // Of the two places that exist, 0 and 1 take over for 7 and 9, so ten units along the road
        // lead to Z = 10.
        Assert.Equal(10, road.GetPointAndRotationOnPath(7, 9, 10, null, false).Position.Z, .01);
        // A single place is not replaced; the answer for an unknown number is null.
        Assert.Null(road.GetPositionAndRotationAtIndex(7));
        Assert.Contains("Edge points of path are out of nodes graph, resolving.\nStart: 7, End: 9, Count: 2", Journal);
    }

    [Fact]
    public void Nobody_is_sent_where_no_road_leads()
    {
        var nodes = Places(default, new(0, 0, 10), new(0, 0, 20));
        Join(nodes, 0, 1, 1);
        // Place 2 has no road at all, so no search can reach it.
        var graph = new WaypointsGraph("test", nodes, 2);
        Assert.Null(graph.GetPath(new(0, 2)));
        Assert.Null(graph.GetPath(new(-1, 2)));
        Assert.Contains("Path not found from 0 2|: -2", Journal);
        Assert.Contains(Journal, line => line.StartsWith("test (0;2)\n", StringComparison.Ordinal));
        // The failed searches must leave the graph usable for a way that does exist.
        Assert.NotNull(graph.GetPath(new(0, 1)));
    }

    /// <summary>
    /// The number of a node equals its position in the array, which Join and the search rely on.
    /// </summary>
    private static Node[] Places(params Vector3[] positions) => [.. positions.Select((at, i) => new Node(i, at, Quaternion.Identity))];

    /// <summary>Joins two places, the lower number first, by a straight road.</summary>
    private static void Join(Node[] nodes, int from, int to, float? weight)
    {
        // Neighbours and weights are entered on both sides, so the road can be used in either
        // direction.
        foreach (var (here, there) in ((int, int)[])[(from, to), (to, from)])
        {
            nodes[here].NeighborIndexes.Add(there);
            if (weight is { } cost) nodes[here].Weights.Add(cost);
        }
        // Control points are kept only at the second node, the one near it first. They lie a tenth
        // of the way in from each end: between Z = 0 and Z = 10 they are at 9 and 1, which keeps
        // the curve straight.
        var along = nodes[from].Position - nodes[to].Position;
        nodes[to].ControlPoints[from] = (nodes[to].Position + along * .1f, nodes[from].Position - along * .1f);
    }

    private static string Way(Node[] nodes, int from, int to) =>
        string.Join(' ', new WaypointsGraph("test", nodes, 2).GetPath(new(from, to))!.Indexes);

    private static RoadPath Known(Node[] nodes, int from, int to)
    {
        var road = new RoadPath("test", nodes);
        road.Init();
        using var known = new ManualResetEventSlim();
        road.CalculatePath(from, to, known.Set);
        // The calculation may end on another thread, so the road is handed out only once the
        // callback has come; after 20 seconds the test fails instead of hanging.
        Assert.True(known.Wait(TimeSpan.FromSeconds(20)));
        return road;
    }
}
