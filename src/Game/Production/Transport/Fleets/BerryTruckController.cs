using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Drives boxes from the fields to the depot.</summary>
public sealed class BerryTruckController : AwakeableTransportsController, IBerryTruckController
{
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IBerryFieldStorage _berryFields = null!;
    [Inject] private IBoxesDepotStorages _transportStorage = null!;
    [Inject] private IGetPath _getPath = null!;
    [Inject] private IGetBerryTruckView _getBerryTruckView = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITaskBehaviour _task = null!;
    [Inject] private IUpdateSubscription _subscription = null!;

    private Action<int, Type>? _stateChangeCallback;

    public override TransportType Type => TransportType.FieldToBoxesDepotTransport;

    protected override int LastLevel => 50;

    protected override string SnapshotKey => "transporting.snapshots";

    protected override ITransportationManager? Manager => Managers.GetBerryTruckManager;

    /// <summary>New players hire their first truck; later ones, and visitors of other cities, find one.</summary>
    protected override bool HasFirstVehicle => _cityEvents.InEventCity || (Saved is null && StartsAwake);

    protected override bool StartsAwake => _prestige.CurrentTier > 1;

    protected override bool SavesNewVehicles => !IsHiringFirst;

    /// <summary>Trucks do not sleep before the player has learned to wake them.</summary>
    protected override GameTimestamp? ActiveUntil =>
        Tutorial.IsTutorialStepCompleted(TutorialStep.UpgradeTank) ? base.ActiveUntil : GameTime.Now.AddSeconds(Data.ActiveStateTimer);

    private bool IsHiringFirst => IsInTutorial && Tutorial.CurrentStep == TutorialStep.HireBerryTruck;

    public override void Init()
    {
        base.Init();
        _subscription.Every(1, EverySecondCheck);
    }

    public override void AddTransport(int index)
    {
        if (!CanAddLoader) return;
        base.AddTransport(index);
        if (IsHiringFirst) Vehicles[^1].TeleportTo(CommonData.BerryTruckTutorialSpawnIndex);
        if (Count == 1 && _cityEvents.InEventCity) AwakeEntities();
    }

    /// <summary>Nothing is kept until the lesson about the first truck is over, so that it can begin anew after a restart.</summary>
    public override void Save()
    {
        if (Tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck)) base.Save();
        else Reset();
    }

    public void AddLoaderStateChangeCallback(Action<int, Type> callback) => _stateChangeCallback += callback;

    internal void OnStateCompleted(TransportController truck)
    {
        if (IsInTutorial) _stateChangeCallback?.Invoke(truck.Id, truck.CurrentState!.GetType());
    }

    /// <summary>A box has reached the depot.</summary>
    internal void OnUnload() => _task.ProcessActiveTaskChange(TaskType.Transport, Progression.Product, "BerryTruck", 1);

    protected override bool Teaches(TutorialStep step) =>
        step is TutorialStep.HireBerryTruck or TutorialStep.TruckCycle or TutorialStep.TruckCycleSecond;

    protected override RoadPath? FindPath() => _getPath.GetTransportPath();

    protected override SceneObject? FindTemplate() => _getBerryTruckView.GetTransportViewPrefab();

    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) =>
        new BerryTruckStateMachine(vehicle, this, _berryFields, _transportStorage);

    protected override void SetData(TransportController vehicle)
    {
        base.SetData(vehicle);
        ShowSpeedMode(vehicle);
        if (IsHiringFirst) vehicle.Data.Speed = Data.TutorialMovementSpeed;
    }

    /// <summary>Tasks count the time in which no truck sleeps.</summary>
    private void EverySecondCheck()
    {
        if (IsActive || Count == 0) _task.ProcessActiveTaskChange(TaskType.Time, Progression.Time, "BerryTruck", 1);
    }
}
