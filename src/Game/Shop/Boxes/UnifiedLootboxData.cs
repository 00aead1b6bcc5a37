namespace Velmora.Game;

/// <summary>What the shop tells of a box, be it one of cards or one of things for the office.</summary>
public sealed record UnifiedLootboxData(string Id, int MinCardsCount = 0, int MaxCardsCount = 0)
{
    /// <summary>By a part of the id; the first that fits.</summary>
    private static readonly Kind[] Kinds =
    [
        new("Free", "free", "desc.lootbox.blue", Tint.Green),
        new("Premium", "premium", "desc.lootbox.blue", Tint.Pink),
        new("Sales", "sales", "desc.lootbox.purple", Tint.Yellow),
        new("Workshop", "workshop", "desc.lootbox.workshop", Tint.Teal),
        new("PMLootbox", "pm", "desc.PMLootbox", Tint.Green),
        new("Recipe", "recipe", "desc.RecipeLootbox", Tint.Blue),
        new("ModuleSmall", "module", "desc.ModuleSmallLootbox", Tint.Violet),
        new("ModuleBig", "module", "desc.ModuleBigLootbox", Tint.Yellow),
        new("ModuleXS", "module", "desc.ModuleXSLootbox", Tint.Blue),
        new("Legendary", "", "desc.LegendaryLootbox", Tint.Yellow),
        new("TreesRare", "", "desc.TreesRareLootbox", Tint.Green),
        new("TreesEpic", "", "desc.TreesEpicLootbox", Tint.Violet),
        new("", "", "desc.lootbox.blue", Tint.Blue),
    ];

    /// <summary>The commonest and the rarest thing for the office that it may hold.</summary>
    public (PlayerOfficeItemRarity Least, PlayerOfficeItemRarity Most) Rarities { get; init; }

    /// <summary>Tells what money may lie between the cards; null for a box without any.</summary>
    public string? MoneyKey { get; init; }

    public Phrase Name => Id + ".name";

    public string Icon => Reward.IconOf(Id)!;

    /// <summary>The colour behind its picture.</summary>
    public Tint Ground => Sort.Ground;

    /// <summary>What the reports call it.</summary>
    public string ReportName => Sort.ReportName;

    public Phrase Description
    {
        get
        {
            var cards = Phrase.Of(Sort.DescriptionKey, MinCardsCount, MaxCardsCount, Rarities.Least.Title(), Rarities.Most.Title());
            return MoneyKey is { } money ? Phrase.Plain("{0}\n{1}", cards, Phrase.Of(money)) : cards;
        }
    }

    /// <summary>By the sheets.</summary>
    public static UnifiedLootboxData Of(string id, ShopDataContainer data)
    {
        if (data.OfficeLootboxes.TryGetValue(id) is not { } office)
            return data.DefaultLootboxes.TryGetValue(id) is { } box
                ? new(id, box.MinCardsCount, box.MaxCardsCount) { MoneyKey = MoneyIn(box) }
                : new(id);

        var rarities = office.LootboxItems.SelectMany(static set => set.SetItems).Select(item => data.OfficeModules[item.EntityID].Rarity).ToArray();
        return new(id, office.ModuleCount, office.ModuleCount) { Rarities = (rarities.Min(), rarities.Max()) };
    }

    private static string? MoneyIn(LootboxData box) =>
        box.MayHold(LootKeys.Hard) ? "crystals.lootbox.shop" : box.MayHold(LootKeys.Soft) ? "money.lootbox.shop" : null;

    private Kind Sort => Kinds.First(kind => Id.Contains(kind.IdPart, StringComparison.Ordinal));

    private sealed record Kind(string IdPart, string ReportName, string DescriptionKey, Tint Ground);
}
