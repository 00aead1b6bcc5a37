/*
 * Opens the game's windows on the stage and fills them with sample content, mostly from a sample
 * class for each window. Where a window has a full and an empty state, the shared Fill decides
 * whether the sample is applied; other entries pass the state on or turn it into a few settings.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The game's windows with sample content.</summary>
internal static class Windows
{
    /// <summary>
    /// They have to be constants, because attributes take them as arguments.
    /// </summary>
    private const string Full = "full", Empty = "empty";

    [Entry("shop", Full, Empty)]
    private static void ShowShop(Stage stage) => Fill(stage, stage.Open<ShopWindow>(), ShopSample.Fill);

    [Entry("managers", Full, Empty)]
    private static void ShowManagers(Stage stage) => Fill(stage, stage.Open<ManagersWindow>(), ManagersSample.Fill);

    [Entry("prestige", "next", "new", "middle", "late", "last")]
    private static void ShowPrestige(Stage stage) => PrestigeSample.Fill(stage.Open<PrestigeWindow>(), stage.View.State);

    [Entry("warehouse", Full, Empty)]
    private static void ShowWarehouse(Stage stage) => Fill(stage, stage.Open<WarehouseUiView>(), WarehouseSample.Fill);

    [Entry("production", "machines", "transport", Empty)]
    private static void ShowProduction(Stage stage)
    {
        // Every state but "transport" opens the equipment window, the empty one included. The
        // sample takes no window, and is filled in after one has been opened.
        if (stage.View.State == "transport") stage.Open<TransportingWindow>();
        else stage.Open<EquipmentWindow>();
        if (stage.View.State != Empty) ProductionSample.Fill();
    }

    [Entry("fields", "workers", "nobody", "fields", "tree choice", "trees")]
    private static void ShowFields(Stage stage) => FieldsPanelSample.Fill(stage.Open<BerryGenerationPanelView>(), stage.View.State);

    /// <summary>
    /// "plain" turns off the advert counter, which otherwise shows with 5 as its number, and "club"
    /// alone turns on the banner. The count and price are set in all three states.
    /// </summary>
    [Entry("investor", "bonus", "plain", "club")]
    private static void ShowInvestor(Stage stage)
    {
        var window = stage.Open<InvestorPanelView>();
        window.SetAdCounterActiveState(stage.View.State != "plain", 5);
        window.SetAdCount(3);
        window.SetOfferPrice("48.6k");
        window.SetVipClubBannerCallback(static () => { });
        window.UpdateBannerState(stage.View.State == "club");
    }

    /// <summary>
    /// The state is reduced to a flag: anything but "new" counts as running.
    /// </summary>
    [Entry("statistics", "running", "new")]
    private static void ShowStatistics(Stage stage) => StatisticsSample.Fill(stage.Open<StatisticsView>(), stage.View.State == "new");

    [Entry("welcome-back", "offer", "plain", "hired", "vip", "event")]
    private static void ShowWelcome(Stage stage) => WelcomeSample.Fill(stage.Open<WelcomeDialogView>(), stage.View.State);

    /// <summary>
    /// The states are spelled like the enum's members so that they can be parsed; a text that does
    /// not parse shows the default type.
    /// </summary>
    [Entry("error", "NoNetwork", "NoAd", "AdLoadingTooSlow", "ErrorOnLoading")]
    private static void ShowError(Stage stage) =>
        stage.Open<ErrorPanel>().ActivateWithType(Enum.TryParse(stage.View.State, out ErrorPanel.ErrorType type) ? type : default);

    [Entry("language")]
    private static void ShowLanguages(Stage stage) => stage.Open<ChooseLanguageWindow>().UpdateCurrentLanguage(stage.View.Spoken);

    /// <summary>
    /// The window is already open when it arrives here, so "empty" shows it just as it opened. Any
    /// other state, even a blank one, is filled.
    /// </summary>
    private static void Fill<T>(Stage stage, T window, Action<T> fill)
    {
        if (stage.View.State != Empty) fill(window);
    }
}
