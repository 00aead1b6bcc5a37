using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>An upright box around something.</summary>
public readonly record struct Box(Vector3 Low, Vector3 High)
{
    /// <summary>Contains nothing, until it is joined with something.</summary>
    public static readonly Box Empty = new(new Vector3(float.MaxValue), new Vector3(float.MinValue));

    public Vector3 Middle => (Low + High) / 2;
    public Vector3 Size => High - Low;

    public Box With(Vector3 point) => new(Vector3.Min(Low, point), Vector3.Max(High, point));

    public Box With(in Box other) => new(Vector3.Min(Low, other.Low), Vector3.Max(High, other.High));

    public Box Moved(Vector3 by) => new(Low + by, High + by);

    /// <summary>The box around this one after it was turned, scaled and moved.</summary>
    public Box Placed(in Matrix4x4 place)
    {
        var middle = Vector3.Transform(Middle, place);
        var half = Size / 2;
        var reach = Vector3.Abs(new Vector3(place.M11, place.M12, place.M13)) * half.X
            + Vector3.Abs(new Vector3(place.M21, place.M22, place.M23)) * half.Y
            + Vector3.Abs(new Vector3(place.M31, place.M32, place.M33)) * half.Z;
        return new Box(middle - reach, middle + reach);
    }

    /// <summary>Whether two boxes meet, seen from above.</summary>
    public bool MeetsFromAbove(in Box other) => Low.X < other.High.X && other.Low.X < High.X && Low.Z < other.High.Z && other.Low.Z < High.Z;
}
