using Velmora.Engine;
using Velmora.Gallery;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>Until the game's rules do it, fills the HUD and the windows as the gallery does, and lets the buttons of the HUD open them.</summary>
internal static class SampleContent
{
    public static void Fill(Scene scene, SceneMode mode)
    {
        if (ViewHolder.GetView<ActivateButtonsHolder>() is null) return;
        HudSample.Fill();
        ProductionSample.Fill();
        Open<ActivateProductionWindowButton, EquipmentWindow>();
        WarehouseSample.Fill(Open<ActivateWarehousePanelButton, WarehouseUiView>());
        ShopSample.Fill(Open<ActivateShopWindowButton, ShopWindow>());
        ManagersSample.Fill(Open<ActivateManagersWindowButton, ManagersWindow>());
    }

    private static TWindow Open<TButton, TWindow>() where TButton : ActivatePanelSimpleButton where TWindow : PanelBase
    {
        var window = ViewHolder.GetView<TWindow>()!;
        ViewHolder.GetView<TButton>()!.SetButtonCallback(window.Activate);
        return window;
    }
}
