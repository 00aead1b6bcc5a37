using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What is saved of the warehouse. A city of events begins with an empty one.</summary>
public sealed partial class WarehouseController
{
    private const string SnapshotKey = "warehouse.snapshot", SuddenSaleKey = "warehouse.suddensale";

    private IDataBase _db = null!;
    private DbValue<WarehouseControllerSnapshot?> _snapshot = null!;

    /// <summary>Null while there is none.</summary>
    private DbValue<GameTimestamp?> _suddenSaleEnd = null!;

    public void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _snapshot = new(db, SnapshotKey, null, SaveType.CityDependent);
        _suddenSaleEnd = new(db, SuddenSaleKey, null, SaveType.CityDependent);
    }

    public void Save()
    {
        // Without a start nothing was restored, and what is saved stays as it is.
        if (_warehouseStacks.Count == 0) return;
        try
        {
            _snapshot.Save(GetSnapshot());
        }
        catch (Exception error)
        {
            Journal.Error($"The warehouse was not saved: {error}");
        }
    }

    public void Reset() => _snapshot.Reset();

    public void ResetEventData(ICityEvent startedEvent)
    {
        new DbValue<WarehouseControllerSnapshot?>(_db, SnapshotKey, null, startedEvent.Type).Reset();
        new DbValue<GameTimestamp?>(_db, SuddenSaleKey, null, startedEvent.Type).Reset();
    }

    private WarehouseControllerSnapshot GetSnapshot() => new()
    {
        Snapshots = [.. _warehouseStacks.Select(static stack => stack.GetSnapshot())],
    };
}
