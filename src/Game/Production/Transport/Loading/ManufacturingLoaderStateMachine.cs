/*
 * Ranks machine zones by waiting weight and warehouse zones by their load, so a loader picks up
 * the heaviest useful pile and brings it to the lightest zone with room. The loading and unloading
 * states read CargoToTake and CargoToAdd, then pass those counts to Take and Add. Destination is a
 * machine zone on the way out and a warehouse zone on delivery, so whatever indexes by it holds
 * only in its own phase.
 */
namespace Velmora.Game;

/// <summary>Fetches products where most of them wait, first those that are ordered, and stacks them where the warehouse is emptiest.</summary>
public sealed class ManufacturingLoaderStateMachine(
    FinishedProductLoader loader, ManufacturingLinesStorage machines, IWarehouse warehouse, IOrders orders)
    : BaseLoaderStateMachine(loader, isTruck: false)
{
    public override int ParkingPlace => CommonData.ManufacturingParkingIndexes[Vehicle.Id];

    public override int CargoToTake => warehouse.GetStorageToAdd() is null ? 0 : Math.Min(
        FinishedProductStorage.ConvertWeightToCount(loader.AvailableWeightSpace, machines.GetStorageProductType(Destination)),
        machines.ItemsInStorage(Destination));

    public override int CargoToAdd => Math.Min(loader.CurrentLoad, warehouse.GetStorageAvailableSpace(Destination, loader.LoadedProductType));

    protected override int LoadingPlace => CommonData.ManufacturingLoadingIndexes[Destination];

    protected override int UnloadingPlace => CommonData.ManufacturingStorageIndexes[Destination];

    protected override int? DecisionPlace => CommonData.ManufacturingDecisionPointIndexes[Vehicle.Id];

    protected override bool CanUnloadSeveralTimes => true;

    protected override IReadOnlyList<int> StoragesOut => machines.GetStorageToTakeList;

    protected override IReadOnlyList<int> StoragesIn => warehouse.GetStorageToTakeList(fromTop: true);

    /// <summary>The products are the loader's at once, so no other loader takes them; their pictures follow one by one.</summary>
    public override void Take(int count, Action onCompleted)
    {
        var products = machines.GetFinishedProductStorage(Destination).Take(count);
        loader.Cargo.Load(products);
        machines.TakeFromStorage(products, Destination, (ManufacturingLoaderView)loader.View, onCompleted);
    }

    public override void Add(int count, Action onCompleted) =>
        warehouse.AddToStorage(Destination, loader.Cargo.Peek(count), loader.View, loader.Cargo.Take, onCompleted);

    protected override void CompleteState()
    {
        loader.ClearLeftovers();
        base.CompleteState();
    }

    protected override int? NextStorageToTake() => loader.CurrentLoad < 1 ? ToTake.Best(StoragesOut) : null;

    /// <summary>
    /// Only zones behind the current one count, so a trip moves down the list and does not return;
    /// a count of 1 from the colleagues leaves the best zone to another loader and takes the second
    /// best.
    /// </summary>
    protected override int? NextStorageToAdd() => ToAdd.Best(StoragesIn, CurrentStorageIn, Colleagues.CountLoadingBefore());

    protected override float? RankToTake(int storage)
    {
        // While there is a current order, piles of other types get null rather than a lower rank;
        // without one the type is compared with itself and passes.
        if (machines.WeightToFetch(storage) is not { } weight || Colleagues.LoadAt(storage)) return null;
        var type = machines.GetStorageProductType(storage);
        return (orders.GetCurrentOrderProductType() ?? type) == type ? weight : null;
    }

    /// <summary>
    /// Negated because the highest rank wins: loads of 30 and 10 rank as -30 and -10, so the
    /// lighter zone is chosen.
    /// </summary>
    protected override float? RankToAdd(int storage) =>
        warehouse.GetStorageAvailableSpace(storage, loader.LoadedProductType) > 0 && !Colleagues.UnloadAt(storage)
            ? -warehouse.GetLoadWeight(storage)
            : null;
}
