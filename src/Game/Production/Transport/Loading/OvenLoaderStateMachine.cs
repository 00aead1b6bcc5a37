namespace Velmora.Game;

/// <summary>Brings capsules to one oven after the other. The loader with the lower number goes first, to the pit and to the emptiest oven.</summary>
public sealed class OvenLoaderStateMachine(TransportController loader, IPitStorage pit, IOven ovens)
    : StoreLoaderStateMachine<OvenLoaderView>(loader, isTruck: true, pit, ovens)
{
    public override int ParkingPlace => CommonData.OvenLoaderParkingIndex[Vehicle.Id];

    protected override int LoadingPlace => CommonData.StorageLoadingIndex[Destination];

    protected override int UnloadingPlace => CommonData.OvenUnloadingIndex[Destination];

    protected override bool CanUnloadSeveralTimes => true;

    protected override int? NextStorageToTake() => Colleagues.CountLoadingBefore() == 0 ? base.NextStorageToTake() : null;

    protected override int? NextStorageToAdd() => ToAdd.Best(StoragesIn, CurrentStorageIn, Colleagues.CountLoadingBefore());

    protected override float? RankToAdd(int storage) => Colleagues.UnloadAt(storage) ? null : base.RankToAdd(storage);
}
