using System.Numerics;

namespace Velmora.Engine;

/// <summary>What a ray met, how far away and where.</summary>
public readonly record struct Hit(Collider Collider, float Distance, Vector3 Point)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>Finds what lies under a finger.</summary>
public static class Picking
{
    /// <summary>The nearest collider that a ray enters within a length.</summary>
    public static Hit? Nearest(Ray ray, float length)
    {
        ray = ray with { Direction = Vector3.Normalize(ray.Direction) };
        Hit? nearest = null;
        foreach (var collider in Collider.Standing)
        {
            if (!Matrix4x4.Invert(collider.Pose.LocalToWorld, out var local)) continue;
            if (collider.Distance(ray.In(local)) is not { } distance || distance > length || distance >= nearest?.Distance) continue;
            nearest = new Hit(collider, distance, ray.At(distance));
        }
        return nearest;
    }
}
