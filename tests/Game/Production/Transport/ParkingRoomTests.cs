/*
 * Plays whole towns and looks for vehicles that stand too close together. Every half second the
 * test compares each vehicle's position with that of the look before; those that have not moved
 * are checked in pairs. PartsOf lays the outline of each drawn part on the ground, and Free
 * measures the room between two such rectangles. Faults are gathered over the whole run and
 * reported together.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>All vehicles of a place at work, each as wide and as long as it is drawn.</summary>
public sealed class ParkingRoomTests
{
    /// <summary>Seconds after which a vehicle is seen to stand, and between two looks.</summary>
    private const double Standing = .5;

    /// <summary>What stays free at least between two that stand.</summary>
    private const float Gap = .5f;

    /// <summary>
    /// Outlines in the model's own coordinates, kept by the name of the drawn model so that the
    /// vertices of a mesh are gone through only once.
    /// </summary>
    private readonly Dictionary<string, Patch> _outlines = [];

    public static TheoryData<int, CityEventType> Places => new()
    {
        { 2, CityEventType.None }, { 7, CityEventType.None },
        { 7, CityEventType.Space }, { 7, CityEventType.Sky }, { 7, CityEventType.Asia }, { 7, CityEventType.Water },
    };

    [Theory, MemberData(nameof(Places))]
    public void Vehicles_that_are_parked_or_wait_stand_clear_of_each_other(int tier, CityEventType city)
    {
        using var game = new GameDriver(new GameSetup { Tier = tier, City = city, Money = 1e60 });
        game.CloseWindows();
        ChainWork.Build(game, MachineOrder.All);
        for (int i = 0; i < 3; i++) game.Get<IBerryFields>().BuyField();
        // The views are collected once, after everything is built; a vehicle added later would not
        // be watched.
        TransportViewBase[] vehicles = [.. game.All<ITransportsController>().Cast<TransportsController>()
            .SelectMany(static fleet => fleet.Vehicles).Select(static vehicle => vehicle.View)];
        // Starts with zeros, so at the first look only a vehicle exactly at the origin counts as
        // standing.
        var places = new Vector3[vehicles.Length];
        var faults = new SortedSet<string>();

        for (double passed = 0; passed < 200; passed += Standing)
        {
            // ToArray is needed here: the condition reads the variable places, which the next
            // statement replaces. Evaluated later, it would compare each position with itself and
            // find every vehicle standing.
            var standing = vehicles.Where((vehicle, i) => vehicle.Pose.Position == places[i]).ToArray();
            places = Array.ConvertAll(vehicles, static vehicle => vehicle.Pose.Position);
            // Each vehicle is compared only with those before it in the list, so a pair is tested
            // once and never against itself.
            foreach (var (i, one) in standing.Index())
                foreach (var other in standing[..i])
                    if (AreClose(one, other)) faults.Add($"{one.Type} and {other.Type} at {Vector2.Round(FactoryTown.ToPlan(one.Pose.Position))}");
            // Waking the fleets before each half second keeps the vehicles working, so that many
            // different situations come up in the 200 seconds.
            foreach (var fleet in game.All<IAwakeEntities>()) fleet.AwakeEntities();
            game.Pass(Standing);
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// One pair of parts with less than Gap between them is enough. Only parts whose model lies
    /// under transport/ count, and parts without an outline are left out.
    /// </summary>
    private bool AreClose(TransportViewBase one, TransportViewBase other) =>
        PartsOf(one).Any(part => PartsOf(other).Any(near => Free(part, near) < Gap));

    /// <summary>The corners of the ground below each part of a vehicle.</summary>
    private IEnumerable<Vector2[]> PartsOf(TransportViewBase vehicle) =>
        from part in vehicle.Object.GetAllBelow<ModelView>()
        where part.Model.StartsWith("transport/", StringComparison.Ordinal)
        let outline = _outlines.TryGetValue(part.Drawn, out var known) ? known : _outlines[part.Drawn] = OutlineOf(Models.Find(part.Drawn)!)
        where outline.Size != Vector2.Zero
        select Array.ConvertAll<(float East, float North), Vector2>(
            [(outline.West, outline.South), (outline.East, outline.South), (outline.East, outline.North), (outline.West, outline.North)],
            corner => part.Pose.ToWorld(new Vector3(corner.East, 0, corner.North)) is var at ? new Vector2(at.X, at.Z) : default);

    /// <summary>
    /// Min and Max throw on an empty sequence, so a mesh without vertices gets the default patch,
    /// which PartsOf then drops for its zero size.
    /// </summary>
    private static Patch OutlineOf(Mesh mesh) => mesh.Vertices.Count == 0 ? default : new(
        mesh.Vertices.Min(static corner => corner.Position.X), mesh.Vertices.Min(static corner => corner.Position.Z),
        mesh.Vertices.Max(static corner => corner.Position.X), mesh.Vertices.Max(static corner => corner.Position.Z));

    /// <summary>How far two rectangles are apart, seen along the side from which most is free; below zero they overlap.</summary>
    private static float Free(Vector2[] one, Vector2[] other) => new[] { one, other }.SelectMany(static shape => new[] { shape[1], shape[3] }
        .Select(corner => Vector2.Normalize(corner - shape[0]))).Max(side =>
        {
            // Both shapes are projected on one side; the larger difference is the gap, negative if
            // they overlap. Spans 0 to 2 and 2.3 to 4 give 2.3 - 2 = .3, less than Gap. Spans 0 to
            // 2 and 1 to 3 give -1. The sides come from corners 1 and 3, which must therefore both
            // be neighbours of corner 0, as PartsOf orders them.
            var (a, b) = (one.Select(at => Vector2.Dot(at, side)).ToArray(), other.Select(at => Vector2.Dot(at, side)).ToArray());
            return Math.Max(a.Min() - b.Max(), b.Min() - a.Max());
        });
}
