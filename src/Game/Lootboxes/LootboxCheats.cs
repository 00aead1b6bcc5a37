/*
 * Builds the debug tab whose buttons open boxes through the same ILootboxes.Open as the game. Each
 * press therefore really grants the loot, counts the opening and shifts the weights. The last
 * button calls the action handed in by the controller, which clears the weights and saves.
 */
namespace Velmora.Game;

/// <summary>The tab of the debug menu that opens any box.</summary>
internal static class LootboxCheats
{
    public static CheatTab Tab(ILootboxes lootboxes, Action flushWeights)
    {
        return new("Lootboxes",
            Opening("Open free lootbox", LootboxesType.FreeLootbox),
            Opening("Open Premium lootbox", LootboxesType.PremiumLootbox),
            Opening("Open Sales lootbox", LootboxesType.SalesLootbox),
            Opening("Open Recipe lootbox fast", LootboxesType.RecipeLootbox, noAnim: true),
            Opening("Open Recipe lootbox fast X10", LootboxesType.RecipeLootbox, noAnim: true, times: 10),
            Opening("Open legendary", LootboxesType.LegendaryLootbox),
            Opening("Open module small box", LootboxesType.ModuleSmallLootbox),
            Opening("Open module big box", LootboxesType.ModuleBigLootbox),
            Opening("Open ModuleExLootbox", LootboxesType.ModuleExLootbox),
            Opening("Open trees rare lootbox", LootboxesType.TreesRareLootbox),
            Opening("Open trees epic lootbox", LootboxesType.TreesEpicLootbox),
            Opening("Open pm lootbox", LootboxesType.PMLootbox),
            Opening("Open ModuleXSLootbox", LootboxesType.ModuleXSLootbox),
            new ButtonCheatItem("Flush dynamic weights", flushWeights));

        // The name of the enum value serves as the box ID, so it must exist in the lootbox data,
        // or the roll throws when the button is pressed. Ten times means ten separate boxes, each
        // granted by itself.
        ButtonCheatItem Opening(string name, LootboxesType kind, bool noAnim = false, int times = 1) => new(name, () =>
        {
            for (int i = 0; i < times; i++) lootboxes.Open($"{kind}", LootboxActionBy.free, null, noAnim);
        });
    }
}
