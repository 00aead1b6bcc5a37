using System.Numerics;

namespace Velmora.Engine;

/// <summary>What holds for an interface object on the screen: its place, and what canvas, masks and groups above it add up to.</summary>
internal readonly record struct UiSpot(Matrix4x4 ToScreen, Vector2 Size, Vector2 Pivot)
{
    public Vector2 ClipLow { get; init; } = Vector2.Zero;
    public Vector2 ClipHigh { get; init; } = Screen.Size;
    public bool TakesHits { get; init; } = true;

    /// <summary>The distance from the camera, for what the world may cover.</summary>
    public float? Distance { get; init; }

    public Vector2 Low => -Size * Pivot;
    public Vector2 High => Size * (Vector2.One - Pivot);

    /// <summary>The spot of an object right below this one.</summary>
    public UiSpot Below(Pose pose)
    {
        var rect = pose as UiRect;
        var place = Matrix4x4.CreateScale(pose.LocalScale);
        if (!pose.LocalRotation.IsIdentity) place *= Matrix4x4.CreateFromQuaternion(pose.LocalRotation);
        place.Translation = rect?.PositionIn(Size, Pivot) ?? pose.LocalPosition;
        return this with { ToScreen = place * ToScreen, Size = rect?.SizeIn(Size) ?? Vector2.Zero, Pivot = rect?.Pivot ?? Vector2.Zero };
    }

    /// <summary>What lies below a mask here: nothing of it shows outside its rectangle.</summary>
    public UiSpot Clipped()
    {
        var (low, high) = Bounds(Low, High);
        return this with { ClipLow = Vector2.Max(ClipLow, low), ClipHigh = Vector2.Min(ClipHigh, high) };
    }

    /// <summary>Whether a box, given in own units, can be seen at all.</summary>
    public bool Shows(Vector2 low, Vector2 high)
    {
        var (from, to) = Bounds(low, high);
        return from.X < ClipHigh.X && from.Y < ClipHigh.Y && to.X > ClipLow.X && to.Y > ClipLow.Y;
    }

    public UiPlace PlaceOf(Vector2 low, Vector2 high) => new(Flat, low, high, ClipLow, ClipHigh, Distance);

    /// <summary>A point of the screen in own units; null when it is clipped away.</summary>
    public Vector2? Find(Vector2 pixel)
    {
        if (pixel.X < ClipLow.X || pixel.Y < ClipLow.Y || pixel.X > ClipHigh.X || pixel.Y > ClipHigh.Y) return null;
        return Matrix3x2.Invert(Flat, out var back) ? Vector2.Transform(pixel, back) : null;
    }

    /// <summary>Cameras see along parallel lines, so depth only falls away.</summary>
    public static Matrix3x2 Flatten(in Matrix4x4 place) => new(place.M11, place.M12, place.M21, place.M22, place.M41, place.M42);

    private Matrix3x2 Flat => Flatten(ToScreen);

    private (Vector2 Low, Vector2 High) Bounds(Vector2 low, Vector2 high)
    {
        var flat = Flat;
        Vector2 a = Vector2.Transform(low, flat), b = Vector2.Transform(high, flat);
        Vector2 c = Vector2.Transform(new Vector2(low.X, high.Y), flat), d = Vector2.Transform(new Vector2(high.X, low.Y), flat);
        return (Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
