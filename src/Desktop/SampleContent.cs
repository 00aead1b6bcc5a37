using Velmora.Engine;
using Velmora.Gallery;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>Until the game's rules do it, fills the HUD and the windows as the gallery does, and lets the buttons of the HUD open them.</summary>
internal static class SampleContent
{
    public static void Fill(Scene scene, SceneMode mode)
    {
        if (ViewHolder.GetView<ActivateButtonsHolder>() is not { } holder) return;
        HudSample.Fill();
        WarehouseSample.Fill(Open<ActivateWarehousePanelButton, WarehouseUiView>(holder));
        ProductionSample.Fill(Open<ActivateProductionWindowButton, EquipmentWindow>(holder));
        ShopSample.Fill(Open<ActivateShopWindowButton, ShopWindow>(holder));
        ManagersSample.Fill(Open<ActivateManagersWindowButton, ManagersWindow>(holder));
    }

    private static TWindow Open<TButton, TWindow>(ActivateButtonsHolder holder) where TButton : ActivatePanelSimpleButton where TWindow : PanelBase
    {
        var window = ViewHolder.GetView<TWindow>()!;
        ViewHolder.GetView<TButton>()!.SetButtonCallback(window.Activate);
        window.SetOnOpenCallBack(() => holder.OverlapWindowByCurrency(window, true));
        window.SetOnCloseCallBack(() => holder.OverlapWindowByCurrency(window, false));
        return window;
    }
}
