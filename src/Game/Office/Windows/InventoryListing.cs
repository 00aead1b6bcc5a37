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
    private readonly HashSet<(PlayerOfficeInventoryFilteringType, string)> _excluded = [];

    public OfficeCollection Office => office;

    public PlayerOfficeInventorySortingOrder SortingOrder { get; set; }

    /// <summary>An empty slot for which the player wants something: what fits keeps its colours.</summary>
    public PlayerOfficeItemSlotType Sought { get; set; }

    /// <summary>Those that pass the filters.</summary>
    public IEnumerable<PlayerOfficeModuleItem> Modules => SortingOrder == PlayerOfficeInventorySortingOrder.ByLevel
        ? Filtered.OrderByDescending(module => (module.Level, module.UpgradePoints, module.Rarity, RowOf(module)))
        : Filtered.OrderByDescending(static module => (module.Rarity, module.Level)).ThenBy(module => (RowOf(module), module.UpgradePoints));

    /// <summary>How many the filters keep from sight.</summary>
    public int HiddenCount => office.Modules.Count - Filtered.Count();

    private IEnumerable<PlayerOfficeModuleItem> Filtered => office.Modules.Where(module =>
        Includes(PlayerOfficeInventoryFilteringType.Rarity, $"{module.Rarity}")
        && Includes(PlayerOfficeInventoryFilteringType.EquippedSlot, $"{module.SlotType}")
        && Includes(PlayerOfficeInventoryFilteringType.Set, module.SetName));

    public bool Includes(PlayerOfficeInventoryFilteringType type, string id) => !_excluded.Contains((type, id));

    public void ToggleFilter(PlayerOfficeInventoryFilteringType type, string id)
    {
        if (!_excluded.Remove((type, id))) _excluded.Add((type, id));
    }

    public void ClearFilters() => _excluded.Clear();

    /// <summary>What stands in a slot, or what could.</summary>
    public OfficeCell CellOf(PlayerOfficeItemSlotType slot) => office.EquippedIn(slot) is { } module ? OfficeCell.Of(module)
        : OfficeCell.Missing(slot.Icon()) with
        {
            CanBeFilled = HasFor(slot),
            Hint = Phrase.Of(HasFor(slot) ? "hint.slot.office" : "empty.slot.office", slot.Title()),
        };

    public bool HasFor(PlayerOfficeItemSlotType slot) => office.Modules.Any(module => module.SlotType == slot);

    public bool CallsForAttention(PlayerOfficeInventoryWindowTab tab) => tab switch
    {
        PlayerOfficeInventoryWindowTab.Modules => office.Modules.Any(static module => module.IsNew),
        PlayerOfficeInventoryWindowTab.Craft => office.Recipes.DistinctBy(static recipe => recipe.ID).Any(office.CanRecipeBeCrafted),
        _ => office.Pets.Any(static pet => pet.IsNew),
    };

    public IEnumerable<OfficeCell> CellsOf(PlayerOfficeInventoryWindowTab tab) => tab switch
    {
        PlayerOfficeInventoryWindowTab.Modules => ModuleCells(),
        PlayerOfficeInventoryWindowTab.Craft => RecipeCells(),
        _ => office.Pets.OrderByDescending(static pet => pet.IsUnlocked)
            .Select(static pet => OfficeCell.Of(pet) with { IsSelected = pet.IsEquipped, IsMarked = pet.IsNew }),
    };

    private IEnumerable<OfficeCell> ModuleCells()
    {
        var gains = office.Gains;
        return Modules.Select(module => OfficeCell.Of(module) with
        {
            IsSelected = module.IsEquipped, IsBetter = gains.Contains(module), IsNew = module.IsNew, IsGrey = !IsWanted(module),
        });
    }

    private bool IsWanted(PlayerOfficeModuleItem module) =>
        module.SlotType == Sought || Sought == PlayerOfficeItemSlotType.None || office.EquippedIn(Sought) is not null;

    private int RowOf(PlayerOfficeModuleItem module) => office.Data.ModuleData.IndexOf(module.ID);

    /// <summary>A stack for each recipe that is held, those that can be crafted first; then the shadows of all others.</summary>
    private IEnumerable<OfficeCell> RecipeCells()
    {
        var held = office.Recipes.ToLookup(static recipe => recipe.ID);
        var ids = office.Data.ModuleRecipeData.Keys;
        var stacks = ids.Where(held.Contains).Select(id => OfficeCell.Of(held[id].First()) with
        {
            Plate = Phrase.Plain("×{0}", held[id].Count()),
            IsMarked = office.CanRecipeBeCrafted(held[id].First()),
        });
        var missing = ids.Where(id => !held.Contains(id)).Select(id => OfficeCell.Missing(OfficeWords.IconOf(id)) with
        {
            Hint = Phrase.Of("missing.recipe.office", office.Data.ModuleData[office.Data.ModuleRecipeData[id].ItemID].Title()),
        });
        return stacks.OrderByDescending(static cell => cell.IsMarked).Concat(missing);
    }
}
