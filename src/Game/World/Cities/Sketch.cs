using System.Numerics;

namespace Velmora.Game;

/// <summary>
/// Puts things around an event city as its picture shows them: to the right of the platform's middle and below it, both measured on the
/// ground. It remembers them, so that what is strewn later keeps off.
/// </summary>
/// <param name="up">The height of the ground that they stand on.</param>
/// <param name="open">Finds places about so far apart, with so much room around them; all over the open ground of the city, if not given.</param>
internal sealed class Sketch(Gardener land, float up, Func<float, float, IEnumerable<Vector2>>? open = null)
{
    /// <summary>The yaw of what is to point to the right.</summary>
    public const float Across = -45;

    private readonly List<(Vector2 At, float Room)> _taken = [];

    public static Vector2 Place(float right, float down) => new Vector2(down - right, down + right) / MathF.Sqrt(2);

    /// <summary>How far a place lies to the right, and how far below.</summary>
    public static (float Right, float Down) Seen(Vector2 at) => ((at.Y - at.X) / MathF.Sqrt(2), (at.X + at.Y) / MathF.Sqrt(2));

    public Sketch Put(string model, float right, float down, float yaw = 0, float scale = 1, float room = 4) =>
        Put(model, Place(right, down), yaw, scale, room);

    public Sketch Put(string model, Vector2 at, float yaw = 0, float scale = 1, float room = 4)
    {
        land.Put(model, at.X, at.Y, yaw, scale, up: up);
        return Take(at, room);
    }

    public Sketch Take(Vector2 at, float room)
    {
        _taken.Add((at, room));
        return this;
    }

    /// <summary>Places about so far apart all over the open ground, with so much room around them; each is asked for when its turn comes.</summary>
    public IEnumerable<Vector2> Free(float every, float room) => (open ?? AroundCity)(every, room)
        .Where(at => !_taken.Exists(other => Vector2.Distance(at, other.At) < other.Room + room));

    /// <summary>Several models, parted by blanks, in no order.</summary>
    public Sketch Strew(string models, float every, float room, float scale = 1)
    {
        string[] kinds = models.Split(' ');
        var chance = new Random(kinds.Length);
        foreach (var at in Free(every, room))
            Put(kinds[chance.Next(kinds.Length)], at, chance.Next(360), scale * (.85f + chance.NextSingle() * .35f), room);
        return this;
    }

    private static IEnumerable<Vector2> AroundCity(float every, float room) =>
        CityPlan.OpenPlaces(every, room).Where(at => !CityOrnaments.IsNearGrowth(at, room));
}
