namespace Velmora.Game;

/// <summary>
/// The round of a vehicle that carries things from store to store: it fetches what it finds, delivers it, and parks when there is nothing
/// to do. The machines of the fleets know the stores, and the places where they lie.
/// </summary>
public abstract partial class BaseLoaderStateMachine : TransportStateMachine
{
    /// <param name="loader">The vehicle.</param>
    /// <param name="isTruck">Sounds like a truck; the others are forklifts.</param>
    protected BaseLoaderStateMachine(TransportController loader, bool isTruck) : base(loader)
    {
        var view = loader.View;
        (_isTruck, _rankToTake, _rankToAdd) = (isTruck, RankToTake, RankToAdd);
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

    // ---------- places of the road; those of stores belong to the one that the vehicle is sent to ----------

    protected abstract int LoadingPlace { get; }

    protected abstract int UnloadingPlace { get; }

    /// <summary>Null for vehicles that park at once.</summary>
    protected virtual int? DecisionPlace => null;

    /// <summary>Where the vehicle backs away to after unloading; null for those that have room to turn.</summary>
    protected virtual int? TurningPlace => null;

    /// <summary>Looks for more at the next store before it delivers.</summary>
    protected virtual bool CanLoadSeveralTimes => false;

    /// <summary>Brings what is left to the next store before it parks.</summary>
    protected virtual bool CanUnloadSeveralTimes => false;

    public override void ProcessStateCompleted(Type state)
    {
        switch (state.Name)
        {
            case nameof(IdleState):
                OnIdle();
                break;
            case nameof(HeadingToLoadingState):
                CurrentStorageOut = Destination;
                Become<LoadingState>(isMoving: true);
                break;
            case nameof(LoadingState):
                CurrentStorageIn = null;
                if (CanLoadSeveralTimes) SendToLoading();
                else DeliverOrPark();
                break;
            case nameof(HeadingToUnloadingState):
                CurrentStorageIn = Destination;
                Become<UnloadingState>(isMoving: true);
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
                Become<IdleState>(isMoving: false);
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

    private void ForgetStorages() => (CurrentStorageOut, CurrentStorageIn) = (null, null);
}
