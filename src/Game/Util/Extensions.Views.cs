using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public static partial class Extensions
{
    /// <summary>Which sides follow the text.</summary>
    public enum ExpandType : byte
    {
        Width,
        Height,
        Both,
    }

    /// <summary>The widest that a plate grows with its text.</summary>
    private const float WidestParent = 1000;

    /// <summary>Takes all colour out of what the interface shows.</summary>
    public static Material GrayscaleMat { get; } = new("VFX/GrayscaleUI") { ["_Grey"] = 1 };

    public static void SetGrayscale(this Graphic graphic, bool isGrayScale) => graphic.Material = isGrayScale ? GrayscaleMat : null;

    public static void SetTintAlpha(this Graphic graphic, float alpha) => graphic.Colour = Colour.White.WithAlpha(alpha);

    /// <summary>Sets place and height in one go: X is the place, Y the height.</summary>
    public static void SetPositionYAndSizeY(this UiRect rect, Vector2 positionAndSize)
    {
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = positionAndSize.X };
        rect.SizeDelta = rect.SizeDelta with { Y = positionAndSize.Y };
    }

    /// <summary>Sets a text and fits the plate behind it.</summary>
    public static void SetTextAndExpandParent(this TextLabel label, string text, float extraSpace = 0, float minSpace = 100)
    {
        label.Text = text;
        var plate = label.Object.Parent!.Rect;
        plate.SizeDelta = plate.SizeDelta with { X = Math.Max(Math.Min(label.PreferredWidth + extraSpace, WidestParent), minSpace) };
    }

    /// <summary>Sets a text and fits its own rectangle.</summary>
    public static void SetTextAndExpand(this TextLabel label, string text, float extraSpace = 0, ExpandType type = ExpandType.Width)
    {
        if (!Enum.IsDefined(type)) throw new ArgumentOutOfRangeException(nameof(type));
        label.Text = text;
        var size = label.Rect.SizeDelta;
        if (type != ExpandType.Height) size.X = label.PreferredWidth + extraSpace;
        if (type != ExpandType.Width) size.Y = label.PreferredHeight + extraSpace;
        label.Rect.SizeDelta = size;
    }

    /// <summary>Lays a part of the interface out at once, hidden or not.</summary>
    public static void RefreshLayout(this Component component) => UiLayout.Rebuild(component.Rect);

    /// <summary>Does so after a moment, unless it is gone by then.</summary>
    public static async void DelayedRefreshLayout(this Component component, int delayMS = 10)
    {
        await Host.Delay(delayMS, component);
        component.RefreshLayout();
    }

    /// <summary>The middle of a rectangle as its canvas sees it.</summary>
    public static Vector2 GetCanvasRelativePosition(this UiRect rect)
    {
        if (rect.Object.GetAbove<Canvas>() is not { } canvas) return Vector2.Zero;
        var middle = canvas.Rect.ToLocal(rect.ToWorld(new Vector3((rect.Low + rect.High) / 2, 0)));
        return new Vector2(middle.X, middle.Y);
    }

    /// <summary>Where its middle is seen, in virtual pixels.</summary>
    public static Vector2 ScreenMiddle(this UiRect rect) => rect.ToScreen((rect.Low + rect.High) / 2);
}
