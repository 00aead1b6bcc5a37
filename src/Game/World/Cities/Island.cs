using System.Numerics;

namespace Velmora.Game;

/// <summary>What an island of an event city is for, which decides how it is paved and what grows on it.</summary>
public enum IslandUse
{
    /// <summary>The great platform of the machines.</summary>
    Works,

    /// <summary>Paved for vehicles.</summary>
    Yard,

    Field,

    /// <summary>It carries the lanes between the fields, and lies under them.</summary>
    Lane,

    /// <summary>Left to the city's landmarks.</summary>
    Sight,
}

/// <summary>An oval piece of ground on the plan of the event cities.</summary>
public sealed record Island(string Name, IslandUse Use, Vector2 Middle, Vector2 Size)
{
    /// <summary>A little fuller than an ellipse, which has 2.</summary>
    private const float Fullness = 2.3f;

    public bool Holds(Vector2 at, float margin = 0)
    {
        var share = Vector2.Abs(at - Middle) / (Size / 2 + new Vector2(margin));
        return MathF.Pow(share.X, Fullness) + MathF.Pow(share.Y, Fullness) < 1;
    }

    /// <summary>A place so far within its rim, seen from its middle; 0 degrees is north, 90 east.</summary>
    public Vector2 Rim(float degrees, float within)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        float reach = MathF.Pow(MathF.Pow(MathF.Abs(sin), Fullness) + MathF.Pow(MathF.Abs(cos), Fullness), -1 / Fullness);
        return new Vector2(sin, cos) * reach * (Size / 2 - new Vector2(within));
    }
}

/// <summary>A straight way from one island of an event city to another; its ends lie under them, or at a bend.</summary>
/// <param name="IsFootbridge">No vehicle takes it, so it may be arched.</param>
/// <param name="IsLanding">It runs far onto an island, whose ground nothing of it may pierce.</param>
public sealed record Way(Vector2 From, Vector2 To, float Width, bool IsFootbridge = false, bool IsForTrucks = false, bool IsLanding = false)
{
    public float DistanceTo(Vector2 at) => Lanes.Distance(at, From, To);
}
