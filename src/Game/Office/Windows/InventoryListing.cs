/*
 * Decides what each inventory tab lists, how it is ordered and which tabs deserve attention. It
 * keeps only the sorting order and the excluded filter values, and reads everything else from the
 * office collection whenever it is asked. CellsOf is the way out to the window: it turns modules,
 * recipes or pets into cells. Filters and sorting order touch the modules tab alone. The queries
 * are lazy, so a result reflects the state at the time it is enumerated.
 */
namespace Velmora.Game;

public enum PlayerOfficeInventoryWindowTab
{
    Modules,
    Craft,
    Pets,
}

public enum PlayerOfficeInventorySortingOrder
{
    /// <summary>By rarity, then by level.</summary>
    Default,
    /// <summary>
    /// By level, then upgrade points, rarity and row, all descending: a module of level 5 precedes
    /// one of level 4 whatever their rarities.
    /// </summary>
    ByLevel,
}

public enum PlayerOfficeInventoryFilteringType
{
    Rarity,
    EquippedSlot,
    Set,
}

/// <summary>Says which things the tabs of the inventory show, and in which order.</summary>
public sealed class InventoryListing(OfficeCollection office)
{
    /// <summary>
    /// Holds what is switched off, so an empty set lets everything through. The type is part of the
    /// entry because equal ids may occur under different types.
    /// </summary>
    private readonly HashSet<(PlayerOfficeInventoryFilteringType, string)> _excluded = [];

    public OfficeCollection Office => office;

    public PlayerOfficeInventorySortingOrder SortingOrder { get; set; }

    /// <summary>Those that pass the filters.</summary>
    public IEnumerable<PlayerOfficeModuleItem> Modules => SortingOrder == PlayerOfficeInventorySortingOrder.ByLevel
        ? Filtered.OrderByDescending(module => (module.Level, module.UpgradePoints, module.Rarity, RowOf(module)))
        : Filtered.OrderByDescending(static module => (module.Rarity, module.Level)).ThenBy(module => (RowOf(module), module.UpgradePoints));

    /// <summary>
    /// A module must pass all three filters. Rarity and slot are compared by their enum names, so
    /// the ids given to ToggleFilter have to be spelled the same way.
    /// </summary>
    private IEnumerable<PlayerOfficeModuleItem> Filtered => office.Modules.Where(module =>
        Includes(PlayerOfficeInventoryFilteringType.Rarity, $"{module.Rarity}")
        && Includes(PlayerOfficeInventoryFilteringType.EquippedSlot, $"{module.SlotType}")
        && Includes(PlayerOfficeInventoryFilteringType.Set, module.SetName));

    public bool Includes(PlayerOfficeInventoryFilteringType type, string id) => !_excluded.Contains((type, id));

    public void ToggleFilter(PlayerOfficeInventoryFilteringType type, string id)
    {
        // Remove returns false when the entry was not there, and only then is it added; calling
        // this twice restores the first state.
        if (!_excluded.Remove((type, id))) _excluded.Add((type, id));
    }

    public void ClearFilters() => _excluded.Clear();

    /// <summary>
    /// Looks at the whole collection, so a new module counts even while a filter hides it.
    /// Duplicate recipes are checked once per id.
    /// </summary>
    public bool CallsForAttention(PlayerOfficeInventoryWindowTab tab) => tab switch
    {
        PlayerOfficeInventoryWindowTab.Modules => office.Modules.Any(static module => module.IsNew),
        PlayerOfficeInventoryWindowTab.Craft => office.Recipes.DistinctBy(static recipe => recipe.ID).Any(office.CanRecipeBeCrafted),
        _ => office.Pets.Any(static pet => pet.IsNew),
    };

    /// <summary>
    /// Pets that are unlocked come first; the sort is stable, so within each half they keep the
    /// collection's order.
    /// </summary>
    public IEnumerable<OfficeCell> CellsOf(PlayerOfficeInventoryWindowTab tab) => tab switch
    {
        PlayerOfficeInventoryWindowTab.Modules =>
            Modules.Select(static module => OfficeCell.Of(module) with { IsSelected = module.IsEquipped, IsMarked = module.IsNew }),
        PlayerOfficeInventoryWindowTab.Craft => RecipeCells(),
        _ => office.Pets.OrderByDescending(static pet => pet.IsUnlocked)
            .Select(static pet => OfficeCell.Of(pet) with { IsSelected = pet.IsEquipped, IsMarked = pet.IsNew }),
    };

    /// <summary>
    /// The place in the data table settles ties: lower rows come first in the default order, higher
    /// rows first when sorting by level.
    /// </summary>
    private int RowOf(PlayerOfficeModuleItem module) => office.Data.ModuleData.IndexOf(module.ID);

    /// <summary>A stack for each recipe that is held, those that can be crafted first; then the shadows of all others.</summary>
    private IEnumerable<OfficeCell> RecipeCells()
    {
        // Grouping by id turns duplicates into one stack, whose count becomes the "×" plate.
        var held = office.Recipes.ToLookup(static recipe => recipe.ID);
        // Going through the data's keys rather than the held recipes gives a fixed order and also
        // yields those not held.
        var ids = office.Data.ModuleRecipeData.Keys;
        var stacks = ids.Where(held.Contains).Select(id => OfficeCell.Of(held[id].First()) with
        {
            Plate = Phrase.Plain("×{0}", held[id].Count()),
            IsMarked = office.CanRecipeBeCrafted(held[id].First()),
        });
        var missing = ids.Where(id => !held.Contains(id)).Select(static id => OfficeCell.Missing(OfficeWords.IconOf(id)));
        // The sort is stable, so each part keeps the data's order. With A held once, B held three
        // times and craftable, and C not held, the result is B, A, C.
        return stacks.OrderByDescending(static cell => cell.IsMarked).Concat(missing);
    }
}
