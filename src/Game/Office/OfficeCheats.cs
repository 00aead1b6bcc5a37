/*
 * Builds the debug tab that puts modules and recipes into the office. The two bulk buttons go
 * through Add straight to the collection, while the selector goes through the inventory interface
 * with an empty source.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The office's tab of the debug menu.</summary>
internal sealed class OfficeCheats(OfficeCollection office, OfficeReports reports, IPlayerOfficeInventory inventory)
{
    private static readonly Colour Green = new(0, 255, 0), Magenta = new(255, 0, 255), Red = new(255, 0, 0);

    public CheatTab Tab => new("Office",
        new ButtonCheatItem("Add 3of modules", () => Add(UncraftedModules, 3), Green),
        new ButtonCheatItem("Add every recipe", () => Add(office.Data.ModuleRecipeData.Keys, 1), Magenta),
        new ButtonCheatItem("CLEAR ALL", office.Clear, Red),
        new SelectorCheatItem("Add item", [.. office.Data.ModuleData.Keys.Union(office.Data.ModuleRecipeData.Keys).Order(StringComparer.Ordinal)],
            id => inventory.CollectPlayerOfficeModuleItem("", id, 1), "", ResetOptionsOnCallback: true));

    /// <summary>
    /// Subtracts the items that recipes make from all module ids, which leaves the modules that no
    /// recipe leads to.
    /// </summary>
    private IEnumerable<string> UncraftedModules =>
        office.Data.ModuleData.Keys.Except(office.Data.ModuleRecipeData.Select(static recipe => recipe.ItemID));

    private void Add(IEnumerable<string> ids, int count)
    {
        foreach (string id in ids)
        {
            // Marks the id as told before it arrives, so a later Collected for it finds the entry
            // and sends nothing.
            reports.PassOver(id);
            office.Add(id, count);
        }
    }
}
