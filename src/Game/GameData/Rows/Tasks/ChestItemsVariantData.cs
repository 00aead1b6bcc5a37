namespace Velmora.Game;

/// <summary>One set of the game of chests, with its chance in percent. Sets and results are found by their place, from 1.</summary>
public sealed class ChestItemsVariantData : IGDDDataTypeInt
{
    public int ItemSet;
    public float PercentItemSet;
    public ChestItemVariantCollectionData[] ChestItemVariantCollectionData = [];

    public int ID => ItemSet;
}

/// <summary>One result of a set, with its chance in percent.</summary>
public sealed class ChestItemVariantCollectionData
{
    public int Result;
    public float PercentResult;
    public ChestItemSequenceData[] ItemSequence = [];
}

/// <summary>What the next chest holds.</summary>
public sealed class ChestItemSequenceData
{
    public ItemType Item;
}

/// <summary>What lies in the chests.</summary>
public enum ItemType
{
    Key,
    Quantity,
    Rare,
}
