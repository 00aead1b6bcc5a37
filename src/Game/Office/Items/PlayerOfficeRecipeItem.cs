namespace Velmora.Game;

/// <summary>One copy of a recipe; crafting uses it up.</summary>
public sealed class PlayerOfficeRecipeItem(PlayerOfficeModuleRecipeData recipe, PlayerOfficeModuleData crafted) : IOfficeItem
{
    /// <summary>Follows the id of a module in that of its recipe.</summary>
    public const string Suffix = "Recipe";

    public PlayerOfficeModuleRecipeData RecipeData => recipe;
    public PlayerOfficeModuleData CraftedItemData => crafted;
    public string ID => recipe.RecipeID;
    public PlayerOfficeItemRarity Rarity => crafted.Rarity;
    public bool IsNew => false;

    public static bool IsRecipe(string id) => id.Contains(Suffix, StringComparison.OrdinalIgnoreCase);

    /// <summary>It takes such a module, and there are too few among the others.</summary>
    public bool Misses(PlayerOfficeModuleItem module, IEnumerable<PlayerOfficeModuleItem> others) =>
        recipe.Reagents.TryGetValue(module.ID, out int needed) && others.Count(other => other.ID == module.ID && !other.IsEquipped) < needed;

    public PlayerOfficeModuleItemSnapshot GetSnapshot() => new() { ID = ID };
}
