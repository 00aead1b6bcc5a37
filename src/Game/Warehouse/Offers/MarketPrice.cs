namespace Velmora.Game;

/// <summary>What a client pays before any bonus: the worth of the pieces, and a markup that luck makes larger or smaller.</summary>
internal sealed class MarketPrice(WarehouseDataContainer data, WarehouseStock stock)
{
    private readonly OrderProductPriceModifierData[] _luck = [.. data.OrderProductPriceMods.OrderBy(static row => row.Number)];

    public double Worth(int count, ProductType type) => stock.PiecePrice(type) * count;

    public double Roll(int count, ProductType type) => With(PercentDraw.Among(_luck, static row => row.Chance), count, type);

    /// <summary>What the best luck brings.</summary>
    public double Most(int count, ProductType type) => With(_luck.MaxBy(static row => row.Modifier)!, count, type);

    private double With(OrderProductPriceModifierData luck, int count, ProductType type)
    {
        double markup = data.OrdersBasicGameData[0].OrderedProductPriceMarkupData.OrderPriceMarkup;
        return Worth(count, type) * (1 + markup / 100 * luck.Modifier);
    }
}
