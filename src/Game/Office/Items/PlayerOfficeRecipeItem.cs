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

    public PlayerOfficeModuleItemSnapshot GetSnapshot() => new() { ID = ID };
}
