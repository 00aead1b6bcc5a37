using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a wide window shows on both sides of the board: small places of its city, as they lie around the city itself.</summary>
internal static class DiceCountry
{
    /// <summary>The board stands so much higher over its open ground than a city does.</summary>
    private const float Lower = .77f;

    /// <summary>
    /// All of it lies so far aside of the board's middle, out of a tall window and from behind texts and buttons, and reaches to the edges
    /// of the widest window.
    /// </summary>
    private const float Nearest = 58, Widest = 215, Tallest = 125;

    /// <summary>What one of the places needs.</summary>
    private const float Room = 23;

    /// <summary>To the right of the board's middle and below it, the nearest first: the usual window has three whole ones on each side.</summary>
    private static readonly (float Right, float Down)[] Places =
    [
        (-84, 4), (86, -2), (100, -74), (-96, -72), (-144, -34), (-98, 78), (96, 74), (148, -36), (146, 36), (-148, 40),
        (-160, -104), (162, -106), (158, 106), (-156, 108), (-202, 4), (204, 0), (210, -70), (-208, -72), (-206, 78), (208, 72),
    ];

    public static void Build(SceneObject board, CityEventType city)
    {
        var country = new SceneObject("country", board);
        country.Pose.LocalPosition = -Vector3.UnitY * Lower;
        var scenery = CityTown.SceneryOf(city);
        var land = new Gardener(country);
        var sketch = new Sketch(land, scenery.Open, OpenPlaces);
        foreach (var (i, (right, down)) in Places.Index())
        {
            var at = Sketch.Place(right, down);
            scenery.Settle(land.Part($"place {i}", at.X, at.Y), i);
            sketch.Take(at, Room);
        }
        scenery.Strew(sketch);
    }

    private static IEnumerable<Vector2> OpenPlaces(float every, float room)
    {
        const float Reach = (Widest + Tallest) * .71f;
        return new Patch(-Reach, -Reach, Reach, Reach).Places(every).Where(at =>
        {
            var (right, down) = Sketch.Seen(at);
            return MathF.Abs(right) > Nearest + room && MathF.Abs(right) < Widest && MathF.Abs(down) < Tallest;
        });
    }
}
