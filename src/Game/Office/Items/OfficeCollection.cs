using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All that the player has for the office and what of it stands there, with the rules for changing that.</summary>
public sealed class OfficeCollection(PlayerOfficeDataContainer data)
{
    private readonly OfficeShelf<PlayerOfficeModuleItem> _modules = new();
    private readonly OfficeShelf<PlayerOfficeRecipeItem> _recipes = new();
    private readonly OfficeShelf<PlayerOfficePetItem> _pets = new();
    private readonly PlayerOfficeModuleItem?[] _equippedItems = new PlayerOfficeModuleItem?[OfficeSlots.All.Count];

    /// <summary>After anything that has to be saved and shown.</summary>
    public event Action? Changed;

    public event Action<PlayerOfficePetItem>? PetUnlocked;

    public event Action<PlayerOfficeModuleItem>? Upgraded, Crafted;

    public PlayerOfficeDataContainer Data => data;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<PlayerOfficeModuleItem> Modules => _modules.Items;

    public IReadOnlyList<PlayerOfficeRecipeItem> Recipes => _recipes.Items;

    /// <summary>One for each row, also those that have not come yet.</summary>
    public IReadOnlyList<PlayerOfficePetItem> Pets => _pets.Items;

    public PlayerOfficePetItem? EquippedPet => _pets.Items.Find(static pet => pet.IsEquipped);

    /// <summary>The next that has come and has not been introduced.</summary>
    public PlayerOfficePetItem? NewPet => _pets.Items.Find(static pet => pet.AwaitsIntroduction);

    public PlayerOfficeModuleItem? EquippedIn(PlayerOfficeItemSlotType slot) => _equippedItems[slot.Index()];

    public bool Holds(string moduleId) => _modules.Items.Exists(module => module.ID == moduleId);

    /// <summary>What the equipped modules do together.</summary>
    public float StrengthOf(PlayerOfficeItemEffectType type)
    {
        int sum = 0;
        foreach (var module in _equippedItems) sum += module?.GetEffectValue(type) ?? 0;
        return type.StrengthOf(sum);
    }

    // ---------- saves ----------

    /// <summary>Of two that claim one place, the later one gets it.</summary>
    public void Load(PlayerOfficeModuleItemSnapshots? modules, PlayerOfficeModuleItemSnapshots? recipes, PlayerOfficeModuleItemSnapshots? pets)
    {
        _modules.Load(modules, RestoreModule);
        _recipes.Load(recipes, saved => NewRecipe(saved.ID!));
        _pets.Load(pets, RestorePet);

        PlayerOfficePetItem[] all = [.. data.PetData.Select(row => _pets.Items.Find(pet => pet.ID == row.PetID) ?? new(row, data.ModuleData))];
        _pets.Items.Clear();
        _pets.Items.AddRange(all);
        LetIn(all.LastOrDefault(static pet => pet.IsEquipped));
    }

    public (PlayerOfficeModuleItemSnapshots Modules, PlayerOfficeModuleItemSnapshots Recipes, PlayerOfficeModuleItemSnapshots Pets) GetSnapshots() =>
        (_modules.GetSnapshots(), _recipes.GetSnapshots(), _pets.GetSnapshots());

    // ---------- coming and going ----------

    /// <summary>Adds copies of a module or a recipe; false when the sheets know neither.</summary>
    public bool Add(string id, int count)
    {
        if (NewRecipe(id) is null && NewModule(id) is null) return false;

        for (int i = 0; i < count; i++)
            if (NewRecipe(id) is { } recipe) _recipes.Items.Add(recipe);
            else _modules.Items.Add(NewModule(id)!);
        Settle();
        return true;
    }

    public void Delete(PlayerOfficeModuleItem module)
    {
        UnEquipItem(module);
        _modules.Items.Remove(module);
        Changed?.Invoke();
    }

    /// <summary>Only the pets stay.</summary>
    public void Clear()
    {
        foreach (var module in _modules.Items) UnEquipItem(module);
        _modules.Items.Clear();
        _recipes.Items.Clear();
        Changed?.Invoke();
    }

    /// <summary>The player has seen everything.</summary>
    public void ResetIsNew()
    {
        foreach (var module in _modules.Items) module.IsNew = false;
        foreach (var pet in _pets.Items) pet.IsNew = false;
        Changed?.Invoke();
    }

    // ---------- furnishing ----------

    public void EquipItem(PlayerOfficeModuleItem module)
    {
        if (!_modules.Items.Contains(module)) return;

        Place(module.SlotType, module);
        Settle();
    }

    public void UnEquipItem(PlayerOfficeModuleItem module)
    {
        if (!module.IsEquipped) return;

        Place(module.SlotType, null);
        Settle();
    }

    /// <param name="pet">Null sends the present one away.</param>
    public void EquipPet(PlayerOfficePetItem? pet)
    {
        LetIn(pet);
        Changed?.Invoke();
    }

    public void NoteIntroduced(PlayerOfficePetItem pet)
    {
        pet.AwaitsIntroduction = false;
        Changed?.Invoke();
    }

    // ---------- upgrading and crafting ----------

    public bool IsSpare(PlayerOfficeModuleItem module) => !module.IsEquipped && _modules.Items.Contains(module);

    /// <summary>The material is used up, also what the top level has no need of.</summary>
    public void TryUpgradeModule(PlayerOfficeModuleItem target, IReadOnlyCollection<PlayerOfficeModuleItem> material)
    {
        if (!_modules.Items.Contains(target) || material.Contains(target) || !material.All(IsSpare)) return;

        target.CollectUpgradePoints(material.Sum(static module => module.UpgradePointsValue));
        _modules.Items.RemoveAll(material.Contains);
        Upgraded?.Invoke(target);
        Changed?.Invoke();
    }

    public bool CanRecipeBeCrafted(PlayerOfficeRecipeItem recipe) =>
        recipe.RecipeData.Reagents.All(reagent => _modules.Items.Count(module => module.ID == reagent.Key && !module.IsEquipped) >= reagent.Value);

    /// <summary>False, and nothing happens, unless the reagents are exactly those of the recipe.</summary>
    public bool TryCraftModule(PlayerOfficeRecipeItem recipe, IReadOnlyCollection<PlayerOfficeModuleItem> reagents)
    {
        if (!recipe.RecipeData.IsMetBy(reagents.Select(static module => module.ID)) || !reagents.All(IsSpare) || !_recipes.Items.Remove(recipe))
            return false;

        _modules.Items.RemoveAll(reagents.Contains);
        var crafted = new PlayerOfficeModuleItem(recipe.CraftedItemData, data.ModuleUpgradeData);
        _modules.Items.Add(crafted);
        Settle();
        Crafted?.Invoke(crafted);
        return true;
    }

    private PlayerOfficeModuleItem? NewModule(string id) => data.ModuleData.TryGetValue(id) is { } row ? new(row, data.ModuleUpgradeData) : null;

    private PlayerOfficeRecipeItem? NewRecipe(string id) =>
        data.ModuleRecipeData.TryGetValue(id) is { } row && data.ModuleData.TryGetValue(row.ItemID) is { } crafted ? new(row, crafted) : null;

    private PlayerOfficeModuleItem? RestoreModule(PlayerOfficeModuleItemSnapshot saved)
    {
        if (data.ModuleData.TryGetValue(saved.ID!) is not { } row) return null;

        var module = new PlayerOfficeModuleItem(row, data.ModuleUpgradeData, saved);
        if (saved.IsEquipped) Place(module.SlotType, module);
        return module;
    }

    private PlayerOfficePetItem? RestorePet(PlayerOfficeModuleItemSnapshot saved) =>
        data.PetData.TryGetValue(saved.ID!) is { } row
            ? new(row, data.ModuleData) { IsUnlocked = saved.IsUnlocked, IsEquipped = saved.IsEquipped, AwaitsIntroduction = saved.IsNew } : null;

    private void Place(PlayerOfficeItemSlotType slot, PlayerOfficeModuleItem? module)
    {
        EquippedIn(slot)?.IsEquipped = false;
        _equippedItems[slot.Index()] = module;
        module?.IsEquipped = true;
    }

    private void LetIn(PlayerOfficePetItem? chosen)
    {
        foreach (var pet in _pets.Items) pet.IsEquipped = pet == chosen;
        chosen?.AwaitsIntroduction = false;
    }

    /// <summary>Lets the pets come that have what they wait for, and tells of the change.</summary>
    private void Settle()
    {
        foreach (var pet in _pets.Items)
        {
            if (pet.IsUnlocked || !pet.AllConditionsMet(this)) continue;

            pet.IsUnlocked = pet.IsNew = pet.AwaitsIntroduction = true;
            PetUnlocked?.Invoke(pet);
        }
        Changed?.Invoke();
    }
}
