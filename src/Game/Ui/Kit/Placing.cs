using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Says where a part of a window lies; each call answers the part, so that they chain. A size left out stays as it is. What is given a
/// place keeps it, also in a row or a column.
/// </summary>
public static class Placing
{
    /// <summary>So far from the upper left corner of its area, or from another corner or edge.</summary>
    public static T At<T>(this T part, float x, float y, float? width = null, float? height = null, Corner from = Corner.TopLeft) where T : Component
    {
        part.LetFloat();
        var rect = part.Rect;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = from.Anchor();
        rect.AnchoredPosition = new Vector2(x, y) * from.Inwards();
        return part.Sized(width, height);
    }

    /// <summary>From the left to the right edge of its area, so far below the top, or above the bottom.</summary>
    public static T Across<T>(this T part, float left, float y, float right, float? height = null, Corner from = Corner.Top) where T : Component
    {
        part.At(0, y, null, height, from);
        var rect = part.Rect;
        (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = 0 }, rect.AnchorMax with { X = 1 });
        rect.SizeDelta = rect.SizeDelta with { X = -left - right };
        rect.AnchoredPosition = rect.AnchoredPosition with { X = (left - right) / 2 };
        part.KeepSize(true, false);
        return part;
    }

    /// <summary>As large as its area, less what is left free at the edges.</summary>
    public static T Inset<T>(this T part, float left = 0, float top = 0, float right = 0, float bottom = 0) where T : Component
    {
        part.LetFloat();
        var rect = part.Rect;
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        (rect.LowerOffset, rect.UpperOffset) = (new Vector2(left, bottom), new Vector2(-right, -top));
        part.KeepSize(true, true);
        return part;
    }

    public static T Sized<T>(this T part, float? width = null, float? height = null) where T : Component
    {
        var size = part.Rect.SizeDelta;
        part.Rect.SizeDelta = new Vector2(width ?? size.X, height ?? size.Y);
        part.KeepSize(width.HasValue, height.HasValue);
        return part;
    }

    /// <summary>Takes the room that the others in its row or column leave.</summary>
    public static T Fill<T>(this T part) where T : Component
    {
        part.Object.Add<Filler>();
        return part;
    }

    /// <summary>As high as the row or column that it is.</summary>
    public static T FitHeight<T>(this T part) where T : Component
    {
        (part.Get<SizeFitter>() ?? part.Object.Add<SizeFitter>()).Height = true;
        return part;
    }

    /// <summary>Gives it the name by which tests and the tour find it.</summary>
    public static T Named<T>(this T part, string name) where T : Component
    {
        part.Object.Name = name;
        return part;
    }

    /// <summary>Not shown until its owner shows it.</summary>
    public static T Hidden<T>(this T part) where T : Component
    {
        part.Object.SetActive(false);
        return part;
    }

    /// <summary>Turned to the right by so many degrees.</summary>
    public static T Turned<T>(this T part, float degrees) where T : Component
    {
        part.Rect.LocalAngles = new Vector3(0, 0, -degrees);
        return part;
    }

    private static void LetFloat(this Component part)
    {
        if (part.Object.Parent?.Get<LayoutGroup>() is not null && part.Get<Floating>() is null) part.Object.Add<Floating>();
    }

    /// <summary>Stops a part from fitting its size to its content.</summary>
    private static void KeepSize(this Component part, bool width, bool height)
    {
        if (part.Get<SizeFitter>() is not { } fitter) return;
        if (width) fitter.Width = false;
        if (height) fitter.Height = false;
    }
}
