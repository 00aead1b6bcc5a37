using System.Numerics;

namespace Velmora.Engine;

/// <summary>Place, turn and size of an object. The space is left-handed: x right, y up, z forward; angles are degrees.</summary>
public class Pose(SceneObject owner)
{
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;

    public SceneObject Object { get; } = owner;

    /// <summary>Relative to the parent (for rectangles: to the parent's pivot).</summary>
    public virtual Vector3 LocalPosition { get => _localPosition; set => _localPosition = value; }

    /// <summary>Kept at length 1: what turns a little every frame would grow or shrink within days.</summary>
    public virtual Quaternion LocalRotation { get => _localRotation; set => _localRotation = Quaternion.Normalize(value); }

    public virtual Vector3 LocalScale { get; set; } = Vector3.One;

    /// <summary>Turns about z, then x, then y, in fixed axes; yaw (y) +90 turns +z to +x.</summary>
    public Vector3 LocalAngles { get => Turn.ToAngles(LocalRotation); set => LocalRotation = Turn.FromAngles(value); }

    public Vector3 Angles { get => Turn.ToAngles(Rotation); set => Rotation = Turn.FromAngles(value); }

    public Vector3 Position
    {
        get => Above?.ToWorld(LocalPosition) ?? LocalPosition;
        set => LocalPosition = Above?.ToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get => Above is { } above ? above.Rotation * LocalRotation : LocalRotation;
        set => LocalRotation = Above is { } above ? Quaternion.Inverse(above.Rotation) * value : value;
    }

    /// <summary>All scales from the world down to this one; exact while nothing above is both turned and stretched.</summary>
    public Vector3 Scale
    {
        get => Above is { } above ? above.Scale * LocalScale : LocalScale;
        set
        {
            var above = Above?.Scale ?? Vector3.One;
            // Below something that is shrunk to nothing no scale would show.
            LocalScale = above.X * above.Y * above.Z == 0 ? value : value / above;
        }
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Matrix4x4 LocalToWorld
    {
        get
        {
            var (own, scale) = (Matrix4x4.CreateFromQuaternion(LocalRotation), LocalScale);
            own.X *= scale.X;
            own.Y *= scale.Y;
            own.Z *= scale.Z;
            own.Translation = LocalPosition;
            return Above is { } above ? own * above.LocalToWorld : own;
        }
    }

    /// <summary>What this pose is relative to; null for the world itself.</summary>
    protected virtual Pose? Above => Object.Parent?.Pose;

    /// <summary>Position, rotation and scale in the world, which a change of parent can keep.</summary>
    internal (Vector3 Position, Quaternion Rotation, Vector3 Scale) World
    {
        get => (Position, Rotation, Scale);
        set => (Position, Rotation, Scale) = value;
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    public Vector3 ToLocal(Vector3 world) =>
        Matrix4x4.Invert(LocalToWorld, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public void LookAlong(Vector3 direction) => Rotation = Turn.Along(direction);

    internal virtual void TakeOver(Pose other) =>
        (LocalPosition, LocalRotation, LocalScale) = (other.LocalPosition, other.LocalRotation, other.LocalScale);
}
