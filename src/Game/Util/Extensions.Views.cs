using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public static partial class Extensions
{
    /// <summary>Takes all colour out of what the interface shows.</summary>
    public static Material GrayscaleMat { get; } = new("VFX/GrayscaleUI") { ["_Grey"] = 1 };

    public static void SetGrayscale(this Graphic graphic, bool isGrayScale) => graphic.Material = isGrayScale ? GrayscaleMat : null;

    public static void SetTintAlpha(this Graphic graphic, float alpha) => graphic.Colour = Colour.White.WithAlpha(alpha);

    /// <summary>One view for each thing; those that are left over are hidden.</summary>
    public static void ShowEach<TView, T>(this IReadOnlyList<TView> views, IReadOnlyList<T> things, Action<TView, T> show) where TView : Component
    {
        for (int i = 0; i < views.Count; i++)
        {
            views[i].Object.SetActive(i < things.Count);
            if (i < things.Count) show(views[i], things[i]);
        }
    }

    /// <summary>Lays a part of the interface out at once, hidden or not.</summary>
    public static void RefreshLayout(this Component component) => UiLayout.Rebuild(component.Rect);

    /// <summary>Where its middle is seen, in virtual pixels.</summary>
    public static Vector2 ScreenMiddle(this UiRect rect) => rect.ToScreen((rect.Low + rect.High) / 2);
}
