namespace Velmora.Game;

/// <summary>
/// The warehouse's manager sells what takes the most room, as much of it as his level allows, and not the same kind twice while there is a full
/// order of another: a kind that is never sold would fill the warehouse, and stop the lines that make it.
/// </summary>
/// <param name="promised">Pieces of a kind that the player's own orders wait for. They are not his to sell.</param>
internal sealed class ManagerOrderGeneration(WarehouseStock stock, MarketPrice market, IStorageManager manager, Func<ProductType, int> promised)
{
    private ProductType? _last;

    /// <summary>Null when there would be nothing in it.</summary>
    public ManagerOrder? GetManagerOrder()
    {
        var type = ProductType.ProductType1;
        foreach (var other in WarehouseStock.Kinds)
            if (RankOf(other).CompareTo(RankOf(type)) > 0) type = other;

        int count = Math.Min(Spare(type), MostOf(type));
        if (count < 1) return null;
        _last = type;
        return new ManagerOrder(count, type, market.Roll(count, type) * manager.Modifier);
    }

    private (bool IsNext, float Weight) RankOf(ProductType type)
    {
        int count = Spare(type);
        return (type != _last && count >= MostOf(type), FinishedProductStorage.ConvertCountToWeight(count, type));
    }

    private int Spare(ProductType type) => stock.Count(type) - promised(type);

    private int MostOf(ProductType type) => FinishedProductStorage.ConvertWeightToCount(manager.StorageModifier2, type);
}
