namespace Velmora.Game;

/// <summary>Fetches boxes from the fields. Parked trucks share the fields out: the one with the highest number takes the first.</summary>
public sealed class BerryTruckStateMachine(TransportController truck, IBerryFieldStorage fields, IBoxesDepotStorages depot, Action onUnload)
    : StoreLoaderStateMachine<BerryTruckView>(truck, isTruck: true, fields, depot)
{
    /// <summary>So many trucks look for fields.</summary>
    private const int Trucks = 4;

    public override int ParkingPlace => CommonData.BerryTruckParkingIndex[Vehicle.Id];

    protected override int? DecisionPlace => CommonData.BerryTruckDecisionPointIndex;

    protected override int LoadingPlace => CommonData.BushStorageIndex[Destination];

    protected override int UnloadingPlace => CommonData.BerryTruckUnloadStorageIndex;

    protected override int? NextStorageToTake()
    {
        if (!Vehicle.IsIdle || Vehicle.Id >= Trucks) return null;
        var fleet = Vehicle.Fleet.Vehicles;
        int before = 0;
        for (int i = Vehicle.Id + 1; i < Math.Min(fleet.Count, Trucks); i++)
            if (fleet[i].IsIdle) before++;
        return BestToTake(fields.GetStorageToTakeList(), others: before);
    }

    protected override float? RankToTake(int storage) => fields.ItemsInStorage(storage) >= 1 && !IsLoadedByOther(storage) ? -storage : null;

    protected override void OnUnload()
    {
        base.OnUnload();
        onUnload();
    }
}
