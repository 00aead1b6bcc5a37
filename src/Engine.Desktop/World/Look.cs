using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// A direction to look along with parallel rays. It lays the world on an endless picture plane, in world units: moving a camera only
/// shifts that plane, and zooming only scales it.
/// </summary>
public readonly record struct Look
{
    /// <summary>How much of the world the depth of a picture spans, half of it before the world's origin.</summary>
    public const float DepthRange = 4096;

    public Look(Quaternion rotation)
    {
        // Cameras that were turned to the same angles by other ways share one look.
        var q = rotation.W < 0 ? -rotation : rotation;
        q = Quaternion.Normalize(new Quaternion(MathF.Round(q.X, 4), MathF.Round(q.Y, 4), MathF.Round(q.Z, 4), MathF.Round(q.W, 4)));
        Right = Vector3.Transform(Vector3.UnitX, q);
        Up = Vector3.Transform(Vector3.UnitY, q);
        Forward = Vector3.Transform(Vector3.UnitZ, q);
    }

    public Vector3 Right { get; }
    public Vector3 Up { get; }
    public Vector3 Forward { get; }

    /// <summary>Where a point lies on the picture plane.</summary>
    public Vector2 Flat(Vector3 point) => new(Vector3.Dot(point, Right), Vector3.Dot(point, Up));

    /// <summary>How far back a point lies, as the depth of a picture counts it: from 0 to 1.</summary>
    public float Depth(Vector3 point) => Vector3.Dot(point, Forward) / DepthRange + .5f;

    /// <summary>The matrix that draws a rectangle of the picture plane.</summary>
    public Matrix4x4 Show(Vector2 low, Vector2 high)
    {
        float x = 2 / (high.X - low.X), y = 2 / (high.Y - low.Y), z = 2 / DepthRange;
        return new Matrix4x4(
            Right.X * x, Up.X * y, Forward.X * z, 0,
            Right.Y * x, Up.Y * y, Forward.Y * z, 0,
            Right.Z * x, Up.Z * y, Forward.Z * z, 0,
            -1 - low.X * x, -1 - low.Y * y, 0, 1);
    }

    /// <summary>The smallest rectangle of the picture plane around a box.</summary>
    public (Vector2 Low, Vector2 High) Around(in Box box)
    {
        Vector2 middle = Flat((box.Low + box.High) / 2);
        var half = (box.High - box.Low) / 2;
        var reach = new Vector2(Vector3.Dot(half, Vector3.Abs(Right)), Vector3.Dot(half, Vector3.Abs(Up)));
        return (middle - reach, middle + reach);
    }

    /// <summary>Whether a rectangle of the picture plane can show anything of a box.</summary>
    public bool Shows(in Box box, Vector2 low, Vector2 high)
    {
        var (from, to) = Around(box);
        return to.X > low.X && from.X < high.X && to.Y > low.Y && from.Y < high.Y;
    }
}
