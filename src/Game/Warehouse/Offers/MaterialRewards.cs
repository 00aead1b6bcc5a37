/*
 * Builds a material order from a piece count and a product type. CreateOrder lets a test switch
 * choose between ByShare and ByCount, which each return a material and an amount, and then applies
 * the legend and tree effects. ByCount may draw through InTurns, which saves its state, so even an
 * order that is dropped moves the later draws.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// How much building material an order pays: by its number of pieces, or by its share of the warehouse. A legend and the trees add to both.
/// </summary>
internal sealed class MaterialRewards(WarehouseDataContainer data, WarehouseStock stock, MaterialDraw draw)
{
    private static readonly string[] Grades = ["low", "mid", "big"];

    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private ITrees _trees = null!;

    public WorkshopMaterialOrder CreateOrder(int count, ProductType type)
    {
        var (material, amount) = data.IsWorkshopOrderNewCalculationInTest ? ByShare(count, type) : ByCount(count, type);
        // The amount enters only through this product, so an effect of 1 keeps it whole. The cast
        // drops fractions: 1.25 times 10 gives 12.
        int ofLegend = (int)(_vipManagers.GetVipMangerEffect1ByType(VipManagerType.MaterialOrder) * amount);
        int ofTrees = (int)_trees.GetTreeEffect(material.ToString(), TreeEffectType.Material);
        return new WorkshopMaterialOrder(count, type, ofLegend + ofTrees, material);
    }

    private (ProductType Material, int Amount) ByCount(int count, ProductType type)
    {
        var material = data.IsWorkshopOrderDynamicWeightsInTest ? draw.InTurns() : draw.WhereThereIsRoom();
        return (material, data.WorkshopMaterialsCount[WorkshopMaterialOrder.NumberOf(material)].GetProductCountFor(type, count));
    }

    private (ProductType Material, int Amount) ByShare(int count, ProductType type)
    {
        // The row must match the capacity exactly; a capacity without a row throws.
        int capacity = stock.TotalCapacity;
        var band = Array.Find(data.WorkshopMaterialsCountNew[(int)type + 1].MaterialsData, band => band.MaxProduct == capacity)
            ?? throw new InvalidOperationException($"MaxProduct field value for {capacity} not found");
        float weight = FinishedProductStorage.ConvertCountToWeight(count, type);
        float percent = weight * 100 / capacity;
        // Both borders belong to the outer grades: with 30 and 60, 30 is low, 45 mid and 60 big.
        int grade = percent <= band.LowPercent ? 0 : percent < band.BigPercent ? 1 : 2;
        var material = draw.ByChance();
        int amount = band.GetRewardAmount(grade, material == ProductType.BuildMaterial1);

        Journal.Milestone(FormattableString.Invariant($"""
            GENERATED WORKSHOP ORDER, DATA:
            rolled product count: {count}
            actual product count: {weight}
            warehouse capacity: {capacity}
            ratio: {percent:0.0}%
            grade: {Grades[grade]}
            rolled reward {material}: {amount}
            """));
        return (material, amount);
    }
}
