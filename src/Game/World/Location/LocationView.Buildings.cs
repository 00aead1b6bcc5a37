/*
 * Answers requests for buildings from fields that the other part of this class holds. Machines are
 * picked from their collections by index, while tanks and storage bays are asked of the objects
 * that own them.
 */
namespace Velmora.Game;

/// <summary>Hands each controller its piece of the location.</summary>
public sealed partial class LocationView
{
    /// <summary>
    /// The id is that of the production line, counted from 0, so the three machines of one line
    /// must sit at the same index of their collections.
    /// </summary>
    public ManufacturerView GetOvenManufacturerView(int id) => _ovenManufacturerViews[id];

    public ManufacturerView GetSlicingManufacturerView(int id) => _slicingManufacturerViews[id];

    public ManufacturerView GetTemperingManufacturerView(int id) => _temperingManufacturerViews[id];

    public RecyclingTankView GetRecyclingTankView(int id) => _recyclingTanksBase.GetTankView(id);

    public void SetIsSecondTankBuilt(bool value) => _recyclingTanksBase.SetIsSecondTankBuilt(value);

    public RecyclingBoxStorageView GetRecyclingBoxStorageView(int id) => _recyclingBoxesStoragesViews.GetStorageView(id);

    public CapsuleStorageView GetCapsuleStorageView(int id) => _capsuleStoragesViews.GetStorageView(id);

    public WarehouseView GetWarehouseView() => _warehouseView;

    public WorkshopView? GetWorkshopView() => _workshopView;

    /// <summary>Not every location has a board.</summary>
    public DiceGameRoot? GetDiceGameRoot() => _diceGameRoot;

    /// <summary>Only the factory has the chests.</summary>
    public MiniGameRoot? GetMiniGameRoot() => _miniGameRoot;

    public HelicopterAnimations? GetAddBerriesHelicopter() => _addBerriesHelicopter;
}
