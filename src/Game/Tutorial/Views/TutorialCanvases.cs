using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What lessons lay over the HUD and the windows, from the back to the front.</summary>
public static class TutorialCanvases
{
    private const int UsualOrder = 2, HighOrder = 100;

    public static SceneObject[] Build() =>
        [Canvas<TutorialTapCanvasView>(UsualOrder), Canvas<TutorialCharacterView>(UsualOrder + 1), Canvas<TutorialIndicatorsView>(UsualOrder + 2)];

    /// <param name="overAll">Also over the canvases of games within the game.</param>
    public static void SetOrder(bool overAll)
    {
        int order = overAll ? HighOrder : UsualOrder;
        CanvasOf<TutorialTapCanvasView>().Order = order;
        CanvasOf<TutorialCharacterView>().Order = order + 1;
        CanvasOf<TutorialIndicatorsView>().Order = order + 2;
    }

    private static SceneObject Canvas<T>(int order) where T : Component, ILayout, new()
    {
        var canvas = Overlay.Build("lesson", order);
        canvas.Add<T>().Inset();
        return canvas.Object;
    }

    private static Canvas CanvasOf<T>() where T : Component => ViewHolder.GetView<T>()!.Object.GetAbove<Canvas>()!;
}
