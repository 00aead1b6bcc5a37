using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// The place of an interface object: y points up. With the parent's size P, size = P (AnchorMax - AnchorMin) + SizeDelta, and the
/// pivot lies at P (AnchorMin + (AnchorMax - AnchorMin) Pivot) + AnchoredPosition from the parent's lower left corner.
/// </summary>
public sealed class UiRect(SceneObject owner) : Pose(owner)
{
    private static readonly Vector2 Middle = new(.5f);

    private Vector2 _anchorMin = Middle, _anchorMax = Middle, _pivot = Middle, _anchoredPosition, _sizeDelta;
    private float _localZ;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private Canvas? _canvas;

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }
    public Vector2 Pivot { get => Frame is null ? _pivot : Middle; set => Set(ref _pivot, value); }
    public Vector2 AnchoredPosition { get => _anchoredPosition; set => _anchoredPosition = value; }
    public Vector2 SizeDelta { get => _sizeDelta; set => Set(ref _sizeDelta, value); }

    public Vector2 Size
    {
        get => Frame?.Size ?? SizeIn(ParentSize);
        set => SizeDelta = value - ParentSize * (_anchorMax - _anchorMin);
    }

    /// <summary>From the lower anchor to the lower left corner.</summary>
    public Vector2 LowerOffset
    {
        get => _anchoredPosition - _sizeDelta * _pivot;
        set
        {
            var upper = UpperOffset;
            SizeDelta = upper - value;
            AnchoredPosition = value + _sizeDelta * _pivot;
        }
    }

    /// <summary>From the upper anchor to the upper right corner.</summary>
    public Vector2 UpperOffset
    {
        get => _anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var lower = LowerOffset;
            SizeDelta = value - lower;
            AnchoredPosition = lower + _sizeDelta * _pivot;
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
            _localZ = value.Z;
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorIn(ParentSize, ParentPivot);
        }
    }

    public override Quaternion LocalRotation { get => Frame?.Rotation ?? _rotation; set => _rotation = Quaternion.Normalize(value); }

    public override Vector3 LocalScale { get => Frame is { } frame ? new Vector3(frame.Scale) : _scale; set => _scale = value; }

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
    internal Canvas? Canvas { get => _canvas is { Destroyed: false } ? _canvas : null; set => _canvas = value; }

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
        _anchorMin[axis] = _anchorMax[axis] = axis;
        _sizeDelta[axis] = size;
        _anchoredPosition[axis] = axis == 0 ? distance + size * _pivot.X : -distance - size * (1 - _pivot.Y);
    }

    internal Vector2 SizeIn(Vector2 parentSize) => parentSize * (_anchorMax - _anchorMin) + _sizeDelta;

    internal Vector3 PositionIn(Vector2 parentSize, Vector2 parentPivot) => new(AnchorIn(parentSize, parentPivot) + _anchoredPosition, _localZ);

    protected override Pose? Above => Frame is null ? base.Above : null;

    private CanvasFrame? Frame => Canvas?.Frame;

    private Vector2 ParentSize => Object.Parent?.Pose is UiRect parent ? parent.Size : Vector2.Zero;
    private Vector2 ParentPivot => Object.Parent?.Pose is UiRect parent ? parent.Pivot : Vector2.Zero;

    private Vector2 AnchorIn(Vector2 parentSize, Vector2 parentPivot) =>
        parentSize * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parentPivot);

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        UiChanges.Mark(Object);
    }

    internal override void TakeOver(Pose other)
    {
        var rect = (UiRect)other;
        (_anchorMin, _anchorMax, _pivot, _anchoredPosition, _sizeDelta, _localZ, _rotation, _scale) =
            (rect._anchorMin, rect._anchorMax, rect._pivot, rect._anchoredPosition, rect._sizeDelta, rect._localZ, rect._rotation, rect._scale);
    }
}
