namespace Velmora.Game;

/// <summary>Spare modules that the player picks to be used up.</summary>
public abstract class ModuleChoice(OfficeCollection office)
{
    private readonly HashSet<PlayerOfficeModuleItem> _picked = [];

    public OfficeCollection Office => office;

    /// <summary>What has been lost or equipped since it was picked does not count.</summary>
    public PlayerOfficeModuleItem[] Picked => [.. _picked.Where(office.IsSpare)];

    /// <summary>What can be picked, in the order in which it is shown.</summary>
    public abstract IEnumerable<PlayerOfficeModuleItem> Offered { get; }

    public bool IsPicked(PlayerOfficeModuleItem module) => _picked.Contains(module);

    /// <summary>Puts a picked module back, and picks another if it is still wanted.</summary>
    public void Toggle(PlayerOfficeModuleItem module)
    {
        if (!_picked.Remove(module) && office.IsSpare(module) && Wants(module)) _picked.Add(module);
    }

    protected abstract bool Wants(PlayerOfficeModuleItem module);
}

/// <summary>The material for the upgrade of a module. The last piece may give more than the module can take.</summary>
public sealed class UpgradeChoice(OfficeCollection office, PlayerOfficeModuleItem target) : ModuleChoice(office)
{
    public PlayerOfficeModuleItem Target => target;

    public int Points => Picked.Sum(static module => module.UpgradePointsValue);

    /// <summary>The cheapest first.</summary>
    public override IEnumerable<PlayerOfficeModuleItem> Offered => Office.Modules
        .Where(module => module != target && !module.IsEquipped)
        .OrderBy(module => (module.Rarity, module.Level, Office.Data.ModuleData.IndexOf(module.ID), -module.UpgradePoints));

    public void Upgrade() => Office.TryUpgradeModule(target, Picked);

    protected override bool Wants(PlayerOfficeModuleItem module) => module != target && Points < target.MaximumUpgradePointsTaken;
}

/// <summary>The reagents for a recipe; the cheapest copies are picked to begin with.</summary>
public sealed class CraftChoice : ModuleChoice
{
    public CraftChoice(OfficeCollection office, PlayerOfficeRecipeItem recipe) : base(office)
    {
        Recipe = recipe;
        foreach (var (id, count) in recipe.RecipeData.Reagents)
            foreach (var module in CopiesOf(id).Take(count)) Toggle(module);
    }

    public PlayerOfficeRecipeItem Recipe { get; }

    public bool IsReady => Recipe.RecipeData.IsMetBy(Picked.Select(static module => module.ID));

    public override IEnumerable<PlayerOfficeModuleItem> Offered =>
        Recipe.RecipeData.ReagentModules.SelectMany(CopiesOf).Where(static module => !module.IsEquipped).Reverse();

    public int PickedOf(string id) => Picked.Count(module => module.ID == id);

    public bool TryCraft() => Office.TryCraftModule(Recipe, Picked);

    protected override bool Wants(PlayerOfficeModuleItem module) => PickedOf(module.ID) < Recipe.RecipeData.Reagents.GetValueOrDefault(module.ID);

    private IEnumerable<PlayerOfficeModuleItem> CopiesOf(string id) =>
        Office.Modules.Where(module => module.ID == id).OrderBy(static module => (module.Level, module.UpgradePoints, module.IsEquipped));
}
