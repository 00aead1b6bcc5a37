namespace Velmora.Game;

/// <summary>The data of fields and the people who work there.</summary>
public sealed class BerryGenerationDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<StorageBasicData> Storages = new([]);
    public readonly StringKeyArray<BuildingsUpgradeData> BuildingsUpgrade = new([]);
    public readonly StringKeyArray<BuildingsData> Buildings = new([]);
    public readonly StringKeyArray<BerryFieldsData> BerryFieldPriceData = new([]);
    public readonly StringKeyArray<FieldWorkerData> FieldWorkers = new([]);
    public readonly StringKeyArray<WorkersPriceData> WorkersPriceData = new([]);
    public readonly TreeParametersData[] TreesData = [];
    public readonly StringKeyArray<ABTestData> ABData = new([]);

    public bool IsAccumulatedIncomeForWorkersInTest => ABData.IsOn("0.8.3", static row => row.A4);

    /// <summary>How many boxes wait at a field.</summary>
    public int FieldStorageCapacity => Storages["BerryFieldStorage"].MaxCapacity;

    /// <summary>Null for an unknown tree.</summary>
    public TreeParametersData? FindTree(string? id) => Array.Find(TreesData, tree => tree.TreeID == id);
}
