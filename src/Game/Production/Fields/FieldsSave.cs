namespace Velmora.Game;

/// <summary>What is saved of the fields of one city.</summary>
internal sealed class FieldsSave(IDataBase db)
{
    public DbValue<FieldsSnapShots?> Fields { get; } = new(db, "fields.fields", null, SaveType.CityDependent);

    public DbValue<FieldsWorkersSnapshots?> Pickers { get; } = new(db, "fields.pickers", null, SaveType.CityDependent);

    public DbValue<FieldsWorkersSnapshots?> Waterers { get; } = new(db, "fields.waterers", null, SaveType.CityDependent);

    /// <summary>The tree of the first field. It outlives the factory.</summary>
    public DbValue<string?> FirstFieldTree { get; } = new(db, "fields.firstFieldTrees", null, SaveType.CityDependent);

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
        Fields.SaveIn(city, null);
        Pickers.SaveIn(city, null);
        Waterers.SaveIn(city, null);
        FirstFieldTree.SaveIn(city, null);
    }
}
