namespace Velmora.Game;

/// <summary>A pet. It comes for good when the player holds a whole set, or has filled every slot with the rarity that it likes.</summary>
public sealed class PlayerOfficePetItem : IOfficeItem
{
    private readonly PlayerOfficeModuleData[] _requiredItems;

    public PlayerOfficePetItem(PlayerOfficePetData data, StringKeyArray<PlayerOfficeModuleData> modules)
    {
        PetData = data;
        _requiredItems = [.. data.GetAllConditions().Select(modules.TryGetValue).OfType<PlayerOfficeModuleData>()];
        Rarity = RarityNamed(data.Condition1) ?? _requiredItems.FirstOrDefault()?.Rarity ?? PlayerOfficeItemRarity.Common;
        IsUnlockedByCollecting = RarityNamed(data.Condition1) is null;
        SetID = _requiredItems.FirstOrDefault()?.SetID ?? "";
    }

    public PlayerOfficePetData PetData { get; }
    public string ID => PetData.PetID;
    public PlayerOfficeItemRarity Rarity { get; }
    public bool IsUnlockedByCollecting { get; }

    /// <summary>Empty for a pet that waits for a rarity.</summary>
    public string SetID { get; }

    public bool IsUnlocked { get; internal set; }
    public bool IsEquipped { get; internal set; }
    public bool IsNew { get; internal set; }

    /// <summary>It has come, and the player has yet to be told.</summary>
    public bool AwaitsIntroduction { get; internal set; }

    /// <summary>The module that it wants for a slot; none when it waits for a rarity.</summary>
    public PlayerOfficeModuleData? GetConditionItemData(PlayerOfficeItemSlotType slot) =>
        Array.Find(_requiredItems, module => module.ItemSlot == slot);

    /// <summary>A higher rarity does not count.</summary>
    public bool AllConditionsMet(OfficeCollection office) => IsUnlockedByCollecting
        ? PetData.GetAllConditions().All(office.Holds)
        : OfficeSlots.All.All(slot =>
            office.EquippedIn(slot) is { } module && module.Rarity == RarityNamed(PetData.GetAllConditions()[slot.Index()]));

    public PlayerOfficeModuleItemSnapshot GetSnapshot() => new()
    {
        ID = ID, IsEquipped = IsEquipped, IsUnlocked = IsUnlocked, IsNew = AwaitsIntroduction,
    };

    private static PlayerOfficeItemRarity? RarityNamed(string condition) =>
        Enum.TryParse(condition, out PlayerOfficeItemRarity rarity) ? rarity : null;
}
