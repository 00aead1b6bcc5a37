/*
 * Loads the saved blueprint records, adds one for each blueprint of the sheet that lacks it, and
 * refreshes their prestige and lowest level. The constructor does all this and saves the result.
 * Afterwards the shelf changes the records and calls Save.
 */
namespace Velmora.Game;

/// <summary>Keeps what is saved of the blueprints in line with their sheet. The record of one that has left the sheet stays in the file.</summary>
internal sealed class BlueprintsHolder
{
    private readonly DbValue<WorkshopBlueprintSnapshots?> _saved;
    private readonly WorkshopBlueprintSnapshot[] _known;

    public BlueprintsHolder(WorkshopGameDataContainer data, IDataBase db, int tier)
    {
        _saved = new(db, "workshop.blueprints", null, SaveType.CityDependent);
        // The ID serves as a key below, so records without one are dropped.
        WorkshopBlueprintSnapshot[] stored = [.. (_saved.Value?.Snapshots ?? []).Where(static snapshot => snapshot?.ID is not null)];
        // With A and B stored and B and C in the sheet, C is missing: A, B and C are saved, and
        // _known holds B and C.
        var missing = data.Blueprints.Keys.Except(stored.Select(static snapshot => snapshot.ID));
        _saved.Value = new() { Snapshots = [.. stored, .. missing.Select(static id => new WorkshopBlueprintSnapshot { ID = id })] };
        _known = [.. _saved.Value.Snapshots.Where(snapshot => data.Blueprints.ContainsKey(snapshot.ID)).DistinctBy(static snapshot => snapshot.ID)];
        foreach (var snapshot in _known)
        {
            var levels = data.BlueprintUpgradeData[snapshot.ID];
            snapshot.SetPrestige(tier);
            snapshot.ConditionPrestige = levels.ConditionPrestige;
            // Blueprint.CurrentLevel reads the entry at Level - 1, so a level of 0 would point
            // before the first.
            snapshot.Level = Math.Max(1, snapshot.Level);
        }
        Save();
    }

    public IReadOnlyList<WorkshopBlueprintSnapshot> Snapshots => _known;

    public WorkshopBlueprintSnapshot? Find(string? id)
    {
        foreach (var snapshot in _known)
            if (snapshot.ID == id) return snapshot;
        return null;
    }

    public void Save() => _saved.Save();
}
