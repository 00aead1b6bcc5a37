namespace Velmora.Game;

/// <summary>How many products an order asks for while the warehouse holds so many.</summary>
public sealed class OrderProductData : IGDDDataTypeInt
{
    public int StorageCapacity;
    public OrderProductDataItem[] OrderProductDataItems = [];

    public int ID => StorageCapacity;
}

/// <summary>A possible size of an order for each product, and how likely it is.</summary>
public sealed class OrderProductDataItem
{
    public int Product1Count;
    public float Product1CountChance;
    public int Product2Count;
    public float Product2CountChance;
    public int Product3Count;
    public float Product3CountChance;
}
