/*
 * Takes the workshop from its last building step to a claimed reward. The save starts at stage 2
 * with 60 materials collected, so the HUD button leads to the construction window first; once that
 * is finished, a tap on the workshop opens WorkshopWindow. Play goes through its tabs and leaves
 * the order to RunOrder. The five windows named for the base class must each pass through LookAt,
 * or the case fails.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The player finishes the workshop, runs its first order to the reward, and looks at blueprints and managers.</summary>
public sealed class WorkshopTour() : TourCase(
    typeof(WorkshopConstructionWindow), typeof(WorkshopWindow), typeof(InsufficientMaterialsWindow), typeof(ConfirmationPopup),
    typeof(WorkshopBlueprintFragmentPopup))
{
    protected override Vector2 Shape => RealGame.Wide;

    private const string Window = nameof(WorkshopWindow), HudButton = nameof(ActivateWorkshopButton);

    /// <summary>The order is no fast one, whose stages could end before a slow machine has skipped them.</summary>
    protected override GameSetup Setup => new GameSetup { Tier = 3, Crystals = 200 }
        .Switch("0.8.8", static row => row.A6 = false)
        .Saved("workshop.stage", 2)
        .Saved("workshop.materials_collected", 60f)
        .Sheet<WorkshopBasicGameData>(static row =>
        {
            row.Stage2Construction.BuildTime = 2;
            row.CapacityData.BaseBM1Amount = 4;
        });

    protected override void Play()
    {
        Game.Click(HudButton);
        LookAt<WorkshopConstructionWindow>();
        Game.Click("WorkshopConstructionWindow/build");
        Game.SitOut("WorkshopConstructionWindow/finish");
        Game.Click("WorkshopConstructionWindow/finish");
        // The click on finish closes the window by itself, so LookAt has to come before it and no
        // Close follows.
        Game.SeeNo(nameof(WorkshopConstructionWindow));
        Game.Cheat(static () => EntryPoint.Controllers.Get<IWorkshop>().CollectMaterials(ProductType.ProductType1, 60));

        Game.Tap("workshop");
        LookAt<WorkshopWindow>();
        Game.Click("BlueprintsTab");
        Game.Click($"{Window}/BasePrint/upgrade");
        LookAt<WorkshopBlueprintFragmentPopup>();
        Close<WorkshopBlueprintFragmentPopup>();
        Game.Click("ManagersTab");
        Game.Picture("team");
        Game.Click("OrdersTab");
        RunOrder();

        Game.See(nameof(WorkshopRewardClaimButton));
        Game.Picture("finished");
        Game.Tap(nameof(WorkshopRewardClaimButton));
        Game.SeeNo(nameof(WorkshopRewardClaimButton));
        Game.Picture("paid");
    }

    /// <summary>
    /// Expects the orders tab to be open, and launches three times. The first run is skipped ahead,
    /// and declining its cancellation keeps the order. The second launch lacks materials, and the
    /// third goes through once 14 of BuildMaterial1 are added. The last skip brings the reward that
    /// Play looks for next.
    /// </summary>
    private void RunOrder()
    {
        Game.Click($"{Window}/offer 2");
        Game.Click($"{Window}/accept");
        Game.Click($"{Window}/launch");
        Game.Picture("running");
        Game.Click($"{Window}/skip");
        Game.Click($"{Window}/cancel");
        LookAt<ConfirmationPopup>();
        Game.Click("ConfirmationPopup/decline");
        Game.Click($"{Window}/launch");
        LookAt<InsufficientMaterialsWindow>();
        Close<InsufficientMaterialsWindow>();
        Game.Cheat(static () => EntryPoint.Controllers.Get<IWorkshop>().AddPurchasedMaterials(ProductType.BuildMaterial1, 14));
        Game.Click($"{Window}/launch");
        Game.Click($"{Window}/skip");
    }
}
