/*
 * Decides which field a berry truck drives to and where it stops on the road, while the base
 * classes run the round itself. It also reports completed states and unloading to the fleet.
 */
namespace Velmora.Game;

/// <summary>Fetches boxes from the fields. Parked trucks share the fields out: the one with the highest number takes the first.</summary>
public sealed class BerryTruckStateMachine(
    TransportController truck, BerryTruckController fleet, IBerryFieldStorage fields, IBoxesDepotStorages depot)
    : StoreLoaderStateMachine<BerryTruckView>(truck, isTruck: true, fields, depot)
{
    public override int ParkingPlace => CommonData.BerryTruckParkingIndex[Vehicle.Id];

    protected override int? DecisionPlace => CommonData.BerryTruckDecisionPointIndex;

    protected override int LoadingPlace => CommonData.BushStorageIndex[Destination];

    protected override int UnloadingPlace => CommonData.BerryTruckUnloadStorageIndex;

    /// <summary>
    /// The fleet is told first, before the base class deals with the completed state.
    /// </summary>
    protected override void CompleteState()
    {
        fleet.OnStateCompleted(Vehicle);
        base.CompleteState();
    }

    /// <summary>
    /// With trucks 0, 1 and 2 parked, truck 0 leaves the two best fields to the others and truck 2
    /// leaves none. A truck that is not parked gets null, so from the decision point it drives on
    /// to its parking place.
    /// </summary>
    protected override int? NextStorageToTake() => Vehicle.IsIdle ? ToTake.Best(StoragesOut, others: Colleagues.CountIdleAfter()) : null;

    /// <summary>
    /// Negated so that lower numbers win: field 1 ranks -1, ahead of field 3 with -3.
    /// </summary>
    protected override float? RankToTake(int storage) => fields.ItemsInStorage(storage) >= 1 && !Colleagues.LoadAt(storage) ? -storage : null;

    protected override void OnUnload()
    {
        base.OnUnload();
        fleet.OnUnload();
    }
}
