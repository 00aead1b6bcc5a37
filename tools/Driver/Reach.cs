using System.Numerics;

namespace Velmora.Driver;

/// <summary>Where the mouse reaches something, unless an obstacle says why it does not.</summary>
public readonly record struct Reach(Vector2 Point, string? Obstacle = null)
{
    public static Reach Missing(string name) => Blocked($"{name} is not there to see.");

    public static Reach Blocked(string obstacle) => new(default, obstacle);
}
