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

    /// <summary>The pets and recipes that will lack something when what is picked is used up.</summary>
    public IEnumerable<IOfficeItem> Deprived => Picked.SelectMany(DeprivedBy).Distinct();

    public bool IsPicked(PlayerOfficeModuleItem module) => _picked.Contains(module);

    /// <summary>Somebody waits for it, and too few of its kind would be left.</summary>
    public bool IsMissed(PlayerOfficeModuleItem module) => !IsPicked(module) && DeprivedBy(module).Any();

    /// <summary>Puts a picked module back, and picks another if it is still wanted.</summary>
    public void Toggle(PlayerOfficeModuleItem module)
    {
        if (!_picked.Remove(module) && office.IsSpare(module) && Wants(module)) _picked.Add(module);
    }

    public void PutAllBack() => _picked.Clear();

    protected abstract bool Wants(PlayerOfficeModuleItem module);

    /// <summary>Whether a recipe should keep what it needs.</summary>
    protected virtual bool Minds(PlayerOfficeRecipeItem recipe) => true;

    private IEnumerable<IOfficeItem> DeprivedBy(PlayerOfficeModuleItem module)
    {
        var left = office.Modules.Where(other => other != module && !IsPicked(other));
        return office.Pets.Where(pet => pet.Misses(module, left))
            .Concat<IOfficeItem>(office.Recipes.Where(recipe => Minds(recipe) && recipe.Misses(module, left)));
    }
}

/// <summary>The material for the upgrade of a module. The last piece may give more than the module can take.</summary>
public sealed class UpgradeChoice(OfficeCollection office, PlayerOfficeModuleItem target) : ModuleChoice(office)
{
    public PlayerOfficeModuleItem Target => target;

    public int Points => Picked.Sum(static module => module.UpgradePointsValue);

    public bool IsReady => Picked.Length > 0;

    /// <summary>The cheapest first.</summary>
    public override IEnumerable<PlayerOfficeModuleItem> Offered => Office.Modules
        .Where(module => module != target && !module.IsEquipped)
        .OrderBy(module => (module.Rarity, module.Level, Office.Data.ModuleData.IndexOf(module.ID), -module.UpgradePoints));

    /// <summary>There is something to pick for the player, and a level to reach with it.</summary>
    public bool CanPickMore => MissingPoints > 0 && Unneeded.Any();

    /// <summary>What can be picked for him is enough for that level.</summary>
    public bool IsLevelInReach => Unneeded.Sum(static module => module.UpgradePointsValue) >= MissingPoints;

    /// <summary>Picks as many more as the next level takes, or all that there are.</summary>
    public void PickForNextLevel()
    {
        int missing = MissingPoints;
        foreach (var module in Unneeded.TakeWhile(_ => missing > 0))
        {
            Toggle(module);
            missing -= module.UpgradePointsValue;
        }
    }

    public void Upgrade() => Office.TryUpgradeModule(target, Picked);

    protected override bool Wants(PlayerOfficeModuleItem module) => module != target && Points < target.MaximumUpgradePointsTaken;

    /// <summary>From what is picked to the next level; 0 at the top.</summary>
    private int MissingPoints => target.GetProgressAfterUpgrading(Points) is var (has, needs) ? needs - has : 0;

    /// <summary>
    /// What nobody waits for, the cheapest first. An item that is better than the furnishing, or has been upgraded itself, only the player picks.
    /// </summary>
    private IEnumerable<PlayerOfficeModuleItem> Unneeded
    {
        get
        {
            var gains = Office.Gains;
            return Offered.Where(module =>
                module is { Level: 1, UpgradePoints: 0 } && !gains.Contains(module) && !IsPicked(module) && !IsMissed(module));
        }
    }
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

    /// <summary>What there is too little of because some of it stands in the office.</summary>
    public IEnumerable<PlayerOfficeModuleData> Placed => Recipe.RecipeData.Reagents
        .Where(reagent => CopiesOf(reagent.Key).Count(Office.IsSpare) < reagent.Value)
        .SelectMany(reagent => CopiesOf(reagent.Key).Where(static module => module.IsEquipped)).Select(static module => module.ModuleData);

    /// <summary>What the player has too little of, and how much more it takes.</summary>
    public IEnumerable<(PlayerOfficeModuleData Module, int Count)> Missing =>
        from reagent in Recipe.RecipeData.Reagents
        let count = reagent.Value - CopiesOf(reagent.Key).Count(Office.IsSpare)
        where count > 0 && Office.Data.ModuleData.ContainsKey(reagent.Key)
        select (Office.Data.ModuleData[reagent.Key], count);

    public int PickedOf(string id) => Picked.Count(module => module.ID == id);

    public bool TryCraft() => Office.TryCraftModule(Recipe, Picked);

    protected override bool Minds(PlayerOfficeRecipeItem recipe) => recipe.ID != Recipe.ID;

    protected override bool Wants(PlayerOfficeModuleItem module) => PickedOf(module.ID) < Recipe.RecipeData.Reagents.GetValueOrDefault(module.ID);

    private IEnumerable<PlayerOfficeModuleItem> CopiesOf(string id) =>
        Office.Modules.Where(module => module.ID == id).OrderBy(static module => (module.Level, module.UpgradePoints, module.IsEquipped));
}
