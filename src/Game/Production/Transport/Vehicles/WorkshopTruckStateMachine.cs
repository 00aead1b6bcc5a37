/*
 * Leads the truck from its parking place to the entrance, through loading, back and to rest; the
 * step from arrival to loading is decided here and the base class decides the others.
 */
namespace Velmora.Game;

/// <summary>Waits for material as long as the building site does.</summary>
public sealed class WorkshopTruckStateMachine : TruckStateMachine
{
    public WorkshopTruckStateMachine(TransportController truck, Func<bool> isWanted) : base(truck, isWanted) => SetStates(
        CreateIdleState(),
        new HeadingToWarehouseState(truck, CompleteState),
        new LoadingWorkshopState(truck, isWanted, CompleteState),
        new LeavingState(truck, CompleteState));

    public override int ParkingPlace => CommonData.WorkshopTruckIdleParking;

    protected override int Entrance => CommonData.WorkshopTruckLoadingParking;

    public override void ProcessStateCompleted(Type state)
    {
        if (state == typeof(HeadingToWarehouseState)) Become<LoadingWorkshopState>();
        else base.ProcessStateCompleted(state);
    }

    /// <summary>
    /// IsSubclassOf is false for OpenDoorsState itself, so loading needs a type of its own for the
    /// base to send the truck away afterwards.
    /// </summary>
    private sealed class LoadingWorkshopState(TransportController truck, Func<bool> isWanted, Action onFinish)
        : OpenDoorsState(truck, isWanted, onFinish);
}
