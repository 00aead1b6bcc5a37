using System.Numerics;

namespace Velmora.Engine;

/// <summary>A shape that rays and volumes meet. It sits on the object that carries the view.</summary>
public abstract class Collider : Component
{
    private static readonly List<Collider> All = [];

    internal static IReadOnlyList<Collider> Standing => All;

    /// <summary>Middle of the shape, from the object's own place.</summary>
    [field: SceneData] public Vector3 Centre { get; set; }

    protected internal override void OnEnable() => All.Add(this);

    protected internal override void OnDisable() => All.Remove(this);

    /// <summary>Distance to where a ray in the object's own space enters the shape; a ray that begins inside never does.</summary>
    internal abstract float? Distance(in Ray ray);
}

public class BoxCollider : Collider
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

/// <summary>The shape of the object's own model; while no art is there, a box that stands for it.</summary>
public sealed class MeshCollider : BoxCollider
{
    internal override float? Distance(in Ray ray)
    {
        if (Get<ModelView>() is not { } view || Models.Find(view.Model) is not { } mesh) return base.Distance(ray);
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
