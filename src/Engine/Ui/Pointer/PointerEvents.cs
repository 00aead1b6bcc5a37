using System.Numerics;

namespace Velmora.Engine;

/// <summary>Turns the touches and keys of a frame into what happens to widgets.</summary>
internal static class PointerEvents
{
    /// <summary>Seconds, and virtual pixels, within which a click is the second one of a pair.</summary>
    private const double PairTime = .4, PairDistance = 10;

    /// <summary>
    /// Seconds before the player can have seen that something has gone, and virtual pixels that the hand may still move towards it.
    /// </summary>
    private const double ReactionTime = .25, AimDistance = 40;

    /// <summary>What goes so many seconds after the player has done something may be the answer to that.</summary>
    private const double AnswerTime = 1;

    private static readonly (SceneObject?, Vector2, double) Nothing = (null, default, double.NegativeInfinity);
    private static readonly List<Finger> Fingers = [];
    private static SceneObject? _hovered;

    /// <summary>What lies under the pointer; null for what covers the whole screen, and sees to its end by itself.</summary>
    private static (SceneObject? Front, SceneObject? Taker) _aimedAt;
    private static (SceneObject? Taker, Vector2 Spot, double Time) _lastLoss = Nothing;
    private static (Vector2 Pointer, int Fingers) _seen;
    private static (SceneObject? Met, Vector2 Spot, double Time) _lastClick;

    /// <summary>Scrolls the view under the pointer by notches of the wheel; false when none lies there.</summary>
    public static bool Scroll(Vector2 notches)
    {
        var view = Nearest(Pointer.Front(Touches.Pointer), static part => part is IWheelHandler);
        Tell<IWheelHandler, Vector2>(view, notches, static (part, notches) => part.OnWheel(notches));
        return view is not null;
    }

    public static void Deliver()
    {
        NoteLoss();
        foreach (var touch in Touches.All)
        {
            int at = Fingers.Count - 1;
            while (at >= 0 && Fingers[at].Id != touch.Id) at--;
            if (touch.Phase == TouchPhase.Began) Fingers.Add(new Finger(touch));
            else if (at >= 0 && touch.Phase != TouchPhase.Ended) Fingers[at].Move(touch);
            else if (at >= 0)
            {
                var finger = Fingers[at];
                Fingers.RemoveAt(at);
                finger.Release(touch);
            }
        }
        Hover();
        InputField.Focused?.Type(Keys.Strokes);
    }

    public static void Reset()
    {
        Fingers.Clear();
        _hovered = null;
        _aimedAt = default;
        _lastLoss = Nothing;
        _seen = default;
        _lastClick = default;
    }

    public static SceneObject? TakerAmong(SceneObject? front) => Nearest(front, static part => part is IPressHandler or IClickHandler);

    /// <summary>
    /// The second click of a pair is meant for what the first one met, not for what has come there since; and one that comes as something goes by
    /// itself is meant for that, not for what lay behind it.
    /// </summary>
    public static bool IsMeantForAnother(SceneObject? taker, Vector2 spot, double time) =>
        (taker != _lastClick.Met && IsSecondOfPair(spot, time))
        || (taker != _lastLoss.Taker && time - _lastLoss.Time < ReactionTime && Vector2.Distance(spot, _lastLoss.Spot) <= AimDistance);

    /// <param name="time">When the player has pressed, however late a busy machine tells it.</param>
    public static bool IsSecondOfPair(Vector2 spot, double time) =>
        _lastClick.Met is not null && time - _lastClick.Time < PairTime && Vector2.Distance(spot, _lastClick.Spot) <= PairDistance;

    public static void NoteClick(SceneObject met, Vector2 spot) => _lastClick = (met, spot, InputFeed.LastTime);

    /// <summary>The nearest object from this one upwards with a running component that passes the test.</summary>
    public static SceneObject? Nearest(SceneObject? from, Func<Component, bool> test)
    {
        for (var at = from; at is not null; at = at.Parent)
            for (int i = 0; i < at.Components.Count; i++)
                if (at.Components[i].Running && test(at.Components[i])) return at;
        return null;
    }

    /// <summary>Tells all running components of an object that want to hear it.</summary>
    public static void Tell<THandler, TNews>(SceneObject? target, TNews news, Action<THandler, TNews> say) where THandler : class
    {
        if (!target.Exists()) return;
        for (int i = 0; i < target.Components.Count; i++)
            if (target.Components[i] is { Running: true } and THandler handler)
                Isolated.Run((handler, news, say), static at => at.say(at.handler, at.news));
    }

    private static void NoteLoss()
    {
        if (_aimedAt.Front is not { } front || (front.Exists() && front.ActiveInScene)) return;
        if (Clock.Uptime - InputFeed.LastAct > AnswerTime) _lastLoss = (_aimedAt.Taker, _seen.Pointer, Clock.Uptime);
        _aimedAt = default;
    }

    private static bool CoversScreen(SceneObject part) => part.Rect.Covers(Vector2.One) && part.Rect.Covers(Screen.Size - Vector2.One);

    /// <summary>While something is pressed, the pointer can be over nothing else.</summary>
    private static void Hover()
    {
        if (_seen == (Touches.Pointer, Fingers.Count)) return;
        _seen = (Touches.Pointer, Fingers.Count);
        var front = Pointer.Front(Touches.Pointer);
        _aimedAt = front is null || CoversScreen(front) ? default : (front, TakerAmong(front));
        var now = Nearest(front, static part => part is IHoverHandler);
        if (Fingers.Count > 0 && Fingers[0].Pressed != now) now = null;
        if (now == _hovered) return;
        Tell<IHoverHandler, bool>(_hovered, false, static (part, over) => part.OnHover(over));
        _hovered = now;
        Tell<IHoverHandler, bool>(_hovered, true, static (part, over) => part.OnHover(over));
    }
}
