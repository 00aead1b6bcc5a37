using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// A shape for fingers to find, on the object that carries the view; or one for volumes to meet: a volume itself, or whatever lies on a
/// layer that fingers pass through.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>One bit for each layer that fingers pass through.</summary>
    private const uint Unpickable = 1 << 2 | 1 << 20;

    internal static readonly List<Collider> Standing = [];

    /// <summary>Middle of the shape, from the object's own place.</summary>
    [field: SceneData] public Vector3 Centre { get; set; }

    /// <summary>Others may be inside it; both sides are told by <see cref="Component.OnEnter"/>, OnStay and OnLeave.</summary>
    [field: SceneData] public bool IsVolume { get; set; }

    internal bool IsPickable => !IsVolume && (Unpickable >> Object.Layer & 1) == 0;

    internal int TimesShown { get; private set; }

    /// <summary>The shape in the world.</summary>
    internal abstract Solid Solid { get; }

    protected internal override void OnEnable()
    {
        TimesShown++;
        Standing.Add(this);
    }

    protected internal override void OnDisable() => Standing.Remove(this);

    /// <summary>Distance to where a ray in the object's own space enters the shape; a ray that begins inside never does.</summary>
    internal abstract float? Distance(in Ray ray);
}

public class BoxCollider : Collider
{
    [field: SceneData] public Vector3 Size { get; set; } = Vector3.One;

    internal override Solid Solid
    {
        get
        {
            var (place, half) = (Pose.LocalToWorld, Size / 2);
            return new Solid(Vector3.Transform(Centre, place), Edge(Vector3.UnitX), Edge(Vector3.UnitY), Edge(Vector3.UnitZ));

            Vector3 Edge(Vector3 axis) => Vector3.TransformNormal(axis * half, place);
        }
    }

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

    internal override Solid Solid
    {
        get
        {
            var place = Pose.LocalToWorld;
            return new Solid(Vector3.Transform(Centre, place), Radius: Vector3.TransformNormal(Vector3.UnitX, place).Length() * Radius);
        }
    }

    internal override float? Distance(in Ray ray)
    {
        var from = ray.Origin - Centre;
        float a = ray.Direction.LengthSquared(), b = Vector3.Dot(from, ray.Direction), c = from.LengthSquared() - Radius * Radius;
        float root = b * b - a * c;
        if (root < 0 || c < 0 || b > 0) return null;
        return (-b - MathF.Sqrt(root)) / a;
    }
}

/// <summary>The shape of the object's own model; while no art is there, a box that stands for it.</summary>
public sealed class MeshCollider : BoxCollider
{
    internal override float? Distance(in Ray ray)
    {
        if (Get<ModelView>() is not { } view || Models.Find(view.Drawn) is not { } mesh) return base.Distance(ray);
        float? nearest = null;
        for (int i = 0; i < mesh.Indices.Count; i += 3)
            if (Distance(ray, Corner(mesh, i), Corner(mesh, i + 1), Corner(mesh, i + 2)) is { } distance && !(distance > nearest)) nearest = distance;
        return nearest;
    }

    private static Vector3 Corner(Mesh mesh, int index) => mesh.Vertices[mesh.Indices[index]].Position;

    private static float? Distance(in Ray ray, Vector3 corner, Vector3 second, Vector3 third)
    {
        Vector3 one = second - corner, two = third - corner, across = Vector3.Cross(ray.Direction, two);
        float size = Vector3.Dot(one, across);
        if (size == 0) return null;
        var from = ray.Origin - corner;
        float u = Vector3.Dot(from, across) / size;
        var normal = Vector3.Cross(from, one);
        float v = Vector3.Dot(ray.Direction, normal) / size, distance = Vector3.Dot(two, normal) / size;
        return u >= 0 && v >= 0 && u + v <= 1 && distance >= 0 ? distance : null;
    }
}
