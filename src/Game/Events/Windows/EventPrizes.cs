namespace Velmora.Game;

/// <summary>How the rewards of goals and ranks look, by the names that the sheets give them.</summary>
public static class EventPrizes
{
    /// <summary>By a part of their names; the first that fits. Without an icon it is the one that all rewards of that name have.</summary>
    private static readonly (string Part, string? Icon, Rarity Rarity, string? Name)[] Kinds =
    [
        (".medal.manager", null, Rarity.Legendary, null),
        ("CardManagersLegendary", "offer/legendary", Rarity.Legendary, "card.legendary.events"),
        ("CardManagersSales", "rarity/epic.card", Rarity.Epic, "card.sales.events"),
        (".manager", null, Rarity.Epic, null),
        ("LegendaryLootbox", null, Rarity.Legendary, null),
        ("FreeLootbox", null, Rarity.Rare, null),
        ("Lootbox", null, Rarity.Epic, null),
        ("managercoins", null, Rarity.Rare, "managercoins.lootboxes"),
        ("hard", "currency/hard", Rarity.Epic, "crystals.lootboxes"),
        ("skiptime", "reward/timeskip", Rarity.Rare, "skiptime.events"),
        ("bm1", null, Rarity.Rare, "material1.workshop"),
        ("bm2", null, Rarity.Rare, "material2.workshop"),
        ("rank", "event/battlepass", Rarity.Epic, "rank.battle.pass.offer"),
        ("battlepasspoints", null, Rarity.Epic, "rank.battle.pass.offer"),
    ];

    public static Prize Of(string reward, double amount)
    {
        var rarity = RarityOf(reward);
        return new(IconOf(reward), "×" + Utils.ShortStringRound(amount), rarity, IsSpecial: rarity >= Rarity.Epic);
    }

    public static string IconOf(string reward) => KindOf(reward).Icon ?? RewardPictures.IconOf(IdOf(reward)) ?? "reward/unknown";

    /// <summary>Cards of one manager, who is named.</summary>
    internal static bool IsManager(string? reward) => Has(reward, ".manager");

    internal static bool IsTimeSkip(string? reward) => Has(reward, "skiptime");

    internal static bool IsNothing(string? reward) => string.IsNullOrEmpty(reward) || reward == "none";

    internal static Phrase NameOf(string reward) => KindOf(reward).Name ?? (IsManager(reward) ? ManagerIds.NameKeyOf(IdOf(reward)) : reward + ".name");

    /// <summary>How much time a skip saves.</summary>
    internal static Phrase LengthOf(string skip) => skip.ToLowerInvariant() + ".desc";

    /// <summary>As the card that reveals it.</summary>
    internal static LootLook LookOf(string reward, double amount) =>
        new(IconOf(reward), RarityOf(reward), NameOf(reward), Utils.ShortStringRound(amount))
        {
            Sort = IsTimeSkip(reward) ? LengthOf(reward) : IsManager(reward) || Has(reward, "Lootbox") ? $"{RarityOf(reward).Name()}.rarity.managers" : default(Phrase),
        };

    /// <summary>Each kind once with its sum, in the order in which they first appear.</summary>
    internal static Prize[] TotalsOf(IEnumerable<(string? Reward, int Amount)> rewards) =>
    [
        .. rewards.Where(static one => !IsNothing(one.Reward))
            .GroupBy(static one => one.Reward!, static one => one.Amount)
            .Select(static kind => Of(kind.Key, kind.Sum())),
    ];

    private static Rarity RarityOf(string reward) => ManagerIds.VipManagerTypes.ContainsKey(IdOf(reward)) ? Rarity.Legendary : KindOf(reward).Rarity;

    private static (string Part, string? Icon, Rarity Rarity, string? Name) KindOf(string reward) => Array.Find(Kinds, kind => Has(reward, kind.Part));

    private static string IdOf(string reward) => reward[(reward.IndexOf('#') + 1)..];

    private static bool Has(string? reward, string part) => reward?.Contains(part, StringComparison.OrdinalIgnoreCase) == true;
}
