using System.Numerics;

namespace Velmora.Engine;

/// <summary>A shape for fingers to find, on the object that carries the view.</summary>
public abstract class Collider : Component
{
    internal static readonly List<Collider> Standing = [];

    /// <summary>Middle of the shape, from the object's own place.</summary>
    [field: SceneData] public Vector3 Centre { get; set; }

    protected internal override void OnEnable() => Standing.Add(this);

    protected internal override void OnDisable() => Standing.Remove(this);

    /// <summary>Distance to where a ray in the object's own space enters the shape; a ray that begins inside never does.</summary>
    internal abstract float? Distance(in Ray ray);
}

public sealed class BoxCollider : Collider
{
    [field: SceneData] public Vector3 Size { get; set; } = Vector3.One;

    internal override float? Distance(in Ray ray)
    {
        Vector3 a = (Centre - Size / 2 - ray.Origin) / ray.Direction, b = (Centre + Size / 2 - ray.Origin) / ray.Direction;
        Vector3 near = Vector3.Min(a, b), far = Vector3.Max(a, b);
        float enters = MathF.Max(near.X, MathF.Max(near.Y, near.Z)), leaves = MathF.Min(far.X, MathF.Min(far.Y, far.Z));
        return enters >= 0 && enters <= leaves ? enters : null;
    }
}

public sealed class SphereCollider : Collider
{
    [field: SceneData] public float Radius { get; set; } = .5f;

    internal override float? Distance(in Ray ray)
    {
        var from = ray.Origin - Centre;
        float a = ray.Direction.LengthSquared(), b = Vector3.Dot(from, ray.Direction), c = from.LengthSquared() - Radius * Radius;
        float root = b * b - a * c;
        if (root < 0 || c < 0 || b > 0) return null;
        return (-b - MathF.Sqrt(root)) / a;
    }
}
