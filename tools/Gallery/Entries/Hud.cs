using System.Collections;
using System.Numerics;
using System.Reflection;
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
        // Comes before the values and the location are set, so the panel already has controllers
        // to ask.
        OpenPark(panel);
        panel.SetParkSoftValue("3,420");
        panel.SetMiniGameTiketsAmount("6");
        panel.SetLocation(stage.View.State == "park" ? GameLocation.Park : GameLocation.Factory);
        panel.SetActiveMiniGameTicketsButton(true);
        // A toggle, so it opens the menu only because it is still closed; a second call would
        // close it again.
        panel.Object.GetBelow<CurrenciesDropdown>()!.ToggleDropdown();
    }

    private static void OpenPark(CurrencyPanelView panel)
    {
        // The three interfaces are replaced before InjectImpl hands them to the panel. The park
        // counts as open, the workshop and the city events as closed.
        var rules = new ControllerRegistry(panel, CityEventType.None);
        rules.Replace(typeof(IParkCityState), YesOrNo.For<IParkCityState>(true));
        rules.Replace(typeof(IWorkshop), YesOrNo.For<IWorkshop>(false));
        rules.Replace(typeof(ICityEvents), YesOrNo.For<ICityEvents>(false));
        rules.InjectImpl(panel);
    }

    /// <summary>Gives every question the same answer: the panel only asks whether a place is open.</summary>
    public class YesOrNo : DispatchProxy
    {
        /// <summary>
        /// Set after creation, because DispatchProxy makes the object through a constructor without
        /// parameters.
        /// </summary>
        private bool _answer;

        public static object For<T>(bool answer)
        {
            // The proxy is both a T and a YesOrNo, but the compiler knows it only as T, so the
            // cast goes through object.
            var made = (YesOrNo)(object)Create<T, YesOrNo>()!;
            made._answer = answer;
            return made;
        }

        /// <summary>
        /// Called for each member of the interface, property getters included. The answer is always
        /// a bool, so a member that returns another type, such as an int, would fail with a cast
        /// error when called.
        /// </summary>
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => _answer;
    }

    /// <summary>Buttons that are locked, orders that are done or awaited, the docks of other places, and what a resting mouse is told.</summary>
    [Entry("hud-states", "locked", "orders", "park", "hint")]
    private static void ShowStates(Stage stage)
    {
        stage.ShowHud();
        var (top, bottom) = (ViewHolder.GetView<ActivateButtonsHolder>()!, ViewHolder.GetView<BottomPanelHolder>()!);
        var warehouse = ViewHolder.GetView<ActivateWarehousePanelButton>()!;
        // Cleared for all states, so that it does not show beside the icon or timer that some of
        // them switch on.
        warehouse.SetOrderInProgressIconActive(false);
        switch (stage.View.State)
        {
            case "park":
                top.SetLocation(GameLocation.Park);
                bottom.SetLocation(GameLocation.Park);
                break;
            case "orders":
                // The workshop shows finished orders, with neither timer nor count, while the
                // warehouse beside it still waits: 754 seconds are 12 minutes and 34 seconds.
                ViewHolder.GetView<ActivateWorkshopButton>()!.SetTimerActive(false);
                ViewHolder.GetView<ActivateWorkshopButton>()!.UpdateCreatedOrdersCountText(0);
                ViewHolder.GetView<ActivateWorkshopButton>()!.SetCompletedIconActive(true);
                warehouse.SetTimerActive(true);
                warehouse.UpdateTimerText(754);
                break;
            case "hint":
                ViewHolder.GetView<ActivatePigBankPanelButton>()!.SetVisible(true);
                // Calls the hover directly, as no mouse rests on the button, which the line above
                // has made visible.
                ViewHolder.GetView<ActivatePigBankPanelButton>()!.Get<PartHint>()!.OnHover(true);
                break;
            default:
                // This branch serves "locked" and an empty state. Both buttons get the same
                // reason, but only the park button has its tooltip opened.
                ButtonWithLock[] locked = [ViewHolder.GetView<ActivatePlayerOfficeInventory>()!, ViewHolder.GetView<GoToParkButton>()!];
                foreach (var button in locked)
                {
                    button.SetTooltipText("finish.stage.workshop", "prestige.name.3.prestige");
                    button.SetInteractable(false);
                }
                ViewHolder.GetView<GoToParkButton>()!.Tooltip.SetActive(true);
                warehouse.SetCompletedIconActive(true);
                break;
        }
    }

    /// <summary>Small parts that windows use: a tooltip near an edge, a button that waits, and the pointer to a building.</summary>
    [Entry("widgets", "tooltips", "waiting button", "pointer", "pointer in sight")]
    private static void ShowWidgets(Stage stage)
    {
        switch (stage.View.State)
        {
            case "waiting button":
                Stage.AddGround(stage.Area);
                var button = stage.Area.Add<ButtonWithTimer>().At(0, 0, 320, 108, Corner.Middle);
                // The end lies 2 hours and 24 minutes ahead, so the button is caught while
                // waiting. The callbacks do nothing, as nobody is there to react.
                button.Init(0, GameTime.Now.AddHours(2.4f), static _ => { }, static () => { });
                break;
            case "pointer" or "pointer in sight":
                stage.ShowHud();
                var pointer = ViewHolder.GetView<PointerButton>()!;
                // Registered first, because the switch names the behaviour only by its type.
                pointer.RegisterBehaviour(new FactoryPointerBehaviour(static () => { }));
                pointer.SwitchBehaviour<FactoryPointerBehaviour>();
                var camera = stage.Root.GetBelow<Camera>()!;
                // The origin is in sight of the camera; the other point is far enough aside to
                // make the pointer show the way.
                var target = stage.View.State == "pointer" ? new Vector3(90, 0, -30) : Vector3.Zero;
                // With a pause of 0, Setup runs anew each time the steps resume, and the point 100
                // units before the camera is worked out afresh, so the pointer keeps up with a
                // moving camera.
                stage.Root.Add(new Repeater()).Repeat(0, () => pointer.Setup(camera, camera.Pose.Position + camera.Pose.Forward * 100, target));
                break;
            default:
                Stage.AddGround(stage.Area);
                // The tooltips go down in a slant, at y = 510, 752 and 994. Only the last, near
                // the right edge, is switched on, to show how its text finds room there.
                foreach (float x in (float[])[20, 504, 988])
                {
                    var tooltip = stage.Area.Add<TooltipButton>().At(x, 500 + x / 2);
                    tooltip.Say("empty.transport");
                    if (x > 900) tooltip.SetActive(true);
                }
                break;
        }
    }

    /// <summary>What the player gets, card by card, and what it looks like when a building earns.</summary>
    [Entry("rewards", "hard", "lootbox", "manager", "tree", "time", "blueprint", "fragment", "module", "fountain", "earnings",
        "flight")]
    private static void ShowRewards(Stage stage)
    {
        stage.ShowHud();
        // The effects look up modules and blueprints in static tables. These must be filled before
        // the first show, or "module", "blueprint" and "fragment" would have nothing to look up.
        RewardEffect.SetOfficeModules(OfficeEntries.Sheets.PrepareContainer<PlayerOfficeDataContainer>().ModuleData);
        FragmentPart.SetBlueprints(OfficeEntries.Sheets.PrepareContainer<WorkshopGameDataContainer>().BlueprintUpgradeData);
        var rewards = ViewHolder.GetView<RewardEffectContainer>()!;
        // Each state gives a pause in seconds and an action to repeat after it. Earnings is called
        // while choosing, so its building is made once and only the action it returns is repeated.
        var (seconds, show) = stage.View.State switch
        {
            "lootbox" => (2, () => rewards.EnableRewardEffect(1, "PremiumLootbox")),
            "manager" => (2, () => rewards.EnableRewardEffect(3, "managerCard#hard.manager")),
            "tree" => (2, () => rewards.EnableRewardEffect(2, "treeCard#Epic_Tree_1")),
            "time" => (2, () => rewards.EnableRewardEffect(2, "SkipTime2")),
            "blueprint" => (2, () => rewards.EnableRewardEffect(1, "print2")),
            "fragment" => (2, () => rewards.EnableRewardEffect(3, "fragment#Print3_F_1")),
            "module" => (2, () => rewards.EnableRewardEffect(1, "officeModule#MayorCharacter")),
            "fountain" => (2, () => rewards.EnableRewardEffect(1, ParkDecorations.IdOf(2))),
            "earnings" => (1.2, Earnings(stage)),
            "flight" => (.8, () => rewards.FlyingMoney.EnableRewardEffect("hard")),
            _ => (4.5, (Action)(() => rewards.EnableMultipleEffects(null, null, (50, "hard"), (12_500, "soft")))),
        };
        stage.Root.Add(new Repeater()).Repeat(seconds, show);
    }

    /// <summary>
    /// The container is kept by the returned action. Making it inside the action would add another
    /// one to the scene with each repetition.
    /// </summary>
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

        /// <summary>
        /// Shows first and waits afterwards, so the effect is there from the start. It never ends
        /// by itself.
        /// </summary>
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
