/*
 * Moves products of one accepted order from the warehouse zones to the single order zone. Loading
 * goes by the accepted order, while delivering and the check for unwanted cargo go by the current
 * order for the same transport type. Cargo that no longer matches is flushed before the base class
 * completes a state or idles. Subclasses change the places, the storage order and whether a truck
 * must wait.
 */
namespace Velmora.Game;

/// <summary>Brings an order what it still wants, and throws away what no order wants any more.</summary>
public class OrderLoaderStateMachine(FinishedProductLoader loader, TransportType type, IWarehouse warehouse, IOrders orders, IOrderTruck truck)
    : BaseLoaderStateMachine(loader, isTruck: false)
{
    /// <summary>The order is the only zone that it delivers to.</summary>
    private static readonly int[] TheOrder = [0];

    public override int ParkingPlace => CommonData.OrderLoaderParkingIndex;

    public override bool CanLoad => base.CanLoad && AcceptedOrder is not null;

    /// <summary>
    /// Zero when the cargo aboard is of another type than the current order, so types do not mix.
    /// Otherwise the least of three limits: room for 10, 6 in the zone and 3 still missing give 3.
    /// </summary>
    public override int CargoToTake => AcceptedOrder is { } order && (loader.CurrentLoad == 0 || IsWanted) ? Math.Min(
        FinishedProductStorage.ConvertWeightToCount(loader.AvailableWeightSpace, order.ProductType),
        Math.Min(warehouse.ItemsInStorage(Destination, order.ProductType), MissingFor(order))) : 0;

    public override int CargoToAdd =>
        orders.GetCurrentOrderFor(type) is { } order ? Math.Min(loader.CurrentLoad, order.ProductCount - order.CollectedProduct) : 0;

    protected override int LoadingPlace => CommonData.OrderLoaderStorageIndex[Destination];

    protected override int UnloadingPlace => CommonData.OrderLoaderTruckIndex;

    protected override int? DecisionPlace => CommonData.OrderLoaderDecisionPointIndex;

    protected override bool CanLoadSeveralTimes => true;

    protected override IReadOnlyList<int> StoragesOut => warehouse.GetStorageToTakeList(StorageFromTop);

    protected override IReadOnlyList<int> StoragesIn => TheOrder;

    protected virtual bool StorageFromTop => false;

    /// <summary>Products go into a truck, so one has to stand there.</summary>
    protected virtual bool TruckRequired => true;

    private bool CanDeliver => !TruckRequired || truck.IsAnyTruckWaitingLoad;

    private IOrder? AcceptedOrder => orders.GetAcceptedOrderFor(type);

    private bool IsWanted => orders.GetCurrentOrderFor(type)?.ProductType == loader.LoadedProductType;

    /// <summary>
    /// The order can be taken as present because CargoToTake is 0 without one, and the loading
    /// state calls this only for a count of at least 1.
    /// </summary>
    public override void Take(int count, Action onCompleted) =>
        warehouse.TakeFromStorage(Destination, count, AcceptedOrder!.ProductType, loader.View, product => loader.Cargo.Load(product), onCompleted);

    public override void Add(int count, Action onCompleted) =>
        orders.SubmitProduct(loader.Cargo.Peek(count), loader.View, loader.Cargo.Take, onCompleted);

    protected override void CompleteState()
    {
        CheckOnCurrentOrderCancelled();
        base.CompleteState();
    }

    protected override void OnIdle()
    {
        CheckOnCurrentOrderCancelled();
        // Without an accepted order the base idle step is skipped, after any unwanted cargo is
        // gone.
        if (AcceptedOrder is not null) base.OnIdle();
    }

    /// <summary>
    /// Checks the order before it ranks zones, which RankToTake relies on when it reads the order's
    /// type.
    /// </summary>
    protected override int? NextStorageToTake() =>
        CanDeliver && AcceptedOrder is { } order && MissingFor(order) > 0 ? ToTake.Best(StoragesOut) : null;

    protected override float? RankToTake(int storage) =>
        warehouse.ItemsInStorage(storage, AcceptedOrder!.ProductType) is >= 1 and var count ? count : null;

    /// <summary>
    /// With one zone only null or not null matters; null holds the delivery back.
    /// </summary>
    protected override float? RankToAdd(int storage) => CanDeliver && AcceptedOrder is not null ? 0 : null;

    /// <summary>
    /// Cargo aboard counts as delivered, so several pickups do not fetch too much: 20 ordered, 12
    /// collected and 5 aboard leave 3.
    /// </summary>
    private int MissingFor(IOrder order) => order.ProductCount - order.CollectedProduct - loader.Cargo.ProductCount(order.ProductType);

    private void CheckOnCurrentOrderCancelled()
    {
        if (loader.CurrentLoad > 0 && !IsWanted) loader.FlushStorage();
    }
}
