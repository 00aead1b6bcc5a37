namespace Velmora.Game;

/// <summary>How many building materials an order of so many products pays.</summary>
public sealed class WorkshopMaterialData : IGDDDataTypeInt
{
    /// <summary>1 or 2, as the material.</summary>
    public int MaterialID;

    /// <summary>With rising numbers of products.</summary>
    public WorkshopMaterialByCountData[] MaterialsData = [];

    public int ID => MaterialID;

    /// <summary>The value of the last threshold reached, and that of the first one before it.</summary>
    public int GetProductCountFor(ProductType type, int count)
    {
        int value = 0;
        foreach (var row in MaterialsData)
        {
            bool reached = (type == ProductType.ProductType1 ? row.GP1Count : row.GP2Count) <= count;
            if (!reached) return value >= 1 ? value : row.Value;
            value = row.Value;
        }
        return value;
    }
}

/// <summary>One threshold, for panels and for slices.</summary>
public sealed class WorkshopMaterialByCountData
{
    public int GP1Count, GP2Count, Value;
}
