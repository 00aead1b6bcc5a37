using System.Numerics;

namespace Velmora.Engine;

/// <summary>A flat piece of ground that walkers may use, less the obstacles on it.</summary>
public sealed class WalkableGround : GroundPatch
{
    private static readonly List<WalkableGround> All = [];

    protected internal override void OnEnable()
    {
        base.OnEnable();
        All.Add(this);
    }

    protected internal override void OnDisable() => All.Remove(this);

    /// <summary>The ground at a place, or one that ends at most that far from it.</summary>
    internal static WalkableGround? At(Vector2 point, float reach)
    {
        foreach (var ground in All)
            if (Vector2.Distance(point, Vector2.Clamp(point, ground.Footprint.Low, ground.Footprint.High)) <= reach) return ground;
        return null;
    }
}
