using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The HUD and the windows that lie over a location.</summary>
public static class MainCanvas
{
    public static SceneObject Build(Theme theme)
    {
        var canvas = SceneObject.Ui("MainCanvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasGroup>();
        canvas.Add<FixCanvasScaler>();
        var area = Area.On(canvas, theme);
        var bottom = area.Add<BottomPanelHolder>().Inset();
        var top = area.Add<ActivateButtonsHolder>().Inset();
        var background = area.DarkBackground();
        canvas.Add(new PanelHolder
        {
            Panels =
            {
                area.AddWindow<ShopWindow>(), area.AddWindow<ManagersWindow>(), area.AddWindow<PrestigeWindow>(), area.AddWindow<EquipmentWindow>(),
                area.AddWindow<TransportingWindow>(), area.AddWindow<BerryGenerationPanelView>(), area.AddWindow<WarehouseUiView>(), area.AddWindow<WelcomeDialogView>(), area.AddWindow<StatisticsView>(), area.AddWindow<InvestorPanelView>(),
                area.AddWindow<ErrorPanel>(), area.AddWindow<ChooseLanguageWindow>(),
            },
            DarkBackground = background, ButtonHolders = (top, bottom),
        });
        top.OverWindows = area.Box("over windows").Inset();
        top.Receive(area.Add<RewardEffectContainer>().Inset().FlyingMoney);
        return canvas;
    }
}
