using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The windows that lie over a location.</summary>
public static class MainCanvas
{
    public static SceneObject Build(Theme theme)
    {
        var canvas = SceneObject.Ui("MainCanvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasGroup>();
        var area = Area.On(canvas, theme);
        var background = area.Plate("window/dim").Inset();
        background.Get<Image>()!.TakesHits = true;
        background.Object.SetActive(false);
        canvas.Add(new PanelHolder { Panels = { area.AddWindow<ErrorPanel>() }, DarkBackground = background.Object.Add<Button>() });
        return canvas;
    }
}
