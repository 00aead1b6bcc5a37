using System.Numerics;

namespace Velmora.Engine;

// Components take part in pointer events through these. Of the object in front, the nearest one upwards whose running components
// handle an event gets it; nothing behind the front ever does.

/// <summary>Hears of a finger or the mouse being put down on it.</summary>
public interface IPressHandler
{
    void OnPress(Touch touch);
}

/// <summary>Hears of the end of its press, wherever the finger is then.</summary>
public interface IReleaseHandler
{
    void OnRelease(Touch touch);
}

/// <summary>Hears of a press that also ended on it.</summary>
public interface IClickHandler
{
    void OnClick(Touch touch);
}

/// <summary>Follows a finger that moves. What had been pressed below it is released without a click.</summary>
public interface IDragHandler
{
    /// <summary>Whether a drag that begins this way is for it, or for something further up.</summary>
    bool TakesDrag(Vector2 way) => true;

    void OnDragBegin(Touch touch) { }

    /// <summary>Every frame until the end.</summary>
    void OnDrag(Touch touch);

    void OnDragEnd(Touch touch) { }
}

/// <summary>Hears of the mouse coming over it without a press, and leaving.</summary>
public interface IHoverHandler
{
    void OnHover(bool over);
}

/// <summary>Follows the wheel while the mouse is over it.</summary>
public interface IWheelHandler
{
    void OnWheel(Vector2 notches);
}
