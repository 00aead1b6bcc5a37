namespace Velmora.Game;

/// <summary>
/// The round of a vehicle that carries things from store to store: it fetches what it finds, delivers it, and parks when there is nothing
/// to do. The machines of the fleets know the stores, and the places where they lie.
/// </summary>
public abstract class BaseLoaderStateMachine : TransportStateMachine
{
    private readonly bool _isTruck;

    /// <param name="loader">The vehicle.</param>
    /// <param name="isTruck">Sounds like a truck; the others are forklifts.</param>
    protected BaseLoaderStateMachine(TransportController loader, bool isTruck) : base(loader)
    {
        var view = loader.View;
        _isTruck = isTruck;
        Colleagues = new Colleagues(loader);
        ToTake = new StoreChoice(RankToTake);
        ToAdd = new StoreChoice(RankToAdd);
        SetStates(
            new HeadingToLoadingState(loader, CompleteState),
            new HeadingToUnloadingState(loader, CompleteState),
            new HeadingToDecisionPointState(loader, CompleteState),
            new HeadingToParkingState(loader, CompleteState),
            new TurningFromUnloadingState(loader, CompleteState),
            new LoadingState(this),
            new UnloadingState(this),
            isTruck
                ? new IdleState(OnIdle, view.TruckSoundsOnIdleEnter, view.TruckSoundsOnIdleExit)
                : new IdleState(OnIdle, view.ForklifterSoundsOnIdleEnter, view.ForklifterSoundsOnIdleExit));
    }

    /// <summary>A store is moving things on or off the vehicle, even if the vehicle has been sent elsewhere meanwhile.</summary>
    public bool IsServed { get; private set; }

    public bool HasDestination => Vehicle.Data.HasDestination;

    public virtual bool CanLoad => HasDestination;

    public bool IsFull => Vehicle.AvailableSpace < 1;

    /// <summary>How many more the vehicle takes where it stands.</summary>
    public abstract int CargoToTake { get; }

    /// <summary>How many the vehicle can leave where it stands.</summary>
    public abstract int CargoToAdd { get; }

    protected Colleagues Colleagues { get; }

    protected StoreChoice ToTake { get; }

    protected StoreChoice ToAdd { get; }

    /// <summary>The zones that it loads at, the preferred ones first.</summary>
    protected abstract IReadOnlyList<int> StoragesOut { get; }

    /// <summary>The zones that it delivers to, the preferred ones first.</summary>
    protected abstract IReadOnlyList<int> StoragesIn { get; }

    /// <summary>The zone that the trip serves.</summary>
    protected int Destination { get => Vehicle.Data.DestinationEntityId; private set => Vehicle.Data.DestinationEntityId = value; }

    /// <summary>Where the vehicle has loaded last on this trip.</summary>
    protected int? CurrentStorageOut { get; private set; }

    /// <summary>Where the vehicle has unloaded last since it was loaded.</summary>
    protected int? CurrentStorageIn { get; private set; }

    /// <summary>The place of the road at <see cref="Destination"/>.</summary>
    protected abstract int LoadingPlace { get; }

    /// <inheritdoc cref="LoadingPlace"/>
    protected abstract int UnloadingPlace { get; }

    /// <summary>Null for vehicles that park at once.</summary>
    protected virtual int? DecisionPlace => null;

    /// <summary>Where the vehicle backs away to after unloading; null for those that have room to turn.</summary>
    protected virtual int? TurningPlace => null;

    /// <summary>Looks for more at the next store before it delivers.</summary>
    protected virtual bool CanLoadSeveralTimes => false;

    /// <summary>Brings what is left to the next store before it parks.</summary>
    protected virtual bool CanUnloadSeveralTimes => false;

    public abstract void Take(int count, Action onCompleted);

    public abstract void Add(int count, Action onCompleted);

    /// <returns>What the store calls when it has finished. A state that was left by then is not told.</returns>
    public Action BeginService(IState state, Action onCompleted)
    {
        IsServed = true;
        return () =>
        {
            IsServed = false;
            if (CurrentState == state) onCompleted();
        };
    }

    public void SoundArrival()
    {
        if (_isTruck) Vehicle.View.TruckSoundsOnArrival();
    }

    /// <summary>The vehicle has what it wanted, or has given what it could.</summary>
    public void Leave()
    {
        Vehicle.Data.ClearDestination();
        if (_isTruck) Vehicle.View.TruckSoundsOnDeparture();
        CompleteState();
    }

    public override bool CanResume(IState state, MovingEntityData trip) => !trip.HasDestination || state switch
    {
        HeadingToLoadingState or LoadingState => StoragesOut.Contains(trip.DestinationEntityId),
        HeadingToUnloadingState or UnloadingState => StoragesIn.Contains(trip.DestinationEntityId),
        _ => true,
    };

    public override void ProcessStateCompleted(Type state)
    {
        switch (state.Name)
        {
            case nameof(IdleState):
                OnIdle();
                break;
            case nameof(HeadingToLoadingState):
                CurrentStorageOut = Destination;
                Become<LoadingState>();
                break;
            case nameof(LoadingState):
                CurrentStorageIn = null;
                if (CanLoadSeveralTimes) SendToLoading();
                else DeliverOrPark();
                break;
            case nameof(HeadingToUnloadingState):
                CurrentStorageIn = Destination;
                Become<UnloadingState>();
                break;
            case nameof(UnloadingState):
                if (TurningPlace is { } place) Drive<TurningFromUnloadingState>(place);
                else if (CanUnloadSeveralTimes) DeliverOrPark();
                else Park();
                break;
            case nameof(TurningFromUnloadingState):
                Park();
                break;
            case nameof(HeadingToDecisionPointState):
                ForgetStorages();
                if (!Vehicle.IsActive) Park();
                else if (!SendToUnloading()) SendToLoading();
                break;
            case nameof(HeadingToParkingState):
                Become<IdleState>();
                break;
        }
    }

    /// <summary>Every frame while the vehicle is parked.</summary>
    protected virtual void OnIdle()
    {
        if (!Vehicle.IsActive) return;
        ForgetStorages();
        if (Vehicle.CurrentLoad >= 1) SendToUnloading();
        else SendToLoading();
    }

    protected virtual int? NextStorageToTake() => ToTake.Best(StoragesOut, CurrentStorageOut);

    protected virtual int? NextStorageToAdd() => ToAdd.Best(StoragesIn, CurrentStorageIn);

    /// <summary>The higher the better; null for a zone that has nothing for this vehicle.</summary>
    protected abstract float? RankToTake(int storage);

    /// <summary>The higher the better; null for a zone that takes nothing from this vehicle.</summary>
    protected abstract float? RankToAdd(int storage);

    private void Park()
    {
        bool comesFromStore = CurrentState is LoadingState or UnloadingState or TurningFromUnloadingState;
        if (comesFromStore && DecisionPlace is { } place) Drive<HeadingToDecisionPointState>(place);
        else if (CurrentState is not (IdleState or HeadingToParkingState)) Drive<HeadingToParkingState>(ParkingPlace);
    }

    /// <summary>Fetches only what can be delivered.</summary>
    private void SendToLoading()
    {
        if (Vehicle.AvailableSpace >= 1 && NextStorageToTake() is { } storage && NextStorageToAdd() is not null)
        {
            Destination = storage;
            Drive<HeadingToLoadingState>(LoadingPlace);
        }
        else
        {
            DeliverOrPark();
        }
    }

    private bool SendToUnloading()
    {
        if (Vehicle.CurrentLoad < 1 || NextStorageToAdd() is not { } storage) return false;
        Destination = storage;
        Drive<HeadingToUnloadingState>(UnloadingPlace);
        return true;
    }

    private void DeliverOrPark()
    {
        if (!SendToUnloading()) Park();
    }

    private void ForgetStorages() => CurrentStorageOut = CurrentStorageIn = null;
}
