/*
 * Puts the economy windows on show in the gallery, one method for each Entry. The attribute gives
 * a name and then the states on offer; the method opens its window on the stage and turns
 * stage.View.State into numbers or flags.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Tiers, the investor, statistics and the greeting after an absence.</summary>
internal static class EconomyEntries
{
    [Entry("prestige", "next", "new", "middle", "late", "last")]
    private static void ShowPrestige(Stage stage) => PrestigeSample.Fill(stage.Open<PrestigeWindow>(), stage.View.State);

    /// <summary>
    /// The state "second" has no arm of its own and takes the default, tier 2.
    /// </summary>
    [Entry("new-tier", "second", "third", "last")]
    private static void ShowNewTier(Stage stage) =>
        PrestigeSample.Fill(stage.Open<NewTierWindow>(), stage.View.State switch { "third" => 3, "last" => 15, _ => 2 });

    [Entry("investor", "bonus", "plain", "club")]
    private static void ShowInvestor(Stage stage)
    {
        var window = stage.Open<InvestorPanelView>();
        // Only "plain" turns the counter off; "club" keeps it and changes the banner as well.
        window.SetAdCounterActiveState(stage.View.State != "plain", 5);
        window.SetAdCount(3);
        window.SetOfferPrice("48.6k");
        window.UpdateBannerState(stage.View.State == "club");
    }

    [Entry("statistics", "running", "new")]
    private static void ShowStatistics(Stage stage) => StatisticsSample.Fill(stage.Open<StatisticsView>(), stage.View.State == "new");

    [Entry("welcome-back", "offer", "plain", "hired", "vip", "event")]
    private static void ShowWelcome(Stage stage) => WelcomeSample.Fill(stage.Open<WelcomeDialogView>(), stage.View.State);
}
