using System.Numerics;

namespace Velmora.Engine;

/// <summary>A rectangle seen from above, along the axes of the ground it lies on. Its edges do not belong to it.</summary>
internal readonly record struct Footprint(Vector2 Low, Vector2 High)
{
    public static Footprint Around(Vector2 middle, Vector2 size) => new(middle - size / 2, middle + size / 2);

    public bool Holds(Vector2 point) => point.X > Low.X && point.Y > Low.Y && point.X < High.X && point.Y < High.Y;

    public float Distance(Vector2 point) => Vector2.Distance(point, Vector2.Clamp(point, Low, High));

    /// <summary>The share of a straight way after which it enters the rectangle; null when it does not.</summary>
    public float? Enters(Vector2 from, Vector2 way)
    {
        Vector2 a = (Low - from) / way, b = (High - from) / way;
        Vector2 near = Vector2.Min(a, b), far = Vector2.Max(a, b);
        float enters = MathF.Max(MathF.Max(near.X, near.Y), 0), leaves = MathF.Min(MathF.Min(far.X, far.Y), 1);
        return enters < leaves ? enters : null;
    }

    /// <summary>Just outside one of the four corners.</summary>
    public Vector2 Corner(int index, float margin) => new(
        index is 0 or 3 ? Low.X - margin : High.X + margin,
        index is 0 or 1 ? Low.Y - margin : High.Y + margin);

    /// <summary>Just outside the side that is nearest to a point inside.</summary>
    public Vector2 Leave(Vector2 point, float margin)
    {
        Vector2 low = point - Low, high = High - point;
        float least = MathF.Min(MathF.Min(low.X, low.Y), MathF.Min(high.X, high.Y));
        if (least == low.X) return point with { X = Low.X - margin };
        if (least == high.X) return point with { X = High.X + margin };
        return point with { Y = least == low.Y ? Low.Y - margin : High.Y + margin };
    }
}
