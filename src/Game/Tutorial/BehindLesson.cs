using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a click would reach if no lesson were in its way.</summary>
internal static class BehindLesson
{
    private const float RayLength = 1000;

    /// <summary>Also a grey one: it says why.</summary>
    public static bool HasButton(Vector2 point) => FrontAt(point)?.GetAbove<Button>() is { } button && button != PanelBase.DarkBackground;

    /// <summary>Something in the town that answers to clicks.</summary>
    public static bool HasThing(Vector2 point) => ThingAt(point) is { Layer: not TapLayer.None };

    /// <summary>What stands there in the town, unless something lies before it.</summary>
    public static SceneObject? ThingAt(Vector2 point) =>
        FrontAt(point)?.GetAbove<InputView>() is not null && ViewHolder.GetView<MainCameraView>() is { } view
            ? Picking.Nearest(view.Camera.RayThrough(point), RayLength)?.Object : null;

    private static SceneObject? FrontAt(Vector2 point)
    {
        foreach (var part in Pointer.HitAll(point))
            if (part.GetAbove<TutorialCharacterView>() is null && part.GetAbove<TutorialTapCanvasView>() is null
                && part.GetAbove<TutorialIndicatorsView>() is null) return part;
        return null;
    }
}
