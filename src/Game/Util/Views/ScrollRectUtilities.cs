using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Brings something inside a scroll view to its middle, at once or smoothly, also while the game's time stands still.</summary>
public static class ScrollRectUtilities
{
    /// <summary>Squared way that is too short to be seen.</summary>
    private const float SmallestWay = 1e-10f;

    /// <param name="speed">1 takes a second.</param>
    /// <param name="delay">Seconds of game time before it begins.</param>
    public static IEnumerator FocusOnItemCoroutine(this ScrollView scrollView, UiRect item, float speed, float delay = 0)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        yield return scrollView.LerpToScrollPositionCoroutine(scrollView.CalculateFocusedScrollPosition(item), speed);
    }

    /// <summary>Comes as close to the point as the content reaches.</summary>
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

    public static void FocusOnItem(this ScrollView scrollView, UiRect item) =>
        (scrollView.NormalisedPosition, scrollView.Velocity) = (scrollView.CalculateFocusedScrollPosition(item), Vector2.Zero);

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
