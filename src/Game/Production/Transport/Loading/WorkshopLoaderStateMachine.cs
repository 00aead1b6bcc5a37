namespace Velmora.Game;

/// <summary>Does for the workshop what others do for sales: its building site gets products by truck, the finished house at its gate.</summary>
public sealed class WorkshopLoaderStateMachine(
    FinishedProductLoader loader, IWarehouse warehouse, IOrders orders, IOrderTruck truck, IWorkshop workshop)
    : OrderLoaderStateMachine(loader, TransportType.WarehouseToWorkshopTransport, warehouse, orders, truck)
{
    public override int ParkingPlace => CommonData.WorkshopLoaderParkingIndex;

    protected override int LoadingPlace => CommonData.WorkshopLoaderStorageIndex[Destination];

    protected override int UnloadingPlace =>
        workshop.IsCompleted ? CommonData.WorkshopLoaderUnloadToBuildingIndex : CommonData.WorkshopLoaderUnloadToTruckIndex;

    /// <summary>Both gates are too narrow to turn in.</summary>
    protected override int? TurningPlace => workshop.IsCompleted
        ? CommonData.WorkshopLoaderTurnNearBuildingIndex
        : CommonData.WorkshopLoaderTurnNearTruckIndex;

    protected override int? DecisionPlace => workshop.IsCompleted
        ? CommonData.WorkshopLoaderDecisionPointNearBuildingIndex
        : CommonData.WorkshopLoaderDecisionPointNearTruckIndex;

    protected override bool StorageFromTop => true;

    protected override bool TruckRequired => workshop.State < WorkshopStage.Completed;
}
