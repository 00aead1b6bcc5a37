using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Parts of the HUD in states that its usual picture does not show.</summary>
internal static class Hud
{
    /// <summary>The menu of rarer money, rolled down.</summary>
    [Entry("money", "factory", "park")]
    private static void ShowMoney(Stage stage)
    {
        stage.ShowHud();
        var panel = ViewHolder.GetView<CurrencyPanelView>()!;
        panel.SetParkSoftValue("3,420");
        panel.SetLocation(stage.View.State == "park" ? GameLocation.Park : GameLocation.Factory);
        panel.SetActiveMiniGameTicketsButton(true);
        panel.Object.GetBelow<CurrenciesDropdown>()!.ToggleDropdown();
    }
}
