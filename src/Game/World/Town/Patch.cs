using System.Numerics;

namespace Velmora.Game;

/// <summary>
/// A rectangle of the town, measured along its streets in world units: east runs down to the left on the screen, north down to the right.
/// </summary>
public readonly record struct Patch(float West, float South, float East, float North)
{
    public Vector2 Middle => new((West + East) / 2, (South + North) / 2);

    /// <summary>From west to east, and from south to north.</summary>
    public Vector2 Size => new(East - West, North - South);

    public bool Holds(Vector2 at) => at.X > West && at.X < East && at.Y > South && at.Y < North;

    public Patch Grown(float by) => new(West - by, South - by, East + by, North + by);

    /// <summary>Places about so far apart all over it. Always the same.</summary>
    public IEnumerable<Vector2> Places(float every)
    {
        const float Stray = .45f;
        var chance = new Random((int)every);
        for (int row = 0; South + row * every < North; row++)
            for (float east = West + row % 2 * every / 2; east < East; east += every)
                yield return new Vector2(east, South + row * every) + new Vector2(chance.NextSingle(), chance.NextSingle()) * every * Stray;
    }
}
