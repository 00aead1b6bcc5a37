/*
 * Builds the gallery entries of the workshop: its windows, its button on the HUD and its plot in
 * the town. Where a window is filled by a separate call, that call comes before Activate.
 * WorkshopSample supplies the orders and blueprints, while Sites supplies the construction states.
 * The construction window and the plot share Sites, so the same state name shows the same progress
 * in both.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The workshop's windows, and its plot in the town.</summary>
internal static class WorkshopEntries
{
    /// <summary>
    /// The keys have to match the state names in the attributes of ShowConstruction and ShowPlot
    /// letter for letter. The plot's extra state, "reward", has no site and so takes the path after
    /// the lookup there.
    /// </summary>
    private static readonly Dictionary<string, ConstructionStatus> Sites = new()
    {
        ["closed"] = new(WorkshopStage.Stage1Locked, Tier: 1),
        ["collecting"] = new(WorkshopStage.Stage1WaitingMaterial, 2, Collected: 23, Required: 40),
        ["building"] = new(WorkshopStage.Stage1Building, 2, SecondsLeft: 412, Progress: .31f, SkippedSeconds: 900),
        ["waiting for tier"] = new(WorkshopStage.Stage2Locked, 2),
        ["ready"] = new(WorkshopStage.Stage2WaitingMaterial, 3, ProductType.ProductType2, Collected: 480, Required: 480),
        ["built"] = new(WorkshopStage.Stage2Building, 3, Progress: 1),
    };

    [Entry("workshop-window", "offers", "express", "secret", "waiting", "running", "completed", "time up", "plans", "team")]
    private static void ShowWindow(Stage stage)
    {
        var window = stage.Open<WorkshopWindow>();
        // States that Fill has no case for, such as "express" and "secret", end in its offers.
        new WorkshopSample().Fill(window, stage.View.State);
        window.Activate();
    }

    [Entry("workshop-fragments", "Print2", "Print4", "Print3", "BasePrint")]
    private static void ShowFragments(Stage stage)
    {
        var popup = stage.Open<WorkshopBlueprintFragmentPopup>();
        popup.Show(new WorkshopSample().Blueprint(stage.View.State), OrderBonus.None, medals: 24, managerPoints: 860);
        popup.Activate();
    }

    [Entry("workshop-materials")]
    private static void ShowMaterials(Stage stage) =>
        stage.Open<InsufficientMaterialsWindow>().Activate(new(new(0, 4, 3), new(0, 20, 12), 14), static () => { });

    [Entry("workshop-cancel")]
    private static void ShowCancel(Stage stage) => stage.Open<ConfirmationPopup>().Activate();

    [Entry("workshop-construction", "closed", "collecting", "building", "waiting for tier", "ready", "built")]
    private static void ShowConstruction(Stage stage)
    {
        var window = stage.Open<WorkshopConstructionWindow>();
        // The indexer throws for a state without a site, so a new state needs a row in Sites
        // first.
        window.Show(Sites[stage.View.State]);
        window.Activate();
    }

    [Entry("workshop-button", "building", "waiting", "reward")]
    private static void ShowButton(Stage stage)
    {
        stage.ShowHud();
        var button = ViewHolder.GetView<ActivateWorkshopButton>()!;
        button.ShowManagersSticker(true);
        // "building" takes the default arm, where 4320 seconds are 72 minutes.
        button.Show(isUsable: true, stage.View.State switch
        {
            "waiting" => new(CallsForAttention: true),
            "reward" => new(CanClaim: true),
            _ => new(SecondsLeft: 4320, CanUpgradeBlueprint: true),
        });
    }

    [Entry("workshop-plot", "closed", "collecting", "building", "waiting for tier", "ready", "built", "reward")]
    private static void ShowPlot(Stage stage)
    {
        // The town is copied under the stage's root, and the changes below are made to the view of
        // that copy.
        var view = SceneObject.Copy(FactoryTown.Build(), stage.Root).Get<LocationView>()!.GetWorkshopView()!;
        stage.Look(FactoryTown.ToWorld(-155, 133), 80, 40.6f);
        if (Sites.TryGetValue(stage.View.State, out var site))
        {
            view.SetWorkshopStage(site.Stage);
            // A closed plot hides its icon; the five other sites show it.
            view.WorkshopIcon.Object.SetActive(site.Stage != WorkshopStage.Stage1Locked);
            view.WorkshopIcon.Show(site);
            // Without this return the plot would go on to be set to Completed, whatever its site
            // says.
            return;
        }
        view.SetWorkshopStage(WorkshopStage.Completed);
        // The drawing and the claim button name the same blueprint, so the two ids have to change
        // together.
        view.BlueprintAnimation.SetBluprint(new() { BlueprintID = "Print2", Stage = 3 });
        view.RewardClaimButton.Show("Print2");
    }
}
