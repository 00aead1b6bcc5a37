using System.Numerics;
using static Velmora.Game.IslandUse;

namespace Velmora.Game;

/// <summary>
/// The plan that all event cities share: islands around the platform of the machines, which is its middle. East runs down to the left on
/// the screen, north down to the right; goods wander from the fields at the top to the warehouse at the bottom.
/// </summary>
public static class CityPlan
{
    /// <summary>All ground of a city lies so high.</summary>
    public const float Level = Plot.TopOfKerbed;

    /// <summary>Half of the height that the camera shows when it is farthest: the platform, and the islands around it.</summary>
    public const float FarthestZoom = 124;

    public static readonly Island
        Platform = new("platform", Works, new(0, 0), new(98, 98)),
        SyrupYard = new("syrup yard", Yard, new(-34, -96), new(68, 76)),
        DepotYard = new("depot yard", Yard, new(-62, -149), new(48, 48)),
        Helipad = new("helipad", Yard, new(-12, -160), new(28, 28)),
        TruckYard = new("truck yard", Yard, new(-114, -160), new(50, 50)),
        WarehouseYard = new("warehouse yard", Yard, new(40, 98), new(78, 62)),
        Terminus = new("terminus", Sight, new(110, 118), new(50, 50)),
        Landmark = new("landmark", Sight, new(86, 10), new(58, 58)),
        LeftIslet = new("left islet", Sight, new(52, -62), new(38, 38)),
        RightIslet = new("right islet", Sight, new(-64, 54), new(38, 38));

    /// <summary>The first two lie north of their lane, the others south.</summary>
    public static readonly Island[] Fields =
    [
        new("first field", Field, new(-110, -35), new(58, 66)),
        new("second field", Field, new(-170, -35), new(58, 66)),
        new("third field", Field, new(-110, -101), new(58, 66)),
        new("fourth field", Field, new(-170, -101), new(58, 66)),
    ];

    public static readonly Island[] Islands =
    [
        new("berry lane", Lane, new(-136, -68), new(138, 36)), .. Fields,
        TruckYard, DepotYard, Helipad, SyrupYard, Platform, WarehouseYard, Terminus, Landmark, LeftIslet, RightIslet,
    ];

    public static readonly Way[] Ways =
    [
        // The trucks' round.
        new(new(-75.6f, -68), new(-75.6f, -176), 10, IsForTrucks: true), new(new(-75.6f, -176), new(-104, -176), 10, IsForTrucks: true),
        new(new(-120, -141), new(-140, -141), 10, IsForTrucks: true), new(new(-140, -141), new(-140, -80), 10, IsForTrucks: true),

        // The loaders', from the depot to the warehouse.
        new(new(-69, -125.6f), new(-48, -125.6f), 12, IsLanding: true),
        new(new(-33, -64), new(-33, -30), 9), new(new(-12, -70), new(-12, -44), 9),
        new(new(27, 36), new(38, 47), 9), new(new(38, 47), new(38, 74), 9),
        new(new(10, 44), new(10, 73.9f), 9), new(new(10, 73.9f), new(30, 73.9f), 9, IsLanding: true),
        new(new(24, 125), new(92, 125), 13, IsForTrucks: true),

        new(new(45, 5), new(61, 7), 9, IsFootbridge: true), new(new(92, 36), new(105, 96), 9, IsFootbridge: true),
        new(new(31, -36), new(42, -50), 8, IsFootbridge: true), new(new(-36, 31), new(-52, 44), 8, IsFootbridge: true),
        new(new(-40, -154), new(-24, -158), 8, IsFootbridge: true),
    ];

    /// <summary>Around what the widest window shows when the camera is as far out as it goes.</summary>
    public static readonly Patch Seen = new(-495, -495, 415, 470);

    /// <summary>Where the camera looks when the player arrives.</summary>
    public static Vector3 Arrival => FactoryTown.ToWorld(3, 1, Level);

    /// <summary>The screen lies askew over the plan, so it never reaches the corners of <see cref="Seen"/>.</summary>
    public static bool IsSeen(Vector2 at)
    {
        const float Diagonal = 600;
        var away = Vector2.Abs(at - Seen.Middle);
        return Seen.Holds(at) && away.X + away.Y < Diagonal;
    }

    /// <summary>There is ground at a place, or at most a margin away.</summary>
    public static bool IsGround(Vector2 at, float margin = 0) =>
        Array.Exists(Islands, island => island.Holds(at, margin)) || Array.Exists(Ways, way => way.DistanceTo(at) < way.Width / 2 + margin);

    /// <summary>Places about so far apart all over what can be seen, with room between them and the city's ground. Always the same.</summary>
    public static IEnumerable<Vector2> OpenPlaces(float every, float room) => Seen.Places(every).Where(at => IsSeen(at) && !IsGround(at, room));
}
