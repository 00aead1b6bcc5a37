using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Brings something inside a scroll view to its middle, at once or smoothly, also while the game's time stands still.</summary>
public static class ScrollRectUtilities
{
    /// <summary>Squared way that nobody would see.</summary>
    private const float SmallestWay = 1e-10f;

    /// <param name="delay">Seconds of game time before it begins.</param>
    /// <inheritdoc cref="FocusAtPointCoroutine"/>
    public static IEnumerator FocusOnItemCoroutine(this ScrollView scrollView, UiRect item, float speed, float delay = 0)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        yield return scrollView.LerpToScrollPositionCoroutine(scrollView.CalculateFocusedScrollPosition(item), speed);
    }

    /// <param name="focusPoint">Counted from the lower left corner of the content.</param>
    /// <param name="speed">1 takes a second.</param>
    public static IEnumerator FocusAtPointCoroutine(this ScrollView scrollView, Vector2 focusPoint, float speed)
    {
        yield return scrollView.LerpToScrollPositionCoroutine(scrollView.CalculateFocusedScrollPosition(focusPoint), speed);
    }

    public static IEnumerator LerpToScrollPositionCoroutine(this ScrollView scrollView, Vector2 targetNormalizedPos, float speed)
    {
        var start = scrollView.NormalisedPosition;
        if (Vector2.DistanceSquared(start, targetNormalizedPos) < SmallestWay) yield break;
        for (float passed = 0; passed < 1; passed += speed * Clock.RealDelta)
        {
            scrollView.NormalisedPosition = Vector2.Lerp(start, targetNormalizedPos, 1 - (1 - passed) * (1 - passed));
            yield return null;
        }
        scrollView.NormalisedPosition = targetNormalizedPos;
    }

    public static Vector2 CalculateFocusedScrollPosition(this ScrollView scrollView, UiRect item)
    {
        UiLayout.Settle();
        var (low, high) = PlaceIn(scrollView.Content!, item);
        return scrollView.CalculateFocusedScrollPosition((low + high) / 2);
    }

    /// <summary>The normalised position that shows a point in the middle, or as close to it as the content reaches.</summary>
    public static Vector2 CalculateFocusedScrollPosition(this ScrollView scrollView, Vector2 focusPoint)
    {
        var content = scrollView.Content!;
        var scale = new Vector2(content.LocalScale.X, content.LocalScale.Y);
        Vector2 point = focusPoint * scale, frame = scrollView.Viewport!.Size, room = content.Size * scale - frame;
        var position = scrollView.NormalisedPosition;
        if (scrollView.Horizontal && room.X > 0) position.X = Math.Clamp((point.X - frame.X / 2) / room.X, 0, 1);
        if (scrollView.Vertical && room.Y > 0) position.Y = Math.Clamp((point.Y - frame.Y / 2) / room.Y, 0, 1);
        return position;
    }

    /// <param name="covered">Units at the lower end of the view that something else lies over: its middle is above them.</param>
    public static void FocusOnItem(this ScrollView scrollView, UiRect item, float covered = 0)
    {
        UiLayout.Settle();
        scrollView.FocusOn(PlaceIn(scrollView.Content!, item), covered);
    }

    /// <summary>The player was led to this part: it is marked until the window closes.</summary>
    /// <inheritdoc cref="FocusOnItem"/>
    public static void LeadTo(this ScrollView scrollView, Component part, float covered = 0)
    {
        scrollView.FocusOnItem(part.Rect, covered);
        var frame = ListRow.Frame(part.Get<Area>()!).Object;
        frame.SiblingIndex = 0;
        frame.SetActive(true);
        scrollView.Object.GetAbove<PanelBase>()!.AddSingleOnClose(frame.Destroy);
    }

    /// <summary>
    /// A list whose button calls the player opens at what calls him: at the first such part, and as many of the next ones as are seen whole
    /// together with it. It stays at its start if they are seen from there.
    /// </summary>
    /// <param name="calls">
    /// What the button's "!" stands for. Without any such part, in a lesson, and for a player who comes back, the list stays as it is.
    /// </param>
    public static void FocusOnCaller<T>(this ScrollView scrollView, IEnumerable<T> parts, Func<T, bool> calls, float covered = 0)
        where T : Component
    {
        if (scrollView.Locked || scrollView.Object.GetAbove<PanelBase>() is { IsComingBack: true }) return;
        UiLayout.Settle();
        var room = scrollView.Viewport!.Size - new Vector2(0, covered);
        (Vector2 Low, Vector2 High)? seen = null;
        foreach (var caller in parts.Where(part => part.Object.ActiveInScene && calls(part)))
        {
            var (low, high) = PlaceIn(scrollView.Content!, caller.Rect);
            if (seen is var (lowest, highest)) (low, high) = (Vector2.Min(low, lowest), Vector2.Max(high, highest));
            if (seen is not null && ((scrollView.Vertical && high.Y - low.Y > room.Y) || (scrollView.Horizontal && high.X - low.X > room.X))) break;
            seen = (low, high);
        }
        if (seen is not var (from, to)) return;
        var start = new Vector2(0, scrollView.Content!.Size.Y);
        bool isSeenFromStart = to.X <= room.X && start.Y - from.Y <= room.Y;
        if (isSeenFromStart) scrollView.FocusAtPoint(start);
        else scrollView.FocusOn((from, to), covered);
    }

    /// <summary>Comes as close to the point as the content reaches.</summary>
    /// <param name="focusPoint">Counted from the lower left corner of the content.</param>
    public static void FocusAtPoint(this ScrollView scrollView, Vector2 focusPoint) =>
        (scrollView.NormalisedPosition, scrollView.Velocity) = (scrollView.CalculateFocusedScrollPosition(focusPoint), Vector2.Zero);

    private static void FocusOn(this ScrollView scrollView, (Vector2 Low, Vector2 High) place, float covered) =>
        scrollView.FocusAtPoint((place.Low + place.High - new Vector2(0, covered)) / 2);

    /// <summary>Its corners, counted from the lower left one of the content.</summary>
    private static (Vector2 Low, Vector2 High) PlaceIn(UiRect content, UiRect item)
    {
        return (Corner(item.Low), Corner(item.High));

        Vector2 Corner(Vector2 corner)
        {
            var point = content.ToLocal(item.ToWorld(new Vector3(corner, 0)));
            return new Vector2(point.X, point.Y) - content.Low;
        }
    }
}
