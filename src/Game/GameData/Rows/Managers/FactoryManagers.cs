namespace Velmora.Game;

/// <summary>The manager of one machine: multiplies its income.</summary>
public sealed class ManufacturerManagerData : ManagerData<ManufacturerManagerLevelData>;

public sealed class ManufacturerManagerLevelData : FactoryManagerLevelData
{
    public float Modifier = 1;
}

/// <summary>A manager of the workshop.</summary>
public sealed class WorkshopManagerData : ManagerData<WorkshopManagerLevelData>;

public sealed class WorkshopManagerLevelData : FactoryManagerLevelData
{
    public float Modifier = 1;
}

/// <summary>The manager of a fleet: its vehicles carry more and drive faster.</summary>
public sealed class TransportationManagerData : ManagerData<TransportationManagerLevelData>;

public sealed class TransportationManagerLevelData : FactoryManagerLevelData
{
    public int CapacityModifier;
    public float SpeedModifier = 1;
}

/// <summary>A manager of the warehouse or of the workshop's store: makes room for each of three products.</summary>
public sealed class StorageManagerData : ManagerData<StorageManagerLevelData>
{
    /// <summary>What all levels up to one have added to a stack of the warehouse.</summary>
    public int PlacesAdded(int stackId, int level)
    {
        int places = 0;
        foreach (var row in LevelData)
            if (row.AffectedStackId == stackId && row.Level <= level) places += row.StorageModifier1;
        return places;
    }
}

public sealed class StorageManagerLevelData : FactoryManagerLevelData
{
    public int StorageModifier1, StorageModifier2, StorageModifier3;

    /// <summary>The stack that grows at this level; -1 for none.</summary>
    public int AffectedStackId = -1;
    public float IncomeModifier = 1;
}

/// <summary>A manager of sales.</summary>
public sealed class SalesManagerData : ManagerData<SalesManagerLevelData>
{
    /// <summary>The tier from which the manager is to be had.</summary>
    public int AccessTier;
}

public sealed class SalesManagerLevelData : FactoryManagerLevelData
{
    public float Modifier = 1;
}

/// <summary>A legendary manager, whose effects reach the whole factory.</summary>
public sealed class VipManagerData : ManagerData<VipManagerLevelData>;

public sealed class VipManagerLevelData : FactoryManagerLevelData
{
    public float Effect1 = 1, Effect2 = 1;
}
