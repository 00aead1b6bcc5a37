using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What clients ask for: mostly what is in stock, and first what the factory is about to stop making.</summary>
internal sealed class OrderDemand(WarehouseDataContainer data, WarehouseStock stock)
{
    private const ProductType Panels = ProductType.ProductType1, Slices = ProductType.ProductType2, Tempered = ProductType.ProductType3;

    /// <summary>So many pieces are asked for with such a chance, in per cent.</summary>
    private sealed record Size(int Count, float Chance);

    [Inject] private IGetManufacturer _machines = null!;

    public ProductType GetProductType()
    {
        var chances = data.OrdersBasicGameData[0].OrderProbabilitiesData;
        float roll = Chance.Shared.Value * 100;

        if (AllLinesMake(Tempered)) return InStock(Slices) ? Slices : Tempered;
        if (Makes(0, Tempered)) return InStock(Panels) ? Panels : Either(Slices, Tempered, roll <= chances.Product2ChanceWithLine3Built);
        if (AllLinesMake(Slices)) return InStock(Panels) ? Panels : Slices;
        return Makes(0, Slices) ? Either(Panels, Slices, roll <= chances.Product1ChanceWithLine2Built) : Panels;
    }

    /// <summary>Drawn among the sizes that the stock can fill, which the table lists first.</summary>
    public int GetProductCount(ProductType type)
    {
        int capacity = stock.TotalCapacity;
        if (!data.OrderProductData.ContainsIndex(capacity)) return 1;
        var sizes = Array.ConvertAll(data.OrderProductData[capacity].OrderProductDataItems, item => SizeOf(item, type));
        if (sizes.Length == 0) return 1;

        int stored = stock.Count(type);
        float tooLarge = sizes.Where(size => size.Count > stored).Sum(static size => size.Chance);
        return PercentDraw.Among(sizes, static size => size.Chance, 100 - tooLarge).Count;
    }

    private static Size SizeOf(OrderProductDataItem item, ProductType type) => type switch
    {
        Panels => new(item.Product1Count, item.Product1CountChance),
        Slices => new(item.Product2Count, item.Product2CountChance),
        _ => new(item.Product3Count, item.Product3CountChance),
    };

    /// <summary>The roll decides only while both are in stock; with neither it is the finer one.</summary>
    private ProductType Either(ProductType coarse, ProductType fine, bool rolledCoarse) =>
        InStock(coarse) && (!InStock(fine) || rolledCoarse) ? coarse : fine;

    private bool InStock(ProductType type) => stock.Count(type) > 0;

    private bool AllLinesMake(ProductType type) => Makes(0, type) && Makes(1, type) && Makes(2, type);

    private bool Makes(int line, ProductType type) => _machines.GetManufactureController(type)?.Manufacturer(line) is not null;
}
