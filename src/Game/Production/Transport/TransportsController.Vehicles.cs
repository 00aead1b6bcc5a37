/*
 * Keeps the vehicles of a fleet and their saved record in step. Init finds roads and a template,
 * makes the view pool and loads the record; restored and new vehicles alike pass through
 * AddVehicle. The database and game data must be acquired before Init, because loading reads the
 * record and the fleet's limit. Subclasses supply the roads, template, key and state machine.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the vehicles of a fleet are made, saved and found again.</summary>
public abstract partial class TransportsController
{
    [Inject] private ICloudSave _cloudSave = null!;

    private readonly List<TransportController> _vehicles = [];
    private IDataBase _db = null!;
    private DbValue<TransportSnapshots?> _snapshots = null!;

    /// <summary>Both are missing where the city has no such fleet.</summary>
    private SimpleViewPool<TransportViewBase>? _viewPool;
    private RoadPath? _path;

    /// <summary>Each at the place of its number.</summary>
    public IReadOnlyList<TransportController> Vehicles => _vehicles;

    /// <summary>
    /// The pool is set only when Init finds both roads and a template, so it stands for the path as
    /// well.
    /// </summary>
    public bool IsInCity => _viewPool is not null;

    public bool CanAddLoader => IsInCity && Count < MaxCount;

    protected abstract string SnapshotKey { get; }

    /// <summary>Null until the fleet was saved for the first time.</summary>
    protected TransportSnapshots? Saved => _snapshots.Value;

    /// <summary>There is always one.</summary>
    protected virtual bool HasFirstVehicle => true;

    /// <summary>The player pays for each, so it must not get lost.</summary>
    protected virtual bool SavesNewVehicles => false;

    public virtual void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _snapshots = new DbValue<TransportSnapshots?>(db, SnapshotKey, null, SaveType.CityDependent);
    }

    public override void Init()
    {
        base.Init();
        _speedModHolder.SetOnSpeedModChange(FollowSpeed);
        // Takes over the present speed before any vehicle exists, so that loaded ones start with
        // it.
        FollowSpeed();
        if (FindPath() is not { } path || FindTemplate()?.Get<TransportViewBase>() is not { } template) return;
        path.Init();
        var holder = new SceneObject($"{template.GetType().Name}Holder");
        Scenes.Enter(Scenes.Active, holder);
        (_path, _viewPool) = (path, new SimpleViewPool<TransportViewBase>([template], holder));
        // Needs the pool and path set above, since without them CanAddLoader is false and nothing
        // would be loaded.
        Load(Saved);
    }

    public virtual void AddTransport(int index)
    {
        if (!CanAddLoader) return;
        // The index goes unused here; the new vehicle is numbered by Count.
        AddVehicle(null).StateMachine.Rest();
        if (!SavesNewVehicles) return;
        Save();
        _cloudSave.SaveOnCloud();
    }

    public virtual void Save()
    {
        // Without the fleet in the city there are no vehicles, and saving would replace the record
        // with an empty one.
        if (IsInCity) _snapshots.Save(GetSnapshots());
    }

    public void Reset() => _snapshots.Reset();

    /// <summary>
    /// Opens the same key under the save type of the event, while _snapshots is bound to
    /// CityDependent.
    /// </summary>
    public void ResetEventData(ICityEvent startedEvent) => new DbValue<TransportSnapshots?>(_db, SnapshotKey, null, startedEvent.Type).Reset();

    /// <summary>Some vehicle is doing that now.</summary>
    protected bool IsAny<TState>() where TState : IState
    {
        for (int i = 0; i < _vehicles.Count; i++)
            if (_vehicles[i].CurrentState is TState) return true;
        return false;
    }

    protected abstract RoadPath? FindPath();

    protected abstract SceneObject? FindTemplate();

    protected virtual TransportController CreateVehicle(TransportViewBase view, RoadPath path, int id, TransportSnapshot? saved) =>
        new(this, view, path, id, saved);

    protected abstract TransportStateMachine CreateStateMachine(TransportController vehicle);

    /// <summary>Puts back on the vehicle what it carried.</summary>
    protected virtual void ShowLoad(TransportController vehicle) => (vehicle.View as BaseLoaderView)?.SetLoadCount(vehicle.CurrentLoad);

    protected virtual void Load(TransportSnapshots? saved)
    {
        // Set before the vehicles are made, as their capacity and speed follow from it. A missing
        // record or a level of 0 gives level 1.
        Level = Math.Max(saved?.Level ?? 1, 1);
        // The limit is tested anew for each: of 6 saved vehicles that can be restored, a limit of
        // 4 keeps the first 4.
        foreach (var vehicle in saved?.Snapshots ?? [])
            if (CanAddLoader && CanRestore(vehicle)) Restore(vehicle);
        if (Count == 0 && HasFirstVehicle) AddTransport(0);
    }

    protected virtual bool CanRestore(TransportSnapshot saved) => true;

    protected virtual TransportSnapshots GetSnapshots() =>
        new() { Snapshots = [.. _vehicles.Select(static vehicle => vehicle.GetSnapshot())], Level = Level };

    private TransportController AddVehicle(TransportSnapshot? saved)
    {
        var view = _viewPool!.Get().SetActiveAndReturn(true);
        if (view is IWakeable wakeable) wakeable.SetID(Count);
        // Count is read before the vehicle joins the list, so its id equals its place there: the
        // first gets 0.
        var vehicle = CreateVehicle(view, _path!, Count, saved);
        vehicle.StateMachine = CreateStateMachine(vehicle);
        _vehicles.Add(vehicle);
        // Gives it the capacity and speed of the fleet, which later changes reach through
        // UpdateAllTransport.
        SetData(vehicle);
        return vehicle;
    }

    /// <summary>A vehicle that does not know any more what it was doing begins anew where it parks.</summary>
    private void Restore(TransportSnapshot saved)
    {
        var vehicle = AddVehicle(saved);
        ShowLoad(vehicle);
        // A failure costs only the saved trip: the vehicle is in the list already and stays in the
        // fleet.
        try
        {
            vehicle.Restore(saved);
        }
        catch (Exception error)
        {
            Journal.Error($"Error while setting state\n{error}");
            vehicle.StateMachine.Rest();
        }
    }
}
