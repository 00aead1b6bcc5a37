using System.Numerics;

namespace Velmora.Engine;

/// <summary>A straight line from a point on; distances count in lengths of the direction.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>This line as another space sees it; its distances stay what they were.</summary>
    public Ray In(in Matrix4x4 place) => new(Vector3.Transform(Origin, place), Vector3.TransformNormal(Direction, place));
}
