/*
 * Turns the loaded save of one machine kind into a list without gaps, in which index and machine
 * id are the same. Read first collects the usable snapshots by id, then walks the ids from 0 and
 * passes each to Mend, which returns a corrected copy, or to Replace, which makes a first-level
 * machine. What had to be dropped, replaced or corrected goes to the log as a warning through
 * Report.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Reads the saved machines of one kind. What makes no sense in them is logged and set right.</summary>
internal sealed class SavedMachines(MachineKind kind, IReadOnlyList<BuildingsData> rows)
{
    /// <summary>Idle when the name is missing or unknown.</summary>
    public static MachineState StateOf(ManufacturerSnapshot snapshot) =>
        Array.Find(Enum.GetValues<MachineState>(), state => state.ToString().Equals(snapshot.StateName, StringComparison.OrdinalIgnoreCase));

    /// <summary>One for each line up to the last that has a machine, since places in the list serve as ids.</summary>
    public List<ManufacturerSnapshot> Read(ManufacturerSnapshots? saved)
    {
        var byLine = new Dictionary<int, ManufacturerSnapshot>();
        // TryAdd stands last, so only ids that have a row are entered, and Mend can index rows
        // unchecked. Of two snapshots with the same id the first is kept.
        foreach (var snapshot in saved?.Snapshots ?? [])
            if (snapshot is null || snapshot.ID < 0 || snapshot.ID >= rows.Count || !byLine.TryAdd(snapshot.ID, snapshot))
                Report(snapshot?.ID, "has no place, and is dropped");

        // Saved ids 0 and 2 give a count of 3, so id 1 is built anew; ids above the highest saved
        // one are not filled in.
        int count = byLine.Count == 0 ? 0 : byLine.Keys.Max() + 1;
        return [.. Enumerable.Range(0, count).Select(id => byLine.TryGetValue(id, out var snapshot) ? Mend(snapshot) : Replace(id))];
    }

    private ManufacturerSnapshot Replace(int id)
    {
        Report(id, "is missing, and is built anew");
        return new() { ID = id, Level = 1, OptimizationLevel = 1, StoredFinishedProduct = [] };
    }

    private ManufacturerSnapshot Mend(ManufacturerSnapshot saved)
    {
        var row = rows[saved.ID];
        var products = saved.StoredFinishedProduct ?? [];
        var state = StateOf(saved);
        // A state other than idle needs products in progress, and unloading is accepted only for
        // ovens. Otherwise the copy gets a null state name, which StateOf reads as idle.
        bool isPossible = state == MachineState.IdleState
            || saved.HasProductsInProgress && (state != MachineState.UnloadingState || kind == MachineKind.Oven);
        var mended = new ManufacturerSnapshot
        {
            ID = saved.ID,
            StateName = isPossible ? saved.StateName : null,
            HasProductsInProgress = saved.HasProductsInProgress,
            CapsulesStored = Math.Clamp(saved.CapsulesStored, 0, row.RawMaterialStorageCapacity),
            StoredFinishedProduct = Array.FindAll(products, product => product?.ProductType == kind.Product),
            Level = Math.Clamp(saved.Level, 1, BuildingsData.MaxLevel),
            OptimizationLevel = Math.Clamp(saved.OptimizationLevel, 1, row.MaximumOptimizationLevel),
            LoadedProduct = saved.LoadedProduct,
        };
        // Compares the numbers before and after clamping: a saved level of 0 becomes 1 and is
        // therefore reported.
        bool keptNumbers = (mended.Level, mended.OptimizationLevel, mended.CapsulesStored)
            == (saved.Level, saved.OptimizationLevel, saved.CapsulesStored);
        if (!isPossible || !keptNumbers || mended.StoredFinishedProduct.Length < products.Length) Report(saved.ID, "made no sense, and is set right");
        return mended;
    }

    private void Report(int? id, string what) => Log.EmptyTraceLog($"The saved machine {id} of {kind.SnapshotsKey} {what}", JournalLevel.Warning);
}
