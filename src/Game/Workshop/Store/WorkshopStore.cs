/*
 * Keeps the workshop's unified products and its two building materials, and limits deliveries by
 * the room for each. CollectMaterials is the common way in and out: Spend sends negative counts
 * through it, while purchases go around the limit. Beside the stock runs a count for the current
 * order, which BeginOrder sets to the stock; additions raise it and spending leaves it alone.
 * Changed follows deliveries, purchases and spending, but not BeginOrder.
 */
namespace Velmora.Game;

/// <summary>What the finished workshop has to build with, and how much room there is for it.</summary>
/// <param name="products">Unified.</param>
internal sealed class WorkshopStore(
    IDataBase db, DbValue<float> products, BuildMaterials materials,
    WorkshopBasicGameData.Capacity room, IStorageManager manager, ITaskBehaviour tasks)
{
    private readonly DbValue<float> _orderCollectedMaterials = new(db, "workshop.orderCollectedMaterials", 0, SaveType.CityDependent);

    public event Action? Changed;

    /// <summary>
    /// The cast cuts the fraction, so 7.9 products count as 7 for whatever reads the stock.
    /// </summary>
    public MaterialAmounts Stock => new((int)products.Value, materials.First.Stock, materials.Second.Stock);

    /// <summary>The stock without what was bought or won.</summary>
    public MaterialAmounts Collected => new((int)products.Value, materials.First.Collected, materials.Second.Collected);

    /// <summary>What was there when the current order began, and all that has come since; stages take nothing from it.</summary>
    public MaterialAmounts ForOrder => new((int)_orderCollectedMaterials.Value, materials.First.ForOrder, materials.Second.ForOrder);

    /// <summary>
    /// Worked out anew at each read, so a changed storage modifier holds at once. The base for
    /// products is in panels and is turned into units here; the modifier is added as units already.
    /// </summary>
    public MaterialAmounts Capacity => new(
        manager.StorageModifier1 + WorkshopBehaviour.UnitsInPanel * room.Base,
        room.Material1 + manager.StorageModifier2,
        room.Material2 + manager.StorageModifier3);

    /// <summary>Takes a delivery as far as it fits; a negative count takes something out.</summary>
    public void CollectMaterials(ProductType type, int count)
    {
        // What is no building material is turned into units; a type that UnitsOf does not know
        // gives 0, which AddProducts ignores.
        if (materials[type] is not { } material) AddProducts(count * UnitsOf(type), Capacity.Products);
        else if (count < 0) material.Spend(-count, Capacity[type]);
        else if (count > 0 && material.Collect(count, Capacity[type])) ReportToTasks(material, count);
        // Raised even when nothing fitted or the count was 0.
        Changed?.Invoke();
    }

    public void AddPurchasedMaterials(ProductType type, int count)
    {
        // Products cannot be bought this way: they are ignored, and Changed stays silent.
        if (materials[type] is not { } material) return;
        material.AddPurchased(count);
        ReportToTasks(material, count);
        Changed?.Invoke();
    }

    public void Spend(MaterialAmounts amounts)
    {
        // Each type is taken by a call of its own, so Changed is raised three times and its
        // listeners see a stock that is only partly spent after the first two. Too large an amount
        // stops at 0 without a report.
        foreach (var type in MaterialAmounts.Types) CollectMaterials(type, -amounts[type]);
    }

    public void BeginOrder()
    {
        _orderCollectedMaterials.Save(Stock.Products);
        materials.First.BeginOrder();
        materials.Second.BeginOrder();
    }

    public bool IsMaterialsAtMax(ProductType type) => type switch
    {
        ProductType.ProductType1 or ProductType.ProductType2 or ProductType.ProductType3 => products.Value >= Capacity.Products,
        ProductType.BuildMaterial1 or ProductType.BuildMaterial2 => Stock[type] >= Capacity[type],
        _ => false,
    };

    /// <summary>Whatever the room.</summary>
    public void CheatCollectUnifiedProduct(int amount)
    {
        AddProducts(amount, int.MaxValue);
        Changed?.Invoke();
    }

    private static int UnitsOf(ProductType type) => type switch
    {
        ProductType.ProductType1 => WorkshopBehaviour.UnitsInPanel,
        ProductType.ProductType2 or ProductType.ProductType3 or ProductType.UnifiedProduct => 1,
        _ => 0,
    };

    private void AddProducts(int units, int limit)
    {
        if (units == 0) return;
        // With 18 in stock and room for 20, a delivery of 5 ends at 20 and 3 are lost. The order's
        // count has the same limit but ignores spending: at a stock of 5 and a count of 15, a
        // delivery of 8 gives 13 and 20.
        products.Save(Math.Clamp(products.Value + units, 0, limit));
        if (units > 0) _orderCollectedMaterials.Save(Math.Min(_orderCollectedMaterials.Value + units, limit));
    }

    /// <summary>
    /// The tasks get the full count sent, even if only a part of it fitted.
    /// </summary>
    private void ReportToTasks(BuildMaterial material, int count) =>
        tasks.ProcessActiveTaskChange(TaskType.Collect, Progression.WorkProduct, material.TaskName, count);
}
