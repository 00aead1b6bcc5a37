namespace Velmora.Game;

/// <summary>Automatic sales take what needs the most room, and as much of it as the manager's level allows.</summary>
internal sealed class ManagerOrderGeneration(WarehouseStock stock, MarketPrice market, IStorageManager manager)
{
    /// <summary>Null when there would be nothing in it.</summary>
    public ManagerOrder? GetManagerOrder()
    {
        var type = ProductType.ProductType1;
        foreach (var other in WarehouseStock.Kinds)
            if (WeightOf(other) > WeightOf(type)) type = other;

        int count = Math.Min(stock.Count(type), FinishedProductStorage.ConvertWeightToCount(manager.StorageModifier2, type));
        return count < 1 ? null : new ManagerOrder(count, type, market.Roll(count, type) * manager.Modifier);
    }

    private float WeightOf(ProductType type) => FinishedProductStorage.ConvertCountToWeight(stock.Count(type), type);
}
