/*
 * Turns ids and enum values of the office into text keys, icon paths and short phrases. Most keys
 * are put together from the lower-case name of an enum member or from an id in the data, so
 * renaming either means renaming the texts as well. Amounts get a plus and a unit: 15 becomes
 * "+15%" for an effect that is not a time, and otherwise ends in seconds or minutes.
 */
namespace Velmora.Game;

/// <summary>The names and pictures of the things in the office.</summary>
public static class OfficeWords
{
    /// <summary>
    /// Looked up by the slot's index, so the order must follow that of the slots, and a new slot
    /// needs an entry or Icon throws.
    /// </summary>
    private static readonly string[] SlotIcons = ["slot/garden", "slot/seat", "slot/wall", "slot/car", "slot/logo", "slot/suit"];

    /// <summary>Of a module, a recipe or a pet.</summary>
    public static string IconOf(string id) => $"office/{id}";

    public static string Icon(this PlayerOfficeItemSlotType slot) => SlotIcons[slot.Index()];

    public static Phrase Title(this PlayerOfficeItemSlotType slot) => $"slot.name.{Lower(slot)}.module";

    public static Phrase Title(this PlayerOfficeItemRarity rarity) => $"{Lower(rarity)}.rarity.office";

    public static Phrase Title(this PlayerOfficeModuleData module) => $"{module.SetID}.name.{Lower(module.ItemSlot)}.module";

    public static Phrase Title(this PlayerOfficePetItem pet) => $"{pet.ID}.name";

    /// <summary>What it waits for before it moves in.</summary>
    public static Phrase Condition(this PlayerOfficePetItem pet) => pet.IsUnlockedByCollecting
        ? Phrase.Of("desc.condition.pet1", Phrase.From(() => $"<b>{TitleOfSet(pet.SetID).ToString().ToUpperInvariant()}</b>"))
        : Phrase.Of("desc.condition.pet2", pet.Rarity.Title());

    /// <summary>
    /// Unlike the other enum keys, this one keeps the member's capitals, as in "IncomePark.effect".
    /// </summary>
    public static Phrase Title(this PlayerOfficeItemEffectType effect) => $"{effect}.effect";

    public static Phrase TitleOfSet(string setId) => $"{setId}.name.set";

    public static Phrase Level(int level) => Phrase.Of("lvl.modules.office", level);

    /// <summary>With its sign and its unit.</summary>
    public static Phrase Amount(this PlayerOfficeItemEffectType effect, int value) => Phrase.Plain("+{0}{1}", value,
        !effect.IsTime() ? Phrase.Plain("%") : effect == PlayerOfficeItemEffectType.TimeSuddenSale ? "seconds" : "minutes");

    /// <param name="id">Its own or that of its recipe.</param>
    public static Phrase NameOf(PlayerOfficeModuleData module, string id) =>
        id.Contains("Recipe", StringComparison.Ordinal) ? Phrase.Of("recipe.office", module.Title()) : module.Title();

    /// <summary>
    /// Converts by number, not by name, so both enums must list their rarities in the same order;
    /// the cast does not check this.
    /// </summary>
    public static Rarity Look(this PlayerOfficeItemRarity rarity) => (Rarity)rarity;

    /// <summary>
    /// Invariant lowering keeps the keys the same in every language setting of the device.
    /// </summary>
    private static string Lower(Enum value) => value.ToString().ToLowerInvariant();
}
