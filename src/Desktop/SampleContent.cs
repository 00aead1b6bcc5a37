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
        var (equipment, transport) = (Open<ActivateProductionWindowButton, EquipmentWindow>(holder), Lift<TransportingWindow>(holder));
        ProductionSample.Fill(equipment);
        ProductionSample.Fill(transport);
        Switch(equipment.TransportTabToggle, transport);
        Switch(transport.ManufacturingTabToggle, equipment);
        ShopSample.Fill(Open<ActivateShopWindowButton, ShopWindow>(holder));
        PrestigeSample.Fill(Open<ActivatePrestigeWindowButton, PrestigeWindow>(holder));
        ManagersSample.Fill(Open<ActivateManagersWindowButton, ManagersWindow>(holder));
    }

    private static TWindow Open<TButton, TWindow>(ActivateButtonsHolder holder) where TButton : ActivatePanelSimpleButton where TWindow : PanelBase
    {
        var window = Lift<TWindow>(holder);
        ViewHolder.GetView<TButton>()!.SetButtonCallback(window.Activate);
        return window;
    }

    /// <summary>The money stays in sight while the window is open.</summary>
    private static TWindow Lift<TWindow>(ActivateButtonsHolder holder) where TWindow : PanelBase
    {
        var window = ViewHolder.GetView<TWindow>()!;
        window.SetOnOpenCallBack(() => holder.OverlapWindowByCurrency(window, true));
        window.SetOnCloseCallBack(() => holder.OverlapWindowByCurrency(window, false));
        return window;
    }

    private static void Switch(ActivatePanelSimpleButton tab, PanelBase window) => tab.SetButtonCallback(() =>
    {
        window.Activate();
        window.OpenFast();
    });
}
