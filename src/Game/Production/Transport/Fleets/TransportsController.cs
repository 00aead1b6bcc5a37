using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A fleet of vehicles that all do the same. They share a level, and are saved and found again together.</summary>
public abstract class TransportsController : ControllerBase, IGameDataConsumer, IDatabaseUser, ISavable, IResetEventData
{
    [Inject] private ISpeedMod _speedModHolder = null!;
    [Inject] private IPlayerOfficeModifiers _playerOffice = null!;
    [Inject] private ICloudSave _cloudSave = null!;

    private readonly List<TransportController> _vehicles = [];
    private DbValue<TransportSnapshots?> _snapshots = null!;

    /// <summary>Both are missing where the city has no such fleet.</summary>
    private SimpleFactory<TransportViewBase>? _views;
    private RoadPath? _path;

    public Type ContainerType => typeof(TransportationContainer);

    public abstract TransportType Type { get; }

    /// <summary>Each at the place of its number.</summary>
    public IReadOnlyList<TransportController> Vehicles => _vehicles;

    public bool IsInCity => _views is not null;

    /// <summary>False while the fleet sleeps.</summary>
    public virtual bool IsActive => true;

    public int Count => _vehicles.Count;

    public int MaxCount => Data.LoadersMaxCount;

    public bool CanAddLoader => IsInCity && Count < MaxCount;

    public virtual int Capacity => CapacityAt(Level);

    public int MaxCapacity => Data.MaxCapacity;

    /// <summary>What the boosters that run multiply the speed by.</summary>
    protected virtual float Boost => SpeedMod;

    public virtual float Speed => Boost * Data.BaseSpeed * PaceAt(Level);

    public int Level { get; private set; } = 1;

    public bool IsMaxUpgradeLevel => Level >= LastLevel;

    public double UpgradePrice => PriceAt(Level);

    protected abstract string SnapshotKey { get; }

    protected LoadersData Data { get; private set; } = null!;

    protected virtual int LastLevel => Data.MaximumUpgradeLevel;

    /// <summary>The pace of the whole game: 2 while the booster runs.</summary>
    protected float SpeedMod { get; private set; } = 1;

    /// <summary>What the office multiplies the speed of loaders by.</summary>
    protected float PlayerOfficeMod => _playerOffice.GetOfficeEffectByType(PlayerOfficeItemEffectType.SpeedLoaders);

    /// <summary>Null until the fleet was saved for the first time.</summary>
    protected TransportSnapshots? Saved => _snapshots.Value;

    /// <summary>A fleet that starts empty is given one vehicle.</summary>
    protected virtual bool HasFirstVehicle => true;

    /// <summary>The player pays for each new vehicle, so it is saved at once.</summary>
    protected virtual bool SavesNewVehicles => false;

    public void AcquireGameData(IPartialGameDataContainer container) => Data = ((TransportationContainer)container).GetData(Type);

    public virtual void AcquireDatabase(IDataBase db)
    {
        _snapshots = new DbValue<TransportSnapshots?>(db, SnapshotKey, null, SaveType.CityDependent);
    }

    public override void Init()
    {
        base.Init();
        _speedModHolder.SetOnSpeedModChange(FollowSpeed);
        FollowSpeed();
        if (FindPath() is not { } path || FindTemplate()?.Get<TransportViewBase>() is not { } template) return;
        path.Init();
        _path = path;
        var holder = new SceneObject($"{template.GetType().Name}Holder");
        Scenes.Enter(Scenes.Active, holder);
        _views = new SimpleFactory<TransportViewBase>([template], holder);
        Load(Saved);
    }

    public override void Tick()
    {
        for (int i = 0; i < _vehicles.Count; i++) _vehicles[i].Tick();
    }

    public virtual void AddTransport(int index)
    {
        if (!CanAddLoader) return;
        AddVehicle().StateMachine.Rest();
        if (!SavesNewVehicles) return;
        Save();
        _cloudSave.SaveOnCloud();
    }

    public void UpgradeTransport()
    {
        if (IsMaxUpgradeLevel) return;
        Level++;
        Save();
        UpdateAllTransport();
    }

    public void UpdateAllTransport() => _vehicles.ForEach(SetData);

    public virtual void Save()
    {
        if (IsInCity) _snapshots.Save(GetSnapshots());
    }

    public void Reset() => _snapshots.Reset();

    public void ResetEventData(ICityEvent startedEvent) => _snapshots.SaveIn(startedEvent.Type, null);

    protected abstract RoadPath? FindPath();

    protected abstract SceneObject? FindTemplate();

    protected virtual TransportController CreateVehicle(TransportViewBase view, RoadPath path, int id) => new(this, view, path, id);

    protected abstract TransportStateMachine CreateStateMachine(TransportController vehicle);

    protected virtual void Load(TransportSnapshots? saved)
    {
        Level = Math.Clamp(saved?.Level ?? 1, 1, LastLevel);
        foreach (var vehicle in saved?.Snapshots ?? [])
        {
            if (vehicle is null || vehicle.ID >= MaxCount || !CanAddLoader)
                Journal.Warning($"A saved vehicle of {SnapshotKey} has no place in its fleet.");
            else if (CanRestore(vehicle)) AddVehicle().Restore(vehicle);
        }
        if (Count == 0 && HasFirstVehicle) AddTransport(0);
    }

    protected virtual bool CanRestore(TransportSnapshot saved) => true;

    protected virtual TransportSnapshots GetSnapshots() =>
        new() { Snapshots = [.. _vehicles.Select(static vehicle => vehicle.GetSnapshot())], Level = Level };

    /// <summary>Hands the fleet's capacity and speed to a vehicle.</summary>
    protected virtual void SetData(TransportController vehicle)
    {
        vehicle.Capacity = Capacity;
        vehicle.Data.Speed = Speed;
        ShowSpeedMode(vehicle);
    }

    protected void ShowSpeedMode(TransportController vehicle) => vehicle.View.SetNitroState(_speedModHolder.SpeedModeState);

    protected virtual int CapacityAt(int level) => CapacityAfter(level / 10);

    /// <param name="steps">How often the capacity has grown.</param>
    protected int CapacityAfter(int steps) => Math.Min(Data.Capacity + (int)(Data.ModCapacity * steps), MaxCapacity);

    /// <summary>Some vehicle is in that state now.</summary>
    protected bool IsAny<TState>() where TState : IState
    {
        for (int i = 0; i < _vehicles.Count; i++)
            if (_vehicles[i].CurrentState is TState) return true;
        return false;
    }

    protected bool AreAllIdle() => _vehicles.TrueForAll(static vehicle => vehicle.IsIdle);

    /// <summary>Against that at the first level.</summary>
    private float PaceAt(int level) => Data.ModSpeed * (level - 1) + 1;

    private double PriceAt(int level) => Data.BaseCostLevel * MathF.Pow(Data.ModCostLevel, level - 1);

    private void FollowSpeed()
    {
        SpeedMod = _speedModHolder.SpeedModifier;
        UpdateAllTransport();
    }

    private TransportController AddVehicle()
    {
        var view = _views!.GetRandom().SetActiveAndReturn(true);
        if (view is IWakeable wakeable) wakeable.SetID(Count);
        var vehicle = CreateVehicle(view, _path!, Count);
        vehicle.StateMachine = CreateStateMachine(vehicle);
        _vehicles.Add(vehicle);
        SetData(vehicle);
        return vehicle;
    }
}
