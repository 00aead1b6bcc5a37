namespace Velmora.Game;

/// <summary>What is saved of the fields of one city.</summary>
internal sealed class FieldsSave(IDataBase db)
{
    private const string FieldsNameSnap = "fields.fields", FieldsPickersSnapName = "fields.pickers", FieldsWaterersSnapName = "fields.waterers";
    private const string FieldsFirsttreesName = "fields.firstFieldTrees";

    public DbValue<FieldsSnapShots?> Fields { get; } = new(db, FieldsNameSnap, null, SaveType.CityDependent);

    public DbValue<FieldsWorkersSnapshots?> Pickers { get; } = new(db, FieldsPickersSnapName, null, SaveType.CityDependent);

    public DbValue<FieldsWorkersSnapshots?> Waterers { get; } = new(db, FieldsWaterersSnapName, null, SaveType.CityDependent);

    /// <summary>The tree of the first field. It outlives the factory.</summary>
    public DbValue<string?> FirstFieldTree { get; } = new(db, FieldsFirsttreesName, null, SaveType.CityDependent);

    /// <summary>Both lie in one file, which is written once.</summary>
    public void SaveWorkers(FieldsWorkersSnapshots? pickers, FieldsWorkersSnapshots? waterers)
    {
        Pickers.SaveWithNext(pickers);
        Waterers.Save(waterers);
    }

    public void Reset()
    {
        Fields.Reset();
        SaveWorkers(null, null);
    }

    /// <summary>Forgets the fields of an event city, wherever the player is.</summary>
    public void Reset(CityEventType city)
    {
        new DbValue<FieldsSnapShots?>(db, FieldsNameSnap, null, city).Reset();
        new DbValue<FieldsWorkersSnapshots?>(db, FieldsPickersSnapName, null, city).Reset();
        new DbValue<FieldsWorkersSnapshots?>(db, FieldsWaterersSnapName, null, city).Reset();
        new DbValue<string?>(db, FieldsFirsttreesName, null, city).Reset();
    }
}
