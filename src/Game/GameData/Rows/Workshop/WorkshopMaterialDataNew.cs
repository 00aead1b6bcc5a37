namespace Velmora.Game;

/// <summary>How many building materials an order of one product pays, by the size of warehouse and order.</summary>
public sealed class WorkshopMaterialDataNew : IGDDDataTypeInt
{
    /// <summary>From 1 to 3, as the product.</summary>
    public int TypeProduct;
    public WorkshopMaterialByCountDataNew[] MaterialsData = [];

    public int ID => TypeProduct;
}

/// <summary>The rewards while the warehouse holds so many products: one of a list for each size of order.</summary>
public sealed class WorkshopMaterialByCountDataNew
{
    public int MaxProduct;
    public ObjectArray<int> LowOrderBM1 = new(), MidOrderBM1 = new(), BigOrderBM1 = new();
    public ObjectArray<int> LowOrderBM2 = new(), MidOrderBM2 = new(), BigOrderBM2 = new();

    /// <summary>The shares of the warehouse up to which an order is low, and from which it is big.</summary>
    public int LowPercent, BigPercent;

    /// <param name="grade">0 for low, 1 for middle, 2 for big orders.</param>
    /// <param name="isBuildMaterial1">Which material.</param>
    public int GetRewardAmount(int grade, bool isBuildMaterial1) => ((grade, isBuildMaterial1) switch
    {
        (0, true) => LowOrderBM1,
        (1, true) => MidOrderBM1,
        (2, true) => BigOrderBM1,
        (0, false) => LowOrderBM2,
        (1, false) => MidOrderBM2,
        (2, false) => BigOrderBM2,
        _ => throw new ArgumentOutOfRangeException(nameof(grade), grade, null),
    }).Objects.RandomElement();
}
