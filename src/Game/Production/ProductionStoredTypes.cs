/*
 * Pairs the snapshot classes of fields, workers, depot, pit, tanks, machines and vehicles with a
 * type name as text and, for the classes that have one, a list of member names. It is a fixed
 * table without logic of its own. The names are plain strings, so the compiler does not notice
 * when a member is renamed in its class and not here.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How fields, machines and vehicles lie in files.</summary>
internal static class ProductionStoredTypes
{
    /// <summary>
    /// A collection and its element have an entry each: BoxesDepotSnapshots lists only "Snapshots",
    /// while BoxesDepotSnapshot lists "BoxesInStorage ID", its own field first and then the ID that
    /// it inherits. The two Controllers entries name no members. Names are parted by blanks, and in
    /// the last entry also by a line break between Speed and Moving, so a reader of these lists has
    /// to split at both.
    /// </summary>
    public static readonly StoredType[] All =
    [
        StoredType.Of<FieldsSnapShots>("Data.Snapshots.FieldsSnapShots", "Snapshots"),
        StoredType.Of<FieldSnapshot>("Data.Snapshots.FieldSnapshot", "BoxesInStorage BushesSnapShots ID"),
        StoredType.Of<BushesSnapshots>("Data.Snapshots.BushesSnapshots", "Snapshots"),
        StoredType.Of<BushSnapshot>("Data.Snapshots.BushSnapshot",
            "BushState BushParameters GrowingEndTime RipeningEndTime CurrentBushModelID NewBushModelID ID"),
        StoredType.Of<BerryBushState>("Controllers.BerryBushState"),
        StoredType.Of<BerryBushesParameters>("Controllers.BerryBushesParameters"),
        StoredType.Of<FieldsWorkersSnapshots>("Data.Snapshots.FieldsWorkersSnapshots", "Level Snapshots"),
        StoredType.Of<FieldWorkerSnapshot>("Data.Snapshots.FieldWorkerSnapshot",
            "PositionX PositionY PositionZ RemainingWorkTime BushFieldID BushID ID"),
        StoredType.Of<BoxesDepotSnapshots>("Data.Snapshots.BoxesDepotSnapshots", "Snapshots"),
        StoredType.Of<BoxesDepotSnapshot>("Data.Snapshots.BoxesDepotSnapshot", "BoxesInStorage ID"),
        StoredType.Of<CapsuleStorageSnapshots>("Data.Snapshots.CapsuleStorageSnapshots", "Snapshots"),
        StoredType.Of<CapsuleStorageSnapshot>("Data.Snapshots.CapsuleStorageSnapshot", "CurrentLoad ID"),
        StoredType.Of<RecyclingSnapshot>("Data.Snapshots.RecyclingSnapshot", "Snapshots"),
        StoredType.Of<SyrupTankSnapshot>("Data.Snapshots.SyrupTankSnapshot",
            "HasProductInProgress CapsuleInstorage BoxesInTank Level OptimizationLevel ID"),
        StoredType.Of<ManufacturerSnapshots>("Data.Snapshots.ManufacturerSnapshots", "Snapshots"),
        StoredType.Of<ManufacturerSnapshot>("Data.Snapshots.ManufacturerSnapshot",
            "StateName HasProductsInProgress CapsulesStored StoredFinishedProduct Level OptimizationLevel LoadedProduct ID"),
        StoredType.Of<TransportSnapshots>("Data.Snapshots.TransportSnapshots", "RemainingActiveTime Level Snapshots"),
        StoredType.Of<TransportSnapshot>("Data.Snapshots.TransportSnapshot", "CurrentLoad FinishedProducts Data _rotationArray ID"),
        StoredType.Of<MovingEntityData>("Data.MovingEntityData", """
            StateName StartIndex DestinationIndex CurrentIndex DestinationEntityId ActiveDuration DistanceTravelled Speed
            Moving
            """),
    ];
}
