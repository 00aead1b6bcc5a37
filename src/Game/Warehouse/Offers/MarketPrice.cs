namespace Velmora.Game;

/// <summary>What a client pays before any bonus: the worth of the pieces, and a markup that luck makes larger or smaller.</summary>
internal sealed class MarketPrice(WarehouseDataContainer data, WarehouseStock stock)
{
    private readonly OrderProductPriceModifierData[] _luck = [.. data.OrderProductPriceMods.OrderBy(static row => row.Number)];

    public double Roll(int count, ProductType type)
    {
        double piece = stock.PiecePrice(type);
        double markup = data.OrdersBasicGameData[0].OrderedProductPriceMarkupData.OrderPriceMarkup;
        return (piece + piece * markup / 100 * GetRandomPriceMod()) * count;
    }

    private float GetRandomPriceMod() => PercentDraw.Among(_luck, static row => row.Chance).Modifier;
}
