using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The game's windows with sample content.</summary>
internal static class Windows
{
    [Entry("shop")]
    private static void ShowShop(Stage stage) => ShopSample.Fill(stage.Open<ShopWindow>());

    [Entry("managers")]
    private static void ShowManagers(Stage stage) => ManagersSample.Fill(stage.Open<ManagersWindow>());

    [Entry("prestige", "next", "new", "last")]
    private static void ShowPrestige(Stage stage) => PrestigeSample.Fill(stage.Open<PrestigeWindow>(), stage.View.State);

    [Entry("warehouse")]
    private static void ShowWarehouse(Stage stage) => WarehouseSample.Fill(stage.Open<WarehouseUiView>());

    [Entry("production", "machines", "transport")]
    private static void ShowProduction(Stage stage)
    {
        if (stage.View.State == "transport") stage.Open<TransportingWindow>();
        else stage.Open<EquipmentWindow>();
        ProductionSample.Fill();
    }

    [Entry("investor", "bonus", "plain")]
    private static void ShowInvestor(Stage stage)
    {
        var window = stage.Open<InvestorPanelView>();
        window.SetAdCounterActiveState(stage.View.State != "plain", 5);
        window.SetAdCount(3);
        window.SetOfferPrice("48.6k");
    }

    [Entry("statistics", "running", "new")]
    private static void ShowStatistics(Stage stage) => StatisticsSample.Fill(stage.Open<StatisticsView>(), stage.View.State == "new");

    [Entry("welcome-back", "offer", "hired", "vip")]
    private static void ShowWelcome(Stage stage) => WelcomeSample.Fill(stage.Open<WelcomeDialogView>(), stage.View.State);
}
