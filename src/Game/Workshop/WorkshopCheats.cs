/*
 * Registers the workshop's buttons, number fields and toggles with the debug menu. They act on the
 * controller, which is asked for its site or house at the moment of the press, so one registration
 * serves both ages. Resetting and building go further: they move the saved construction step and
 * reload the scene, where the controller chooses between site and house anew.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The workshop's tab of the debug menu. What is meant for the site does nothing to the house, and the other way round.</summary>
internal sealed class WorkshopCheats(WorkshopController workshop, ConstructionProgress progress, BuildMaterials materials)
{
    public const string Tab = "Workshop";

    private const int Plenty = 666, AMoment = 3;

    /// <summary>
    /// Filled by injection, so Register may be called only on an instance that has gone through
    /// DirectInject.
    /// </summary>
    [Inject] private IAddCheatTab _cheats = null!;

    /// <summary>A field that takes a whole number, and ignores anything else.</summary>
    public static InputFieldCheatItem Number(string name, Action<int> action) => new(name, text =>
    {
        // Empty text, "12a" or a number beyond the range of int is dropped silently, while "-5" is
        // passed on as -5.
        if (int.TryParse(text, out int number)) action(number);
    });

    /// <summary>
    /// The lambdas look up Site and House when they run. That lets the controller register this tab
    /// before it has created either of them.
    /// </summary>
    public void Register() => _cheats.RegisterTab(new(Tab,
        new ButtonCheatItem("Max Out All", () => OnHouse(_ => CollectAll(Plenty)), Shortcut: Key.P),
        new ButtonCheatItem("Clear materials", () => CollectAll(-Plenty)),
        Number("Add Unified", count => workshop.House?.Store.CheatCollectUnifiedProduct(count)),
        Number("Add BuildMat1", count => workshop.CollectMaterials(ProductType.BuildMaterial1, count)),
        Number("Add BuildMat2", count => workshop.CollectMaterials(ProductType.BuildMaterial2, count)),
        Number("Add \nPurchasedBM1", count => workshop.AddPurchasedMaterials(ProductType.BuildMaterial1, count)),
        Number("Add \nPurchasedBM2", count => workshop.AddPurchasedMaterials(ProductType.BuildMaterial2, count)),
        new ButtonCheatItem("Skip build timer", () => workshop.Site?.SkipBuildTimer(AMoment)),
        new ButtonCheatItem("Collect required", () => workshop.Site?.CollectRequired()),
        new ButtonCheatItem("Reset", Reset),
        new ButtonCheatItem("Build", () => StartAt(ConstructionProgress.Built)),
        new ButtonCheatItem("Skip express order time", () => OnHouse(SkipExpressOrderTime)),
        new ButtonCheatItem("Skip refresh orders time", () => workshop.House?.AdvertsLockedUntil.Save(GameTime.Now)),
        new ToggleCheatItem("Toggle force lootbox", on => workshop.House?.Rewards.ForceLootbox = on),
        new ToggleCheatItem("Toggle force hard", on => workshop.House?.Rewards.ForceHard = on),
        new ToggleCheatItem("Toggle force locked order", on => workshop.House?.Generator.ForceLockedOrder = on),
        new ToggleCheatItem("Toggle force express order", on => workshop.House?.Generator.ForceExpressOrder = on),
        new ButtonCheatItem("Cancel current order", () => workshop.House?.OnCancelOrder())));

    private static void SkipExpressOrderTime(CompletedWorkshop house)
    {
        // An accepted order takes precedence: if it is not express, the offers are not searched
        // and the error is logged. Only without one is the first express offer taken.
        var order = house.CurrentOrder ?? house.Orders.Offers.FirstOrDefault(static offer => offer.IsExpress);
        // The limit is not removed but moved to three seconds from now, so the running out can
        // still be watched.
        if (order is { IsExpress: true }) order.Snapshot.AvailableLimitTimestamp = GameTime.Now.AddSeconds(AMoment);
        else Journal.Error(order is null ? "No express order" : "Current order is not express!");
    }

    private void OnHouse(Action<CompletedWorkshop> action)
    {
        if (workshop.House is { } house) action(house);
    }

    private void CollectAll(int count)
    {
        // The sign of the count sets the direction: 666 of each for the maximum, -666 of each for
        // clearing. On a site the first button does nothing, as it goes through OnHouse, while the
        // second reaches either age.
        foreach (var type in (ProductType[])[ProductType.ProductType1, ProductType.BuildMaterial1, ProductType.BuildMaterial2])
            workshop.CollectMaterials(type, count);
    }

    private void Reset()
    {
        // The behaviour is reset while it is still the current one, and the collected materials
        // after it. The step goes last, because StartAt reloads the scene and the cleared values
        // must be in place by then.
        workshop.CurrentWorkshopBehaviour!.CheatReset();
        workshop.Reset();
        materials.First.ClearCollected();
        materials.Second.ClearCollected();
        StartAt(ConstructionProgress.Closed);
    }

    private void StartAt(int step)
    {
        // The step has to be moved before the reload, since Init compares it with Built to decide
        // what to begin.
        progress.MoveTo(step);
        GameController.ReloadScene();
    }
}
