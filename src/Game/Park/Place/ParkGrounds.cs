using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lays out all that stands still in the park: ground, roads and rails, benches, lamps and plants. It always turns out the same.</summary>
internal sealed class ParkGrounds
{
    private const float PathWidth = .9f, StripesLength = 1.4f, Sleepers = 1.25f;

    /// <summary>A train is higher than a car.</summary>
    private const float TrainTunnel = 1.15f;

    /// <summary>How far from the fountain the park is planted densely, and how far at all.</summary>
    private static readonly Vector2 Near = new(22, 38), Far = new(76, 72);

    private static readonly string[] Trees = ["place/tree", "place/tree.light", "place/tree", "place/pine"];
    private static readonly string[] LowPlants = ["place/flowers", "place/flowers", "place/tuft", "place/flowers", "place/bush"];

    /// <summary>Of the right half: model, place, yaw and the room that it needs.</summary>
    private static readonly (string Model, Vector2 At, float Yaw, float Room)[] Furniture =
    [
        ("place/lamp", new(3.3f, -6.9f), 0, .5f), ("place/lamp", new(2.3f, 8.2f), 0, .5f), ("place/lamp", new(6.9f, 3.6f), 0, .5f),
        ("place/lamp", new(2.05f, 16.5f), 0, .5f), ("place/lamp", new(2.2f, 25), 0, .5f), ("place/lamp", new(13.6f, -5.6f), 0, .5f),
        ("place/bench", new(3.3f, 11.9f), -90, 1.6f), ("place/bench", new(2.1f, -9.6f), -90, 1.2f), ("place/bench", new(4.6f, 24.2f), -90, 1.2f),
        ("place/hedge", new(3.6f, 18.4f), 0, 1.2f), ("place/flowers", new(3.2f, 9.6f), 0, .6f), ("place/flowers", new(2, -7.4f), 40, .6f),
        ("place/flowers", new(5.6f, -14.2f), 80, .6f), ("place/balloons", new(4.5f, 12.3f), 0, .5f),
        ("place/tree", new(4.9f, -10), 20, 1.5f), ("place/tree.light", new(5.7f, 13.6f), 70, 1.3f),
    ];

    /// <summary>What lies on either side of the park's heart: each lawn's middle and size, the way its long side runs, and what is on it.</summary>
    private static readonly (string Name, Vector2 At, Vector2 Size, Vector2 Along, Action<Gardener> Plant)[] Gardens =
    [
        ("lake", new(26.5f, 2.2f), new(20, 15.5f), Vector2.UnitX, Nature.Pond),
        ("playground", new(-26.5f, 2.2f), new(20, 15.5f), Vector2.UnitX, Neighbourhood.Playground),
        ("bath", new(20.5f, 30), new(18, 14), new(22, 7.5f), Neighbourhood.Bath),
        ("pitch", new(-20.5f, 30), new(18, 14), new(22, -7.5f), Neighbourhood.Pitch),
        ("lavender", new(26, -26.5f), new(24, 13), Vector2.UnitX, Farmland.Lavender),
        ("sunflowers", new(-26, -26.5f), new(24, 13), Vector2.UnitX, Farmland.Sunflowers),
    ];

    /// <summary>Ways to them, right and left.</summary>
    private static readonly Vector2[][] GardenPaths = [[new(10.3f, 3.2f), new(17, 3.2f)], [new(1.7f, 27.6f), new(13, 27.6f)]];

    private readonly SceneObject _root;
    private readonly Random _chance = new(31);

    /// <summary>What plants keep off: lines with a width, and spots, which are lines of no length.</summary>
    private readonly List<(Vector2 From, Vector2 To, float Radius)> _taken = [];

    private ParkGrounds(SceneObject root) => _root = root;

    /// <param name="landSize">World units.</param>
    public static void Lay(SceneObject root, float landSize)
    {
        var grounds = new ParkGrounds(root);
        grounds.Pave("ground/land", Vector2.Zero, new Vector2(landSize / ParkPlan.Step));
        grounds.LayWays();
        grounds.LayPlaces();
        grounds.LayRailway();
        grounds.LayGardens();
        grounds.Furnish();
        grounds.Plant();
    }

    private static string InPark(string model) => model.StartsWith("park/", StringComparison.Ordinal) ? model : $"{model}@{Theme.Park.Name}";

    private void LayWays()
    {
        foreach (var road in ParkPlan.Roads)
        {
            PaveAlong("ground/street", road, ParkPlan.RoadWidth);
            Tunnel(road[^1], road[^2] - road[^1]);
        }

        foreach (var path in ParkPlan.Footpaths) PaveAlong("ground/footpath", path, PathWidth);
        foreach (var path in GardenPaths)
            foreach (var way in (Vector2[][])[path, Array.ConvertAll(path, ParkPlan.Mirror)]) PaveAlong("ground/footpath", way, PathWidth);
        foreach (var ends in ParkPlan.Crosswalks)
            Pave("ground/stripes", (ends[0] + ends[1]) / 2, new Vector2(2.4f, StripesLength), ParkPlan.YawOf(ends[1] - ends[0]) + 90);
        PaveRound("ground/ring", Vector2.Zero, ParkPlan.Ring + ParkPlan.RoadWidth / 2);
    }

    private void LayPlaces()
    {
        PaveRound("ground/round", Vector2.Zero, ParkPlan.Island);
        PaveRound("ground/round", ParkPlan.Ride, ParkPlan.RideRadius);
        PaveRound("ground/round", ParkPlan.Mirror(ParkPlan.Ride), ParkPlan.RideRadius);
        foreach (var site in ParkPlan.Sites)
        {
            PaveRound("ground/round", site.At, site.Radius);

            // A tree before it would hide its customers.
            Take(site.At + Vector2.UnitY * site.Radius, 1.6f);
        }

        foreach (var (at, radius) in ((Vector2, float)[])
        [
            (new(-9, 27), 7), (new(9.5f, 28), 7), (new(-17, 4), 6), (new(18, 3), 6), (new(-13, -27), 6), (new(14, -28), 6),
        ])
            Pave("ground/glade", at, new Vector2(radius * 2));
        _taken.Add((new Vector2(-3.5f, -13), new Vector2(3.5f, -13), 2));
    }

    private void LayRailway()
    {
        for (float x = -ParkPlan.RailwayEnd; x <= ParkPlan.RailwayEnd; x += Sleepers)
        {
            ParkPlan.Put(_root, "park/sleepers", ParkPlan.RailwayAt(x), yaw: ParkPlan.RailwayYawAt(x));
            Take(ParkPlan.RailwayAt(x), 1.7f);
        }

        Tunnel(ParkPlan.RailwayAt(-ParkPlan.RailwayEnd), Vector2.UnitX, TrainTunnel);
        Tunnel(ParkPlan.RailwayAt(ParkPlan.RailwayEnd), -Vector2.UnitX, TrainTunnel);
        ParkPlan.Put(_root, "park/station.body", ParkPlan.Station, yaw: -90, scale: ParkPlan.StationScale);
        ParkPlan.Put(_root, "park/platform", ParkPlan.Station + Vector2.UnitY * 1.9f, yaw: -90);
        _taken.Add((ParkPlan.Station + new Vector2(-6.5f, 1), ParkPlan.Station + new Vector2(6.5f, 1), 2.4f));
    }

    private void LayGardens()
    {
        foreach (var (name, at, size, along, plant) in Gardens)
        {
            var place = ParkPlan.Add(_root, name, at, Plot.TopOfKerbed / ParkPlan.Step, ParkPlan.YawOf(along) + 90);
            var garden = new Gardener(place, size * ParkPlan.Step, Theme.Park);
            plant(garden.Pave("ground/lawn", 0, 0, garden.Size.X, garden.Size.Y));

            var toEnd = Vector2.Normalize(along) * (size.X - size.Y) / 2;
            _taken.Add((at - toEnd, at + toEnd, size.Y * .56f));
        }
    }

    private void Furnish()
    {
        foreach (var (model, at, yaw, room) in Furniture)
            foreach (var place in (Vector2[])[at, ParkPlan.Mirror(at)])
            {
                ParkPlan.Put(_root, InPark(model), place, yaw: yaw, scale: 1.1f);
                Take(place, room);
            }
    }

    private void Plant()
    {
        Scatter(Trees, tries: 1500, Near, room: 1.05f, scale: 1.12f);
        Scatter(Trees, tries: 7000, Far, room: 1.05f, scale: 1.25f, IsWood);
        Scatter(LowPlants, tries: 700, Near, room: .4f, scale: 1.2f);
        Scatter(LowPlants, tries: 2500, Far, room: .8f, scale: 1.4f);
    }

    /// <summary>Woods here, a clearing there.</summary>
    private static bool IsWood(Vector2 at) => MathF.Sin(at.X * .21f + 2) + MathF.Sin(at.Y * .27f) + MathF.Sin((at.X + at.Y) * .13f) > -1.1f;

    private void Scatter(string[] models, int tries, Vector2 reach, float room, float scale, Predicate<Vector2>? where = null)
    {
        for (int i = 0; i < tries; i++)
        {
            var at = new Vector2(_chance.NextSingle() * 2 - 1, _chance.NextSingle() * 2 - 1) * reach;
            if (where?.Invoke(at) == false || !IsFree(at, room * .7f)) continue;

            ParkPlan.Put(_root, InPark(models[i % models.Length]), at, yaw: _chance.Next(360), scale: scale * (.88f + _chance.NextSingle() * .26f));
            Take(at, room * 2.1f);
        }
    }

    private bool IsFree(Vector2 at, float room)
    {
        foreach (var (from, to, radius) in _taken)
        {
            float along = from == to ? 0 : Math.Clamp(Vector2.Dot(at - from, to - from) / Vector2.DistanceSquared(from, to), 0, 1);
            if (Vector2.Distance(at, Vector2.Lerp(from, to, along)) < radius + room) return false;
        }

        return true;
    }

    private void Take(Vector2 at, float radius) => _taken.Add((at, at, radius));

    /// <summary>The hill in which a road or the railway ends.</summary>
    private void Tunnel(Vector2 at, Vector2 opening, float scale = 1)
    {
        ParkPlan.Put(_root, "park/tunnel", at, yaw: ParkPlan.YawOf(opening), scale: scale);
        Take(at, 4.4f * scale);
    }

    private void PaveAlong(string kind, Vector2[] line, float width)
    {
        foreach (var (from, to) in line.Zip(line[1..]))
        {
            // The pieces reach into each other, or a wedge of grass would show at every bend.
            Pave(kind, (from + to) / 2, new Vector2(width, Vector2.Distance(from, to) + width / 4), ParkPlan.YawOf(to - from));
            _taken.Add((from, to, width / 2));
        }
    }

    private void PaveRound(string kind, Vector2 at, float radius)
    {
        Pave(kind, at, new Vector2(radius * 2));
        Take(at, radius);
    }

    private void Pave(string kind, Vector2 at, Vector2 size, float yaw = 0) =>
        ParkPlan.Put(_root, InPark(new Paving(kind, default, size * ParkPlan.Step).Model), at, yaw: yaw);
}
