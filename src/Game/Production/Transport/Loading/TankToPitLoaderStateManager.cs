namespace Velmora.Game;

/// <summary>Collects capsules at one tank after the other, as many as the pit has room for.</summary>
public sealed class TankToPitLoaderStateManager(TransportController loader, ISyrupTankStorages tanks, IPitStorage pit)
    : StoreLoaderStateMachine<TankToPitLoaderView>(loader, isTruck: true, tanks, pit)
{
    public override int ParkingPlace => CommonData.ParkingIndex;

    public override int CargoToTake => Math.Min(base.CargoToTake, Math.Max(0, pit.GetStorageAvailableSpace(0) - Vehicle.CurrentLoad));

    protected override int LoadingPlace => CommonData.TankIndex[Destination];

    protected override int UnloadingPlace => CommonData.PitIndex;

    protected override bool CanLoadSeveralTimes => true;
}
