using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A fleet that sleeps when it has nothing to do, until the player wakes it for a while or a manager takes care of it.</summary>
public abstract class AwakeableTransportsController : TransportsController, ISleepingFleet, ITutorialControlled
{
    [Inject] private IAddCheatTab _cheatTab = null!;

    /// <summary>The fleet works until then; null when it sleeps.</summary>
    private GameTimestamp? _activeTimestamp;
    private bool _isAutomated, _canAwakeEntities = true;

    public override bool IsActive => _isAutomated || (ActiveUntil is { } end && end.IsAfter(GameTime.Now));

    public override int Capacity => base.Capacity + (Manager?.CapacityModifier ?? 0);

    public override float Speed => base.Speed * (Manager?.SpeedModifier ?? 1);

    public bool HasIdleAndInactiveEntities => ShowsIdleEntities && !IsActive && IsAny<IdleState>();

    public bool RestsUntilWoken => !IsActive && AreAllIdle();

    [Inject] protected ITutorialBehaviour Tutorial { get; private set; } = null!;

    [Inject] protected ITransportationManagers Managers { get; private set; } = null!;

    protected abstract ITransportationManager? Manager { get; }

    protected virtual GameTimestamp? ActiveUntil => _activeTimestamp;

    /// <summary>A fleet that was never saved begins to work at once.</summary>
    protected abstract bool StartsAwake { get; }

    /// <summary>Sleeping vehicles are pointed out only once the player has learned to wake them.</summary>
    protected virtual bool ShowsIdleEntities => true;

    /// <summary>A lesson about this fleet is running.</summary>
    protected bool IsInTutorial { get; private set; }

    public override void AcquireDatabase(IDataBase db)
    {
        base.AcquireDatabase(db);
        if (Saved is { RemainingActiveTime: > 0 and var seconds }) _activeTimestamp = GameTime.Cache().AddSeconds(seconds);
    }

    public override void Tick()
    {
        base.Tick();
        if (Count == 0) return;
        bool isActive = IsActive;
        float rest = ActiveUntil is { } end ? GameTime.Now.SecondsUntil(end) : 0;
        for (int i = 0; i < Count; i++) ShowActivity(Vehicles[i], isActive, rest);
    }

    public IEnumerable<TransportViewBase> GetIdleEntities() =>
        HasIdleAndInactiveEntities ? Vehicles.Where(static vehicle => vehicle.IsIdle).Select(static vehicle => vehicle.View) : [];

    public Pose? GetObjectToFollow(int id) => Vehicles.ElementAtOrDefault(id)?.View.Pose;

    public bool HasEntity(IWakeable entity) => Vehicles.Any(vehicle => vehicle.View == entity);

    public void SetCanAwake(bool value) => _canAwakeEntities = value;

    public bool NeedsAwaking(int? entityId = null) =>
        Manager is not { IsAutomated: true }
        && (_activeTimestamp is not { } end || end.IsBefore(GameTime.Now))
        && (entityId is not { } id || Vehicles[id].IsIdle);

    public void AwakeEntities()
    {
        if ((IsInTutorial && !_canAwakeEntities) || !NeedsAwaking()) return;
        _activeTimestamp = GameTime.Now.AddSeconds(Data.ActiveStateTimer);
        WakeUp();
        if (IsInTutorial) Tutorial.Proceed(typeof(ShowTutorialArrowInLocation));
    }

    public void StartShift()
    {
        AwakeEntities();
        _activeTimestamp = GameTime.Now.AddSeconds(Data.ActiveStateTimer);
    }

    public void SendToSleep()
    {
        if (NeedsAwaking()) return;
        _activeTimestamp = null;
        foreach (var vehicle in Vehicles) vehicle.StateMachine.Rest();
    }

    public void EnableTutorial(TutorialStep stepName)
    {
        if (!Teaches(stepName)) return;
        IsInTutorial = true;
        UpdateAllTransport();
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        if (!IsInTutorial) return;
        IsInTutorial = false;
        UpdateAllTransport();
    }

    protected abstract bool Teaches(TutorialStep step);

    protected override void Load(TransportSnapshots? saved)
    {
        _activeTimestamp = _activeTimestamp?.ClampFromNow(Data.ActiveStateTimer);
        if (Manager is { } manager)
        {
            _isAutomated = manager.IsAutomated;
            manager.AddOnAutomationStateChangeCallback(OnAutomationStateChange);
            manager.AddOnManagerAnyStateChangeCallback(() => OnAutomationStateChange(manager.IsAutomated));
        }
        _cheatTab.RegisterTab(new CheatTab("Transport", new ButtonCheatItem(
            $"Sleep {FindTemplate()!.Name}", () => _activeTimestamp = null, new Colour(0, 255, 0), DeleteOnClick: false, Key.F13)));
        base.Load(saved);
        if (saved is null && StartsAwake) AwakeEntities();
    }

    protected override TransportSnapshots GetSnapshots()
    {
        var all = base.GetSnapshots();
        all.RemainingActiveTime = _activeTimestamp is { } end && end.IsAfter(GameTime.Now) ? GameTime.Now.SecondsUntil(end) : -1;
        return all;
    }

    /// <summary>The manager raises the load only up to the fleet's limit. The pace of the whole game counts twice for these fleets.</summary>
    protected override void SetData(TransportController vehicle)
    {
        vehicle.Capacity = Math.Min(Capacity, MaxCapacity);
        vehicle.Data.ActiveDuration = Data.ActiveStateTimer;
        vehicle.Data.Speed = Speed * SpeedMod;
    }

    private void OnAutomationStateChange(bool isAutomated)
    {
        bool wakes = isAutomated && !IsActive;
        _isAutomated = isAutomated;
        if (wakes) WakeUp();
    }

    /// <summary>Those that are parked are heard to wake; they set off when they next look for work, and find some.</summary>
    private void WakeUp()
    {
        foreach (var vehicle in Vehicles)
            if (vehicle.IsIdle) vehicle.View.PlaySound(AudioController.AnyTransportWakeUpTrigger);
    }

    /// <param name="rest">Seconds until it sleeps.</param>
    private void ShowActivity(TransportController vehicle, bool isActive, float rest)
    {
        var view = (IWakeable)vehicle.View;
        bool sleeps = !isActive && vehicle.IsIdle;
        view.ShowSleepingFx(sleeps);
        view.SetActivityIndicator(!_isAutomated && !sleeps, !_isAutomated && isActive);
        view.ActivityValue = sleeps ? 1 : rest / vehicle.Data.ActiveDuration;
    }
}
