using System.Numerics;

namespace Velmora.Engine;

/// <summary>Rotations as angles in degrees: about z, then x, then y, in fixed axes.</summary>
public static class Turn
{
    public static Quaternion FromAngles(Vector3 degrees) => Quaternion.CreateFromYawPitchRoll(
        float.DegreesToRadians(degrees.Y), float.DegreesToRadians(degrees.X), float.DegreesToRadians(degrees.Z));

    public static Quaternion FromAngles(float x, float y, float z) => FromAngles(new Vector3(x, y, z));

    /// <summary>Each angle from 0 up to 360, x from -90 to 90 counted the same way.</summary>
    public static Vector3 ToAngles(Quaternion turn)
    {
        var m = Matrix4x4.CreateFromQuaternion(turn);
        float pitch = MathF.Asin(Math.Clamp(-m.M32, -1, 1));
        bool upright = MathF.Abs(m.M32) < .99999f;
        float yaw = upright ? MathF.Atan2(m.M31, m.M33) : MathF.Atan2(-m.M13, m.M11), roll = upright ? MathF.Atan2(m.M12, m.M22) : 0;
        return new Vector3(Round(pitch), Round(yaw), Round(roll));
    }

    /// <summary>The turn that points +z along a direction and keeps +y as upright as possible.</summary>
    public static Quaternion Along(Vector3 direction)
    {
        float flat = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        if (flat < 1e-9f && MathF.Abs(direction.Y) < 1e-9f) return Quaternion.Identity;
        return Quaternion.CreateFromYawPitchRoll(flat < 1e-9f ? 0 : MathF.Atan2(direction.X, direction.Z), -MathF.Atan2(direction.Y, flat), 0);
    }

    private static float Round(float radians)
    {
        float degrees = float.RadiansToDegrees(radians);
        return degrees < 0 ? degrees + 360 : degrees;
    }
}
