global using Point = (double X, double Y, double Z);

using System.Numerics;

namespace Velmora.Art;

/// <summary>
/// The one place where an artist's numbers become the world's. An artist counts in steps of 10/3 world units, as long as a berry box:
/// x points forward, y up and z to the right.
/// </summary>
internal static class Units
{
    public const float Step = 10f / 3;

    public static Vector3 Vector(Point point) => new((float)point.X, (float)point.Y, (float)point.Z);

    public static Vector3 ToWorld(Vector3 point) => Direction(point) * Step;

    /// <summary>Forward is +z in the world, so x and z change places.</summary>
    public static Vector3 Direction(Vector3 direction) => new(direction.Z, direction.Y, direction.X);

    /// <summary>The streets of the pictures run a little turned in the game's world, so that its camera sees them as the pictures do.</summary>
    private const float StreetYaw = -12.24f;

    public static (Vector3 Position, float Yaw) OnTheMap(Point place, double heading)
    {
        var turn = Matrix4x4.CreateRotationY(float.DegreesToRadians(StreetYaw));
        return (Vector3.Transform(ToWorld(Vector(place)), turn), StreetYaw - (float)heading);
    }
}
