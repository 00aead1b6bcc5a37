using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws what a reward such as "Office_Epic_set" stands for.</summary>
internal static class OfficeRewards
{
    /// <summary>Stands before the id of a module or a recipe in the name of its reward.</summary>
    public const string Prefix = "officeModule#";

    /// <summary>The ids of the modules or recipes that one unit of the reward gives.</summary>
    /// <exception cref="KeyNotFoundException">Rewards have no such rarity.</exception>
    public static IEnumerable<string> Draw(string rewardId, PlayerOfficeDataContainer data)
    {
        bool isSet = rewardId.Contains("set", StringComparison.OrdinalIgnoreCase), isRecipe = !isSet && PlayerOfficeRecipeItem.IsRecipe(rewardId);
        var rarity = RarityOf(rewardId.Replace("Office_", "").Replace(isSet ? "_set" : "_recipe", ""));
        PlayerOfficeModuleData[] modules = [.. data.ModuleData.Where(module => module.Rarity == rarity)];
        if (isRecipe) return DrawRecipe(modules, data);

        var drawn = modules.RandomElement();
        return isSet ? modules.Where(module => module.SetID == drawn.SetID).Select(static module => module.ItemID) : [drawn.ItemID];
    }

    /// <summary>Counts one more of a thing, which moves it to the end of the list.</summary>
    public static void Note(List<(double Amount, string Type)> rewards, string id)
    {
        string type = Prefix + id;
        int known = rewards.FindIndex(reward => reward.Type == type && reward.Amount > 0);
        rewards.Add((known < 0 ? 1 : rewards[known].Amount + 1, type));
        if (known >= 0) rewards.RemoveAt(known);
    }

    private static PlayerOfficeItemRarity RarityOf(string name)
    {
        var rarity = Enum.TryParse(name, ignoreCase: true, out PlayerOfficeItemRarity named) ? named : PlayerOfficeItemRarity.Common;
        return rarity is PlayerOfficeItemRarity.Rare or PlayerOfficeItemRarity.Epic or PlayerOfficeItemRarity.Legendary
            ? rarity
            : throw new KeyNotFoundException($"MODULES DICT DOESN'T CONTAIN KEY {rarity}");
    }

    private static string[] DrawRecipe(PlayerOfficeModuleData[] modules, PlayerOfficeDataContainer data)
    {
        string[] recipes = [.. modules.Select(static module => module.ItemID + PlayerOfficeRecipeItem.Suffix)
            .Where(data.ModuleRecipeData.ContainsKey)];
        if (recipes.Length > 0) return [recipes.RandomElement()];

        Journal.Error("No module of the rarity that a reward names has a recipe.");
        return [];
    }
}
