using System.Collections;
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

    /// <summary>Buttons that are locked, an order that is done, and the docks of other places.</summary>
    [Entry("hud-states", "locked", "park", "event")]
    private static void ShowStates(Stage stage)
    {
        stage.ShowHud();
        var (top, bottom) = (ViewHolder.GetView<ActivateButtonsHolder>()!, ViewHolder.GetView<BottomPanelHolder>()!);
        switch (stage.View.State)
        {
            case "park":
                top.SetLocation(GameLocation.Park);
                bottom.SetLocation(GameLocation.Park);
                break;
            case "event":
                top.SetCurrentCityEvent(CityEventType.Space);
                top.SetLocation(GameLocation.Factory);
                ViewHolder.GetView<ActivateEventStartOffer>()!.Init(CityEventType.Space);
                foreach (var button in (ActivateButtonBase[])[ViewHolder.GetView<ActivateEventStartOffer>()!, ViewHolder.GetView<ActivateLeaderboardButton>()!, ViewHolder.GetView<LeaveEventButton>()!])
                    button.SetVisible(true);
                var offer = ViewHolder.GetView<ActivateLegendaryEventOfferButton>()!;
                offer.SetVisible(true);
                offer.SetTimerText(93_600);
                break;
            default:
                foreach (var button in (ButtonWithLock[])[ViewHolder.GetView<ActivatePlayerOfficeInventory>()!, ViewHolder.GetView<GoToParkButton>()!])
                {
                    button.SetTooltipText("locked.hud", "prestige.name.4.prestige");
                    button.SetInteractable(false);
                }
                var warehouse = ViewHolder.GetView<ActivateWarehousePanelButton>()!;
                warehouse.SetOrderInProgressIconActive(false);
                warehouse.SetCompletedIconActive(true);
                break;
        }
    }

    /// <summary>What the player gets, card by card, and what it looks like when a building earns.</summary>
    [Entry("rewards", "hard", "lootbox", "manager", "tree", "time", "earnings", "flight")]
    private static void ShowRewards(Stage stage)
    {
        stage.ShowHud();
        var rewards = ViewHolder.GetView<RewardEffectContainer>()!;
        var (seconds, show) = stage.View.State switch
        {
            "lootbox" => (2, () => rewards.EnableRewardEffect(1, "PremiumLootbox")),
            "manager" => (2, () => rewards.EnableRewardEffect(3, "managerCard#hard.manager")),
            "tree" => (2, () => rewards.EnableRewardEffect(2, "treeCard#Epic_Tree_1")),
            "time" => (2, () => rewards.EnableRewardEffect(2, "SkipTime2")),
            "earnings" => (1.2, Earnings(stage)),
            "flight" => (.8, () => rewards.FlyingMoney.EnableRewardEffect("hard")),
            _ => (4.5, (Action)(() => rewards.EnableMultipleEffects(null, null, (50, "hard"), (12_500, "soft")))),
        };
        stage.Root.Add(new Repeater()).Repeat(seconds, show);
    }

    private static Action Earnings(Stage stage)
    {
        var building = new SceneObject("earnings", stage.Root);
        building.Pose.LocalPosition = new(0, 14, 0);
        var earnings = building.Add(new TextMoneyEffectContainer());
        return () => earnings.EnableMoneyEffect(1234);
    }

    /// <summary>Shows again and again what is soon over.</summary>
    private sealed class Repeater : Component
    {
        public void Repeat(double seconds, Action show) => Run(Steps(seconds, show));

        private static IEnumerator Steps(double seconds, Action show)
        {
            while (true)
            {
                show();
                yield return Wait.Seconds(seconds);
            }
        }
    }
}
