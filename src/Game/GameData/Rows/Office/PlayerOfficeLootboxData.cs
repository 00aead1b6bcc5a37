namespace Velmora.Game;

/// <summary>A lootbox of office equipment.</summary>
public sealed class PlayerOfficeLootboxData : IGDDDataTypeString
{
    public LootboxesType LootboxID;

    /// <summary>Pieces in a box.</summary>
    public int ModuleCount;
    public PlayerOfficeLootboxDataItem[] LootboxItems = [];

    public string ID => LootboxID.ToString();
}

/// <summary>One set that a piece may belong to.</summary>
public sealed class PlayerOfficeLootboxDataItem
{
    public string NameSet = "";
    public float WeightSet;
    public PlayerOfficeLootboxSetItemsData[] SetItems = [];
}

/// <summary>One piece of a set.</summary>
public sealed class PlayerOfficeLootboxSetItemsData
{
    public string EntityID = "";
    public float BaseWeight;
}
