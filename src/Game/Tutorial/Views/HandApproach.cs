using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Chooses the side from which the tutor's hand points at a widget, so that it covers neither words nor numbers. Angles count in degrees to
/// the right from straight above.
/// </summary>
internal static class HandApproach
{
    /// <summary>The hand's size, and how far its middle is from the widget's edge.</summary>
    public const float Size = 270, Reach = 110;

    /// <summary>Degrees between two sides that come into question, and those by which the hand leans towards the middle of the screen.</summary>
    private const int Step = 15, Lean = 20;

    /// <summary>A covered word is worse than a part of the hand that lies beyond the screen, and this worse than an unusual side.</summary>
    private const float PriceOfWords = 5, PriceOfAngle = .1f;

    /// <summary>Fist and finger as discs: how far they lie from the hand's middle towards its tip, and their radius.</summary>
    private static readonly (float Ahead, float Radius)[] Discs = [(-.13f * Size, .38f * Size), (.3f * Size, .13f * Size)];

    /// <summary>From above, unless words are in the way.</summary>
    /// <param name="low">The widget's corner, seen from the screen that the hand lies on.</param>
    public static float To(UiRect target, Vector2 low, Vector2 high, UiRect screen)
    {
        var words = FindWords(target, screen);
        float usual = (low.X + high.X) / 2 > screen.Size.X / 8 ? -Lean : Lean;
        return Enumerable.Range(0, 360 / Step).Select(i => usual + i * Step).MinBy(PriceOf);

        float PriceOf(float angle)
        {
            float price = MathF.Abs(MathF.IEEERemainder(angle - usual, 360)) * PriceOfAngle;
            foreach (var (ahead, radius) in Discs)
            {
                var middle = PlaceAt(angle, low, high, Reach - ahead);
                price += Distance(middle, screen.Low + new Vector2(radius), screen.High - new Vector2(radius));
                foreach (var (from, to) in words) price += PriceOfWords * MathF.Max(0, radius - Distance(middle, from, to));
            }
            return price;
        }
    }

    /// <summary>The place at a distance from the widget's edge.</summary>
    public static Vector2 PlaceAt(float angle, Vector2 low, Vector2 high, float distance)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var away = new Vector2(sin, cos);
        return (low + high) / 2 + away * ((high - low) / 2 / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)) + new Vector2(distance));
    }

    /// <summary>Those of the widget's window. The HUD is too dark to be read meanwhile, but for the widget itself.</summary>
    private static (Vector2 Low, Vector2 High)[] FindWords(UiRect target, UiRect screen)
    {
        var around = target.Object.GetAbove<PanelBase>()?.Object ?? target.Object;
        return
        [
            .. around.GetAllBelow<TextLabel>().Where(static label => label.Text.Length > 0).Select(static label => label.Seen)
                .Where(static seen => seen.Low.X < seen.High.X && seen.Low.Y < seen.High.Y)
                .Select(seen => (screen.FromScreen(seen.Low), screen.FromScreen(seen.High))),
        ];
    }

    private static float Distance(Vector2 point, Vector2 low, Vector2 high) => Vector2.Distance(point, Vector2.Clamp(point, low, high));
}
