using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The managers of the real sheets, some hired and some still locked.</summary>
internal static class ManagersEntries
{
    [Entry("managers", "Common", "Sales", "Park", "Legendary")]
    private static void ShowManagers(Stage stage)
    {
        var window = stage.Open<ManagersWindow>();
        window.Fill(SampleManagers.Roster().All);
        window.SetManagerPoints(860);
        window.SetStickerVisible(ManagersTab.Sales, true);
        Choose(window, Enum.Parse<ManagersTab>(stage.View.State));
    }

    /// <summary>The park's tab and the others are never seen together.</summary>
    internal static void Choose(ManagersWindow window, ManagersTab shown)
    {
        foreach (var tab in Enum.GetValues<ManagersTab>()) window.SetActiveTabButton(tab, (tab == ManagersTab.Park) == (shown == ManagersTab.Park));
        window.ActivateTab(shown);
    }

    [Entry("manager", "Transportation.Boxes.Manager", "syrup1.Manager", "Tempering3.Manager", "Storage.Manager", "Time.Manager",
        "Product.Workshop.Manager", "Storage.Workshop.Manager", "Sale.Manager", "Print4.Manager",
        "hard.manager", "card.trees.manager", "card.sales.manager", "fields.manager", "tempering.medal.manager")]
    private static void ShowManager(Stage stage)
    {
        var window = stage.Open<ManagerWindow>();
        window.SetManagerPoints(860);
        // One of them is in a city where cards are not for sale.
        window.SheetOf = manager => new(manager, Coins: 860) { IsRestForSale = stage.View.State != "Storage.Manager" };
        window.Activate(SampleManagers.Roster().Find(stage.View.State)!);
    }

    [Entry("manager-resources")]
    private static void ShowMissing(Stage stage) =>
        stage.Open<BuyManagerUpgradeResourcesOfferWindow>().Activate(SampleManagers.Roster().All[2], new(6, 200, 250), static () => { });
}
