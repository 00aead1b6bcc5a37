using System.Numerics;

namespace Velmora.Engine;

/// <summary>One finger, or the mouse, from press to release: what it pressed and what it drags.</summary>
internal sealed class Finger
{
    /// <summary>Beyond this many virtual pixels a press becomes a drag.</summary>
    private const float DragDistance = 10;

    private readonly Vector2 _start;
    private readonly SceneObject? _front;

    /// <summary>Lifted at once and on the spot: whatever moves before the release is told, it is a click.</summary>
    private readonly bool _isClick;
    private SceneObject? _dragged;

    public Finger(Touch touch)
    {
        Id = touch.Id;
        _start = touch.Position;
        _isClick = InputFeed.EndOf(Id) is { } end && Vector2.Distance(_start, end) <= DragDistance;
        _front = Pointer.Front(touch.Position);
        Pressed = PointerEvents.TakerAmong(_front);
        if (PointerEvents.IsMeantForAnother(Pressed, _start, InputFeed.LastTime)) Pressed = null;
        if (InputField.Focused is { } field && field.Object != Pressed) field.Leave();
        PointerEvents.Tell<IPressHandler, Touch>(Pressed, touch, static (part, touch) => part.OnPress(touch));
    }

    public int Id { get; }

    /// <summary>What will hear of the release; nothing once something else is dragged.</summary>
    public SceneObject? Pressed { get; private set; }

    public void Move(Touch touch)
    {
        if (_dragged is null && touch.Position != _start) TryDrag(touch);
        PointerEvents.Tell<IDragHandler, Touch>(_dragged, touch, static (part, touch) => part.OnDrag(touch));
    }

    public void Release(Touch touch)
    {
        if (touch.Delta != Vector2.Zero) Move(touch);
        PointerEvents.Tell<IDragHandler, Touch>(_dragged, touch, static (part, touch) => part.OnDragEnd(touch));
        if (Pressed is null) return;
        PointerEvents.Tell<IReleaseHandler, Touch>(Pressed, touch, static (part, touch) => part.OnRelease(touch));
        PointerEvents.NoteClick(Pressed, _start);
        if (_isClick || PointerEvents.TakerAmong(Pointer.Front(touch.Position)) == Pressed)
            PointerEvents.Tell<IClickHandler, Touch>(Pressed, touch, static (part, touch) => part.OnClick(touch));
    }

    private void TryDrag(Touch touch)
    {
        var way = touch.Position - _start;
        var taker = PointerEvents.Nearest(_front, part => part is IDragHandler drag && drag.TakesDrag(way));
        // A press on the very thing that is dragged can mean nothing else, so it follows at once.
        if (taker is null || (taker != Pressed && way.Length() <= DragDistance)) return;
        _dragged = taker;
        if (taker != Pressed)
        {
            PointerEvents.Tell<IReleaseHandler, Touch>(Pressed, touch, static (part, touch) => part.OnRelease(touch));
            Pressed = null;
        }
        PointerEvents.Tell<IDragHandler, Touch>(_dragged, touch, static (part, touch) => part.OnDragBegin(touch));
    }
}
