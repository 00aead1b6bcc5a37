/*
 * Shows the advert campaign, cross promotion, advert service and saved games with made-up data.
 * Each entry method reads the stage's state string to choose what its window or button gets.
 * Campaign turns that string into the campaign data, so the window and the HUD button show the
 * same numbers for the same state. ThreeCoupons replaces the ticket store for one state of the
 * button.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Campaigns, promotions, and the screens of the local services.</summary>
internal static class ServicesEntries
{
    [Entry("campaign", "running", "new", "resting", "park")]
    private static void ShowCampaign(Stage stage)
    {
        var window = stage.Open<AdsCampaignWindow>();
        // With a limit of 3, the running campaign stands at 2 presses and the park one at 3, which
        // is the limit itself.
        window.SetMaxPressedCount(3);
        window.Show(Campaign(stage.View.State));
    }

    [Entry("campaign-button", "running", "new", "resting", "coupons")]
    private static void ShowCampaignButton(Stage stage)
    {
        stage.ShowHud();
        // Campaign has no case for "coupons", so the button shows the running campaign and differs
        // just by the tickets set here.
        if (stage.View.State is "coupons") RewardAdButton.SetAdSkipTicketsData(new ThreeCoupons());
        var button = ViewHolder.GetView<ActivateFactoryAdCampaignPanelButton>()!;
        button.Show(Campaign(stage.View.State));
    }

    [Entry("promotion", "offer", "reward")]
    private static void ShowPromotion(Stage stage) => stage.Open<CrossPromoOfferWindow>().ShowWindow(stage.View.State == "reward", 50, "honeyhollow");

    [Entry("advert-service")]
    private static void ShowAdvertService(Stage stage) => stage.Open<MediationDebuggerWindow>().Open(new LocalAdMediation());

    [Entry("saved-games", "one", "none")]
    private static void ShowSavedGames(Stage stage) => stage.Open<SavedGamesWindow>()
        .Open("Saved Game UI",
            stage.View.State == "one" ? [new SavedGame("RaraRazor", "Save#12", new DateTime(2026, 3, 2, 12, 0, 0))] : [],
            static _ => { });

    public static AdCampaignState Campaign(string state)
    {
        var running = new AdCampaignState(GameLocation.Factory, Remaining: 3590, Max: 14_400,
            Addition: 1800, IncomeMod: 2, HasLootbox: true, PressedCount: 2, LootboxRest: 0);
        // Each case copies the running campaign and replaces a few values; the rest carry over, so
        // "resting" keeps its lootbox and the maximum of 14,400.
        return state switch
        {
            "new" => running with { Remaining = 0, HasLootbox = false, PressedCount = 0 },
            "resting" => running with { Remaining = 12_345, PressedCount = 0, LootboxRest = 83_456 },
            "park" => running with { Location = GameLocation.Park, PressedCount = 3 },
            _ => running,
        };
    }

    private sealed class ThreeCoupons : IAdSkipTickets
    {
        public int TicketCount => 3;

        public void AddTickets(int count) { }

        public void SetVipTickets(int count) { }

        public void RemoveTickets(int count) { }

        /// <summary>
        /// Calls the listener at once and keeps no reference to it. That is enough here, since the
        /// count stays 3 whatever is added or removed.
        /// </summary>
        public void AddOnTicketsCountChanged(Action listener) => listener();

        public void AddOnVipTicketsCountChanged(Action listener) { }

        /// <summary>
        /// The callback is not invoked, so a caller that waits for a result gets none.
        /// </summary>
        public void ShowRewardedAd(AdInfo adInfo, Action<AdWatchResult> callback) { }
    }
}
