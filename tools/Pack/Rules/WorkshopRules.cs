/*
 * Takes the names of the blueprints as the measure for the tables around them: upgrades, trade
 * posts and managers are expected under those same names. Then the numbering within each row is
 * checked, for stages, levels and trees alike. Last comes the search for paying places that no
 * income tree covers.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Blueprints, the trade posts that belong to them, and the trees.</summary>
internal static class WorkshopRules
{
    /// <summary>What a payment multiplies by the tree of its place; without that tree it would fail.</summary>
    private static readonly string[] Paying = ["Pickers", "line1", "line2", "line3", .. MachineRules.Machines];

    public static void Check(Inspector tables)
    {
        tables.ExpectRows<WorkshopBlueprintData>("BasePrint");
        string[] prints = [.. tables.All<WorkshopBlueprintData>().Select(static print => print.Name)];
        tables.ExpectRows<BlueprintUpgradeData>(prints);
        tables.ExpectRows<ParkTradePostData>(prints);
        tables.ExpectRows<ParkManagerData>(prints.Select(static print => print + ".Manager"));
        foreach (var print in tables.All<WorkshopBlueprintData>())
        {
            tables.Expect(print.Stages.Length > 0, print, nameof(print.Stages), "There is nothing to build.");
            // Stage indexes 0, 1, 2 are handed over as 1, 2, 3; the levels below go in unshifted.
            tables.ExpectCount(print.Stages, static stage => stage.StageIndex + 1, nameof(WorkshopBlueprintStage.StageIndex));
        }
        foreach (var row in tables.All<BlueprintUpgradeData>())
            tables.ExpectCount(row.LevelData, static level => level.Level, nameof(BlueprintLevelUpgradeData.Level));
        foreach (var row in tables.All<ParkTradePostData>())
            tables.ExpectCount(row.LevelData, static level => level.Level, nameof(ParkTradePostLevelData.Level));

        var trees = tables.All<TreeData>();
        foreach (var tree in trees) tables.ExpectCount(tree.LevelDatas, static level => level.Level, nameof(TreeLevelData.Level));
        foreach (string place in Paying.Except(trees.Where(static tree => tree.Effect == TreeEffectType.Income).Select(static tree => tree.Entity)))
            tables.Expect(false, typeof(TreeData), nameof(TreeData.Entity), $"No tree helps {place}.");
    }
}
