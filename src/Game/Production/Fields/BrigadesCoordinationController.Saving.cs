namespace Velmora.Game;

/// <summary>What is saved of the fields.</summary>
public sealed partial class BrigadesCoordinationController
{
    private const string FieldsNameSnap = "fields.fields", FieldsPickersSnapName = "fields.pickers", FieldsWaterersSnapName = "fields.waterers";
    private const string FieldsFirsttreesName = "fields.firstFieldTrees";

    private IDataBase _db = null!;
    private DbValue<FieldsSnapShots?> _fieldsSnapshot = null!;
    private DbValue<FieldsWorkersSnapshots?> _pickersSnapshots = null!, _wateringManSnapshots = null!;

    /// <summary>The tree of the first field. It outlives the factory.</summary>
    private DbValue<string?> _firstFieldTrees = null!;

    public void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _fieldsSnapshot = new(db, FieldsNameSnap, null, SaveType.CityDependent);
        _pickersSnapshots = new(db, FieldsPickersSnapName, null, SaveType.CityDependent);
        _wateringManSnapshots = new(db, FieldsWaterersSnapName, null, SaveType.CityDependent);
        _firstFieldTrees = new(db, FieldsFirsttreesName, null, SaveType.CityDependent);
    }

    public void Save()
    {
        // Without a view nothing was restored, and what is saved stays as it is.
        if (Fields.Count == 0) return;
        _firstFieldTrees.Save(Fields[0].CurrentTreeParameters.TreeID);
        _fieldsSnapshot.Save(new FieldsSnapShots { Snapshots = [.. Fields.Select(static field => field.GetSnapshot())] });
        SaveWorkers();
    }

    public void Reset()
    {
        _fieldsSnapshot.Reset();
        _pickersSnapshots.SaveWithNext(null);
        _wateringManSnapshots.Reset();
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        Forget<FieldsSnapShots>(FieldsNameSnap);
        Forget<FieldsWorkersSnapshots>(FieldsPickersSnapName);
        Forget<FieldsWorkersSnapshots>(FieldsWaterersSnapName);
        Forget<string>(FieldsFirsttreesName);

        void Forget<T>(string key) where T : class => new DbValue<T?>(_db, key, null, startedEvent.Type).Reset();
    }

    /// <summary>The money for them is gone from the disk at once, so they must be there at once.</summary>
    private void SaveWorkers()
    {
        _pickersSnapshots.SaveWithNext(PickersBrigades.GetSnapshots());
        _wateringManSnapshots.Save(WateringManBrigades.GetSnapshots());
    }
}
