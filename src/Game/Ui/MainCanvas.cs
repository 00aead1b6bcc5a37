using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The HUD and the windows that lie over a location.</summary>
public static class MainCanvas
{
    public static SceneObject Build(Theme theme) => Build(theme, WindowAttribute.Marked);

    /// <summary>With only some of the windows.</summary>
    public static SceneObject Build(Theme theme, IEnumerable<Type> windows)
    {
        var canvas = SceneObject.Ui("MainCanvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasGroup>();
        canvas.Add<FixCanvasScaler>();
        var area = Area.On(canvas, theme);
        var bottom = area.Add<BottomPanelHolder>().Inset();
        var top = area.Add<ActivateButtonsHolder>().Inset();
        top.Games = area.Box("games").Inset();
        var background = area.DarkBackground();
        var holder = canvas.Add(new PanelHolder { DarkBackground = background, ButtonHolders = (top, bottom) });
        foreach (var window in WindowAttribute.Build(area, windows)) holder.Panels.Add(window);
        top.OverWindows = area.Box("over windows").Inset();
        top.Receive(area.Add<RewardEffectContainer>().Inset().FlyingMoney);
        return canvas;
    }
}
