using System.Numerics;

namespace Velmora.Game;

/// <summary>A way that vehicles drive again and again, from one stop to another and back, by places on the plan.</summary>
public sealed record Round(string Fleet, params Vector2[] Way)
{
    /// <summary>There and back.</summary>
    public float Length => 2 * Way.Zip(Way.Skip(1), Vector2.Distance).Sum();
}

/// <summary>The rounds for which the plan leaves room. The speeds of all fleets count on their lengths.</summary>
public static class Rounds
{
    /// <summary>Middles of the ways that most of them share.</summary>
    private const float MainRoad = -113, BerryLane = -79, Track = -64, TankTrack = 34.5f, SyrupTrack = 62.5f, OvenTrack = 123.5f, SliceTrack = 148.5f,
        TemperTrack = 173.5f, StoreTrack = 198.5f;

    private static readonly Vector2 Depot = new(-100.4f, 12), DepotDoor = new(-63, 30), Pit = new(-72, 88), PitCrane = new(-72, 98);

    private static readonly Vector2[] Bays = [new(-147.5f, -65.4f), new(-72, -65.4f), new(-147.5f, -92.6f), new(-72, -92.6f)];

    private static readonly float[] Tanks = [-95, -79], Lines = [-96.5f, -80, -50], Stacks = [-82, -74, -66];

    public static IEnumerable<Round> All =>
    [
        .. Bays.Select(bay => new Round("berry truck", bay, new(bay.X, BerryLane), new(MainRoad, BerryLane), new(MainRoad, Depot.Y), Depot)),
        .. Tanks.Select(tank => new Round("tank loader", DepotDoor, new(DepotDoor.X, TankTrack), new(tank, TankTrack))),
        .. Tanks.Select(tank => new Round("pit loader", new(tank, SyrupTrack), new(Track, SyrupTrack), new(Track, Pit.Y), Pit)),
        .. Lines.Select(oven => new Round("oven loader", PitCrane, new(Track, PitCrane.Y), new(Track, OvenTrack), new(oven, OvenTrack))),
        .. from track in (float[])[SliceTrack, TemperTrack, TemperTrack]
           from line in Lines
           from stack in Stacks
           select new Round("warehouse loader", new(line, track), new(Track, track), new(Track, StoreTrack), new(stack, StoreTrack)),
        new Round("order loader", new(-57, 232), new(-57, 205), new(-46, 205), new(-46, 213)),
    ];
}
