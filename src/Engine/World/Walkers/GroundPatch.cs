using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// A rectangle of ground around its object. It lies where the object stood when it was last shown; after a move, hide it
/// and show it again.
/// </summary>
public abstract class GroundPatch : Component
{
    /// <summary>To the right and forward, as seen from the walkable ground that it belongs to.</summary>
    [field: SceneData] public Vector2 Size { get; set; }

    /// <summary>From the patch's middle, with its right and its forward as axes, to the world's x and z.</summary>
    internal Matrix3x2 ToWorld { get; private set; }

    protected internal override void OnEnable() => Settle();

    /// <summary>A copy is moved to its place after it has come to life.</summary>
    protected internal override void OnStart() => Settle();

    private void Settle()
    {
        Vector3 middle = Pose.Position, right = Pose.Right, forward = Pose.Forward;
        ToWorld = new Matrix3x2(right.X, right.Z, forward.X, forward.Z, middle.X, middle.Z);
    }
}
