/*
 * Picks one of two materials from a pair of weights, in three ways that all end in Draw. ByChance
 * uses the fixed chances alone, WhereThereIsRoom sets the weight of a full material to 0, and
 * InTurns also carries weights and run counters from one draw to the next through the saved value.
 */
namespace Velmora.Game;

/// <summary>Draws which of the two building materials an order pays.</summary>
internal sealed class MaterialDraw(OrdersBasicGameData.BuildMaterialChances rules, DbValue<WorkshopDynamicWeights?> saved)
{
    private const ProductType First = ProductType.BuildMaterial1, Second = ProductType.BuildMaterial2;

    [Inject] private IWorkshop _workshop = null!;

    public ProductType ByChance() => Draw(rules.Product1Chance, rules.Product2Chance);

    public ProductType WhereThereIsRoom() => Draw(IfRoom(First, rules.Product1Chance), IfRoom(Second, rules.Product2Chance));

    /// <summary>Neither comes too often in a row, and the one that the workshop has less of is likelier.</summary>
    public ProductType InTurns()
    {
        // The weights are saved after the room check, so a 0 from a full store is what NextChances
        // reads next time.
        var weights = saved.Value ?? new();
        var (first, second) = NextChances(weights);
        weights.BuildMat1Chance = IfRoom(First, first);
        weights.BuildMat2Chance = IfRoom(Second, second);

        var material = Draw(weights.BuildMat1Chance, weights.BuildMat2Chance);
        // The drawn material's counter grows and the other falls to 0, so each counts an unbroken
        // run.
        weights.BuildMat1Counter = material == First ? weights.BuildMat1Counter + 1 : 0;
        weights.BuildMat2Counter = material == Second ? weights.BuildMat2Counter + 1 : 0;
        saved.Save(weights);
        return material;
    }

    private (float First, float Second) NextChances(WorkshopDynamicWeights weights)
    {
        // A run at its limit gives the other material the whole weight, before saved chances are
        // looked at.
        if (weights.BuildMat1Counter >= rules.BuildMat1MaxCounter) return (0, 100);
        if (weights.BuildMat2Counter >= rules.BuildMat2MaxCounter) return (100, 0);
        if (weights.BuildMat1Chance > rules.BuildMat1MinProbability && weights.BuildMat1Chance < rules.BuildMat1MaxProbability)
            return (weights.BuildMat1Chance, weights.BuildMat2Chance);

        // With base 50, modifier 2 and a lead of 5, the first gets 60 and the second 40.
        int lead = _workshop.GetCollectedMaterialByType(Second) - _workshop.GetCollectedMaterialByType(First);
        float first = rules.BuildMat1BaseWeight + rules.BuildMat1ProbabilityMod * lead;
        return (first, 100 - first);
    }

    private float IfRoom(ProductType material, float chance) => _workshop.GetStorageAvailableSpaceByType(material) > 0 ? chance : 0;

    private static ProductType Draw(float first, float second) => new[] { first, second }.RandomIndexFromProbabilities() == 0 ? First : Second;
}
