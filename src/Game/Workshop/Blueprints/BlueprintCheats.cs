/*
 * Puts entries into the debug menu that edit the saved state of blueprints and the daily amounts
 * of materials. Register builds them, and apart from the two buttons for all blueprints, those of
 * the blueprint tab act on the blueprint and fragment last picked in the selectors. Edits of
 * blueprints go through Shelf.Change, which saves them and raises Changed, but they skip the costs
 * and checks of a normal upgrade. The injected fields must be set before Register is called.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the finished workshop adds to the debug menu: a tab for its blueprints, and the day's allowance of materials.</summary>
internal sealed class BlueprintCheats(CompletedWorkshop workshop)
{
    private const string Tab = "Blueprints", FragmentSelector = "Fragments";

    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private IUpdateSubscription _updates = null!;

    /// <summary>
    /// The first blueprint is picked from the start, so the shelf must hold at least one.
    /// </summary>
    private Blueprint _blueprint = workshop.Blueprints.All[0];
    private string _fragmentID = BlueprintFragment.IdOf(workshop.Blueprints.All[0].ID, 0);

    private BlueprintShelf Shelf => workshop.Blueprints;

    /// <summary>
    /// Made anew at each read, since the list of IDs and the chosen one depend on the current
    /// blueprint.
    /// </summary>
    private SelectorCheatItem Fragments => new(FragmentSelector, [.. _blueprint.FragmentIDs], id => _fragmentID = id, _fragmentID);

    public void Register()
    {
        // The actions read _blueprint and _fragmentID when clicked, so they follow the selectors
        // without the tab being registered again.
        _cheats.RegisterTab(new(Tab,
            new ButtonCheatItem("Unlock all", () => ForAll(Unlock)),
            new ButtonCheatItem("Lock all", () => ForAll(Lock)),
            new SelectorCheatItem("Blueprint ID", [.. Shelf.All.Select(static blueprint => blueprint.ID)], Select, _blueprint.ID),
            new ButtonCheatItem("Unlock blueprint", () => Unlock(_blueprint.ID)),
            new ButtonCheatItem("Lock blueprint", () => Lock(_blueprint.ID)),
            new ButtonCheatItem("Upgrade blueprint", () => SetLevel(_blueprint.Snapshot.Level + 1)),
            new ButtonCheatItem("Max out blueprint level", () => SetLevel(_blueprint.MaxLevel)),
            WorkshopCheats.Number("Add exp", exp => Shelf.Change(_blueprint.ID, snapshot => snapshot.CurrentExp += exp)),
            new ButtonCheatItem("Add all fragments", () => Shelf.AddAllBlueprintFragments(_blueprint.ID)),
            Fragments,
            new ButtonCheatItem("Add fragment", () => Shelf.AddBlueprintFragment(_blueprint.ID, _fragmentID)),
            new ButtonCheatItem("Remove fragment", () => Shelf.Change(_blueprint.ID, RemoveFragment)),
            new ButtonCheatItem("Clear fragments", () => Shelf.ClearAllBlueprintFragments(_blueprint.ID))));
        _cheats.RegisterTab(new(WorkshopCheats.Tab,
            new LabelCheatItem("Daily Counters", write => _updates.Every(1, () => write(DailyCounters()))),
            WorkshopCheats.Number("Set BM1 Daily", workshop.Market.BM1DailyAmount.Save),
            WorkshopCheats.Number("Set BM2 Daily", workshop.Market.BM2DailyAmount.Save)));
    }

    private void ForAll(Action<string> action)
    {
        // Each blueprint is changed and saved separately. "Lock all" logs an error for the first
        // blueprint and goes on with the others.
        foreach (var blueprint in Shelf.All) action(blueprint.ID);
    }

    private void Select(string id)
    {
        // An unknown ID leaves the current choice as it is.
        _blueprint = Shelf.Find(id) ?? _blueprint;
        // The old fragment belongs to the previous blueprint, so the choice returns to position 0
        // before Fragments is read for the new selector.
        _fragmentID = BlueprintFragment.IdOf(_blueprint.ID, 0);
        _cheats.AmendSelectorCheat(Tab, FragmentSelector, Fragments);
    }

    private void Unlock(string id) => Shelf.Change(id, static snapshot => snapshot.Opened = true);

    private void Lock(string id)
    {
        if (id == Blueprint.First)
        {
            Journal.Error("You can't lock very first blueprint");
            return;
        }
        Shelf.Change(id, static snapshot =>
        {
            // Locking also takes the level and the fragments, but leaves the experience.
            snapshot.Opened = false;
            snapshot.Level = 1;
            snapshot.Fragments = [];
        });
    }

    /// <summary>
    /// At a top level of 10, one more upgrade asks for 11 and stays at 10. Whether the blueprint is
    /// opened does not change.
    /// </summary>
    private void SetLevel(int level) => Shelf.Change(_blueprint.ID, snapshot => snapshot.Level = Math.Min(level, _blueprint.MaxLevel));

    private void RemoveFragment(WorkshopBlueprintSnapshot snapshot)
    {
        // The count stops at 0 and the record stays, which GetFragmentRatio tells apart from a
        // fragment that has no record.
        if (snapshot.FindFragment(_fragmentID) is { } fragment) fragment.Count = Math.Max(0, fragment.Count - 1);
        else Journal.Error($"Fragment with id {_fragmentID} for {snapshot.ID} wasn't found");
    }

    private string DailyCounters() =>
        $"CD Day: {workshop.Market.NextRefill?.ShortString}\n"
            + $"BM1 Left: {workshop.Market.BM1DailyAmount.Value}\nBM2 Left: {workshop.Market.BM2DailyAmount.Value}";
}
