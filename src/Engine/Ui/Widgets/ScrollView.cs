using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// Moves a content larger than the rectangle it lies in, its viewport, by finger, wheel or code. The content never leaves an edge
/// free; one that is smaller than the viewport stays where its pivot ties it.
/// </summary>
public sealed class ScrollView : Component, IDragHandler, IWheelHandler
{
    /// <summary>Share of the speed that is left after a second, and the speed below which it rests.</summary>
    private const float Glide = .135f, Rest = 10;

    private const float UnitsPerNotch = 220;

    private Vector2 _wheelWay;
    private (Vector2, Vector2, Vector2) _shown;
    private bool _isDragged;

    [field: SceneData] public UiRect? Content { get; set; }
    [field: SceneData] public bool Horizontal { get; set; }
    [field: SceneData] public bool Vertical { get; set; } = true;

    /// <summary>Only code can move it.</summary>
    [field: SceneData] public bool Locked { get; set; }

    public UiRect? Viewport => Content?.Object.Parent?.Rect;

    /// <summary>The content's own anchored position; it may as well be set there.</summary>
    public Vector2 Position
    {
        get => Content?.AnchoredPosition ?? default;
        set
        {
            if (Content is not null) Content.AnchoredPosition = value;
        }
    }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>0 shows the left and lower end of the content, 1 the right and upper one.</summary>
    public Vector2 NormalisedPosition
    {
        get => new(ShareOf(0), ShareOf(1));
        set
        {
            if (Viewport is null) return;
            for (int axis = 0; axis < 2; axis++)
            {
                var (before, behind) = Hidden(axis);
                Move(axis, before - (before + behind) * value[axis]);
            }
        }
    }

    /// <summary>Raised after every movement, whatever caused it.</summary>
    public Listeners Scrolled { get; } = new();

    public bool TakesDrag(Vector2 way) => !Locked && Scrolls(MathF.Abs(way.X) > MathF.Abs(way.Y) ? 0 : 1);

    public void OnDragBegin(Touch touch) => (_isDragged, _wheelWay) = (true, Vector2.Zero);

    public void OnDrag(Touch touch)
    {
        if (Locked || Viewport is not { } view) return;
        var way = view.FromScreen(touch.Position) - view.FromScreen(touch.Position - touch.Delta);
        MoveBy(way);
        if (Clock.RealDelta > 0) Velocity = Vector2.Lerp(Velocity, Allowed(way) / Clock.RealDelta, .5f);
    }

    public void OnDragEnd(Touch touch) => _isDragged = false;

    public void OnWheel(Vector2 notches)
    {
        if (Locked) return;
        Velocity = Vector2.Zero;
        _wheelWay += UnitsPerNotch * (Vertical ? new Vector2(-notches.X, -notches.Y) : new Vector2(notches.Y - notches.X, 0));
    }

    protected internal override void OnDisable() => (_isDragged, Velocity, _wheelWay) = (false, Vector2.Zero, Vector2.Zero);

    protected internal override void OnLate()
    {
        if (Viewport is not { } view) return;
        UiChanges.LayOut(); // a list that was just filled must not be held at its old ends
        if (!_isDragged) GoOn();
        if (Horizontal) Clamp(0);
        if (Vertical) Clamp(1);
        var now = (Position, Content!.Size, view.Size);
        if (_shown == now) return;
        _shown = now;
        Scrolled.Raise();
    }

    private void GoOn()
    {
        float time = Clock.RealDelta;
        var way = _wheelWay * (1 - MathF.Exp(-14 * time));
        _wheelWay = _wheelWay.Length() < 1 ? Vector2.Zero : _wheelWay - way;
        if (way != Vector2.Zero || Velocity != Vector2.Zero) MoveBy(way + Velocity * time);
        Velocity *= MathF.Pow(Glide, time);
        if (Locked || Velocity.Length() < Rest) Velocity = Vector2.Zero;
    }

    private void MoveBy(Vector2 way) => Position += Allowed(way);

    private Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    private bool Scrolls(int axis) =>
        (axis == 0 ? Horizontal : Vertical) && Viewport is not null && Hidden(axis) is var (before, behind) && before + behind > 0;

    /// <summary>How much of the content lies beyond the lower and the upper end; together the way it can go.</summary>
    private (float Before, float Behind) Hidden(int axis)
    {
        UiRect content = Content!, view = Viewport!;
        float scale = axis == 0 ? content.LocalScale.X : content.LocalScale.Y, place = axis == 0 ? content.LocalPosition.X : content.LocalPosition.Y;
        // What is missing to fill the viewport counts as content, on the sides that the pivot leaves.
        float missing = MathF.Max(0, view.Size[axis] - content.Size[axis] * scale);
        float low = place + content.Low[axis] * scale - missing * content.Pivot[axis];
        float high = place + content.High[axis] * scale + missing * (1 - content.Pivot[axis]);
        return (view.Low[axis] - low, high - view.High[axis]);
    }

    private float ShareOf(int axis)
    {
        if (Viewport is null) return 0;
        var (before, behind) = Hidden(axis);
        return before + behind > .01f ? before / (before + behind) : axis;
    }

    private void Clamp(int axis)
    {
        var (before, behind) = Hidden(axis);
        float back = before < 0 ? before : behind < 0 ? -behind : 0;
        if (MathF.Abs(back) < .01f) return;
        Move(axis, back);
        var speed = Velocity;
        speed[axis] = 0;
        Velocity = speed;
    }

    private void Move(int axis, float way)
    {
        var position = Position;
        position[axis] += way;
        Position = position;
    }
}
