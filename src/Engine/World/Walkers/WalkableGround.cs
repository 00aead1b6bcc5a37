using System.Numerics;

namespace Velmora.Engine;

/// <summary>A flat piece of ground that walkers may use, less the obstacles on it.</summary>
public sealed class WalkableGround : GroundPatch
{
    private static readonly List<WalkableGround> All = [];

    internal Footprint Footprint => Footprint.Around(Vector2.Zero, Size);

    protected internal override void OnEnable()
    {
        base.OnEnable();
        All.Add(this);
    }

    protected internal override void OnDisable() => All.Remove(this);

    /// <summary>The ground at a place of the world, or one that ends at most that far from it.</summary>
    internal static WalkableGround? At(Vector2 point, float reach)
    {
        foreach (var ground in All)
            if (ground.Footprint.Distance(ground.ToGround(point)) <= reach) return ground;
        return null;
    }

    internal Vector2 ToGround(Vector2 point) =>
        Matrix3x2.Invert(ToWorld, out var toGround) ? Vector2.Transform(point, toGround) : point;
}
