/*
 * Holds the tables for storages, orders and workshop materials, with switches read from the test
 * table. PrepareContainer fills the fields after construction, so nothing here may read them
 * earlier.
 */
namespace Velmora.Game;

/// <summary>The data of warehouse and orders.</summary>
public sealed class WarehouseDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly OrdersBasicGameData[] OrdersBasicGameData = [];
    public readonly OrderDelaySkipHardPriceData[] OrderDelaySkipData = [];
    public readonly StringKeyArray<StorageBasicData> Storages = new([]);
    public readonly StringKeyArray<OrderProductData> OrderProductData = new([]);
    public readonly StringKeyArray<OrderProductPriceModifierData> OrderProductPriceMods = new([]);
    public readonly StringKeyArray<WorkshopMaterialData> WorkshopMaterialsCount = new([]);
    /// <summary>
    /// Rows of a class of their own: tables are matched by class name, so this one and the older
    /// one are filled separately.
    /// </summary>
    public readonly StringKeyArray<WorkshopMaterialDataNew> WorkshopMaterialsCountNew = new([]);
    public readonly StringKeyArray<ABTestData> ABData = new([]);

    public int SaleOrdersCount => 3;

    public bool IsWorkshopOrderDynamicWeightsInTest => ABData.IsOn("0.7.3", static row => row.A2);

    /// <summary>
    /// The tutorial's IsBoostersByHardInTest reads this same cell.
    /// </summary>
    public bool IsWorkshopBoostersActiveInTest => ABData.IsOn("0.8.2", static row => row.A1);

    public bool IsWorkshopOrderNewCalculationInTest => ABData.IsOn("0.8.7", static row => row.A3);
}
