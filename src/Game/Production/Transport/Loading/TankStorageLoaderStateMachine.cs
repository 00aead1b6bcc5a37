/*
 * Supplies the road places for the base class, which chooses depot zones and tanks and moves the
 * boxes; every depot zone shares one loading place, while tanks have their own.
 */
namespace Velmora.Game;

/// <summary>Brings boxes to one tank after the other.</summary>
public sealed class TankStorageLoaderStateMachine(TransportController loader, IBoxesDepotStorages depot, ISyrupTankStorages tanks)
    : StoreLoaderStateMachine<TankStorageLoaderView>(loader, isTruck: false, depot, tanks)
{
    public override int ParkingPlace => CommonData.TankLoaderParkIndex;

    protected override int LoadingPlace => CommonData.TankLoaderLoadIndex;

    protected override int UnloadingPlace => CommonData.TankLoaderUnloadIndexes[Destination];

    protected override bool CanUnloadSeveralTimes => true;
}
