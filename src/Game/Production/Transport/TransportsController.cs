namespace Velmora.Game;

/// <summary>A fleet of vehicles that all do the same. They share a level, and what it makes of them.</summary>
public abstract partial class TransportsController : ControllerBase, IGameDataConsumer, IDatabaseUser, ISavable, IResetEventData
{
    [Inject] private ISpeedMod _speedModHolder = null!;
    [Inject] private IPlayerOfficeModifiers _playerOffice = null!;

    public Type ContainerType => typeof(TransportationContainer);

    public abstract TransportType Type { get; }

    /// <summary>They work; others sleep until somebody wakes them.</summary>
    public virtual bool IsActive => true;

    public int Count => _vehicles.Count;

    public int MaxCount => Data.LoadersMaxCount;

    public virtual int Capacity => CapacityAfter(Level / 10);

    public int MaxCapacity => Data.MaxCapacity;

    public virtual float Speed => SpeedMod * Data.BaseSpeed * (Data.ModSpeed * (Level - 1) + 1);

    public int Level { get; private set; } = 1;

    public virtual bool IsMaxUpgradeLevel => Level >= Data.MaximumUpgradeLevel;

    public double UpgradePrice => Data.BaseCostLevel * MathF.Pow(Data.ModCostLevel, Level - 1);

    protected LoadersData Data { get; private set; } = null!;

    /// <summary>How fast everything works.</summary>
    protected float SpeedMod { get; private set; } = 1;

    /// <summary>What the office does for the speed of loaders.</summary>
    protected float PlayerOfficeMod => _playerOffice.GetOfficeEffectByType(PlayerOfficeItemEffectType.SpeedLoaders);

    public void AcquireGameData(IPartialGameDataContainer container) => Data = ((TransportationContainer)container).GetData(Type);

    public override void Tick()
    {
        for (int i = 0; i < _vehicles.Count; i++) _vehicles[i].Tick();
    }

    public void UpgradeTransport()
    {
        if (IsMaxUpgradeLevel) return;
        Level++;
        Save();
        UpdateAllTransport();
    }

    public void UpdateAllTransport() => _vehicles.ForEach(SetData);

    /// <summary>Lets a vehicle know what the fleet can do.</summary>
    protected virtual void SetData(TransportController vehicle)
    {
        (vehicle.Capacity, vehicle.Data.Speed) = (Capacity, Speed);
        ShowSpeedMode(vehicle);
    }

    protected void ShowSpeedMode(TransportController vehicle) => vehicle.View.SetNitroState(_speedModHolder.SpeedModeState);

    /// <param name="steps">How often the capacity has grown.</param>
    protected int CapacityAfter(int steps) => Math.Min(Data.Capacity + (int)(Data.ModCapacity * steps), MaxCapacity);

    private void FollowSpeed()
    {
        SpeedMod = _speedModHolder.SpeedModifier;
        UpdateAllTransport();
    }
}
