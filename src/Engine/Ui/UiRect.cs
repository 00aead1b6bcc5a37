using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// The place of an interface object: y points up. With the parent's size P, size = P (AnchorMax - AnchorMin) + SizeDelta, and the
/// pivot lies at P (AnchorMin + (AnchorMax - AnchorMin) Pivot) + AnchoredPosition from the parent's lower left corner.
/// </summary>
public sealed class UiRect(SceneObject owner) : Pose(owner)
{
    private static readonly Vector2 Middle = new(.5f);

    private Vector2 anchorMin = Middle, anchorMax = Middle, pivot = Middle, anchoredPosition, sizeDelta;
    private float localZ;
    private Quaternion rotation = Quaternion.Identity;
    private Vector3 scale = Vector3.One;
    private Canvas? canvas;

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }
    public Vector2 Pivot { get => Frame is null ? pivot : Middle; set => Set(ref pivot, value); }
    public Vector2 AnchoredPosition { get => anchoredPosition; set => anchoredPosition = value; }
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    public Vector2 Size
    {
        get => Frame?.Size ?? SizeIn(ParentSize);
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    /// <summary>From the lower anchor to the lower left corner.</summary>
    public Vector2 LowerOffset
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var upper = UpperOffset;
            SizeDelta = upper - value;
            AnchoredPosition = value + sizeDelta * pivot;
        }
    }

    /// <summary>From the upper anchor to the upper right corner.</summary>
    public Vector2 UpperOffset
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var lower = LowerOffset;
            SizeDelta = value - lower;
            AnchoredPosition = lower + sizeDelta * pivot;
        }
    }

    /// <summary>Lower left corner, seen from the own pivot.</summary>
    public Vector2 Low => -Size * Pivot;

    /// <summary>Upper right corner, seen from the own pivot.</summary>
    public Vector2 High => Size * (Vector2.One - Pivot);

    public override Vector3 LocalPosition
    {
        get => Frame?.Position ?? PositionIn(ParentSize, ParentPivot);
        set
        {
            localZ = value.Z;
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorIn(ParentSize, ParentPivot);
        }
    }

    public override Quaternion LocalRotation { get => Frame?.Rotation ?? rotation; set => rotation = Quaternion.Normalize(value); }

    public override Vector3 LocalScale { get => Frame is { } frame ? new Vector3(frame.Scale) : scale; set => scale = value; }

    /// <summary>Where one of its points, counted from the pivot, is seen, in virtual pixels.</summary>
    public Vector2 ToScreen(Vector2 point) => Vector2.Transform(point, OnScreen);

    public Vector2 FromScreen(Vector2 pixel) =>
        Matrix3x2.Invert(OnScreen, out var back) ? Vector2.Transform(pixel, back) : Vector2.Zero;

    /// <summary>Whether a pixel of the screen lies within it.</summary>
    public bool Covers(Vector2 pixel)
    {
        var (at, low, high) = (FromScreen(pixel), Low, High);
        return at.X >= low.X && at.Y >= low.Y && at.X <= high.X && at.Y <= high.Y;
    }

    internal Matrix4x4 LocalToScreen => Object.GetAbove<Canvas>()?.SeenBy is { } camera ? LocalToWorld * camera.WorldToScreen : LocalToWorld;

    private Matrix3x2 OnScreen => UiSpot.Flatten(LocalToScreen);

    /// <summary>The canvas on the same object; while screen or camera place it, anchors and parents don't count.</summary>
    internal Canvas? Canvas { get => canvas is { Destroyed: false } ? canvas : null; set => canvas = value; }

    /// <summary>Waits for the next layout.</summary>
    internal bool IsMarked { get; set; }

    /// <summary>Sets width (axis 0) or height (axis 1) under the present anchors.</summary>
    internal void Resize(int axis, float size)
    {
        var all = Size;
        if (all[axis] == size) return;
        all[axis] = size;
        Size = all;
    }

    /// <summary>Keeps its size whatever the parent's is.</summary>
    internal void Untie()
    {
        var (size, place) = (Size, LocalPosition);
        AnchorMin = AnchorMax = Middle;
        (SizeDelta, LocalPosition) = (size, place);
    }

    /// <summary>Ties it to the parent's left (axis 0) or upper edge (axis 1), so far away from it.</summary>
    internal void Place(int axis, float distance, float size)
    {
        anchorMin[axis] = anchorMax[axis] = axis;
        sizeDelta[axis] = size;
        anchoredPosition[axis] = axis == 0 ? distance + size * pivot.X : -distance - size * (1 - pivot.Y);
    }

    internal Vector2 SizeIn(Vector2 parentSize) => parentSize * (anchorMax - anchorMin) + sizeDelta;

    internal Vector3 PositionIn(Vector2 parentSize, Vector2 parentPivot) => new(AnchorIn(parentSize, parentPivot) + anchoredPosition, localZ);

    protected override Pose? Above => Frame is null ? base.Above : null;

    private CanvasFrame? Frame => Canvas?.Frame;

    private Vector2 ParentSize => Object.Parent?.Pose is UiRect parent ? parent.Size : Vector2.Zero;
    private Vector2 ParentPivot => Object.Parent?.Pose is UiRect parent ? parent.Pivot : Vector2.Zero;

    private Vector2 AnchorIn(Vector2 parentSize, Vector2 parentPivot) =>
        parentSize * (anchorMin + (anchorMax - anchorMin) * pivot - parentPivot);

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        UiChanges.Mark(Object);
    }

    internal override void TakeOver(Pose other)
    {
        var rect = (UiRect)other;
        (anchorMin, anchorMax, pivot, anchoredPosition, sizeDelta, localZ, rotation, scale) =
            (rect.anchorMin, rect.anchorMax, rect.pivot, rect.anchoredPosition, rect.sizeDelta, rect.localZ, rect.rotation, rect.scale);
    }
}
