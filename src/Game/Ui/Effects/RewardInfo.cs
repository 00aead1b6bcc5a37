namespace Velmora.Game;

/// <summary>What the card of one reward says. Rewards are named by a word, some with the id of the thing behind a "#".</summary>
/// <param name="Variant">What it is, for things without a picture of their own.</param>
/// <param name="Sprite">The name of its picture.</param>
/// <param name="Background">The plate behind the picture; none for things that need none.</param>
public sealed record RewardInfo(RewardVariant Variant, string Sprite, string Background, string Amount, string Additional = "")
{
    private const string Rare = "#9AD6FF", Epic = "#DDB8FF", Legendary = "#FFC45C";

    /// <summary>The card of what is never rare.</summary>
    private const string Plain = "rarity/rare.cell";

    private static readonly string[] _epicManagers =
    [
        "coins", "income", "product", "sale", "time", "baseprint", "print2", "print3", "print4", "print5", "print6", "print7", "print8", "print9",
        "print10",
    ];

    /// <summary>Kinds that lie on a card, by a part of their names.</summary>
    private static readonly (string Part, string Card, string ColorHex)[] _backgroundCards =
    [
        ("lootbox", "rarity/epic.cell", Epic), ("material", Plain, Rare), ("dicegamemove", "rarity/epic.cell", Epic),
        ("battlepasspoints", "rarity/legendary.cell", Legendary),
    ];

    /// <param name="modules">What can furnish the office.</param>
    public static RewardInfo Of(double amount, string type, StringKeyArray<PlayerOfficeModuleData> modules)
    {
        type = type switch { "Cubes" or "cubes" => "dicegamemove", "BM1" => "BuildMaterial1", "BM2" => "BuildMaterial2", _ => type };
        string id = type[(type.IndexOf('#') + 1)..];
        string count = Has(type, "soft") && amount < 100 ? Utils.ShortStringWithDot(amount) : Utils.ShortStringRound(amount);
        if (type.StartsWith("managerCard", StringComparison.Ordinal)) return ManagerCard(id, type, count);
        if (type.StartsWith("treeCard", StringComparison.Ordinal)) return TreeCard(id, count);
        if (type.StartsWith("officeModule", StringComparison.Ordinal)) return OfficeModule(id, type, count, modules);
        if (Has(type, "fragment")) return new(RewardVariant.Fragment, $"{id}_0", Plain, count);
        if (type.StartsWith("SkipTime", StringComparison.Ordinal)) return new(RewardVariant.SkipTime, "SkipTime", Plain, Minutes(type), $"{amount:0}");
        if (type.StartsWith("print", StringComparison.OrdinalIgnoreCase) && !type.Contains("Manager")) return Blueprint(type, count);
        foreach (var (part, card, colour) in _backgroundCards)
            if (Has(type, part)) return new(RewardVariant.Default, type, card, In(colour, count));
        return new(RewardVariant.Default, type, "", count);
    }

    private static RewardInfo ManagerCard(string id, string type, string count)
    {
        var (colour, card) = ManagerIds.VipManagerTypes.ContainsKey(id) ? (Legendary, "rarity/legendary")
            : _epicManagers.Contains(id.Split('.')[0].ToLowerInvariant()) && !Has(type, "workshop") ? (Epic, "rarity/epic")
            : (Rare, "rarity/rare");
        return new(RewardVariant.ManagerCard, id, card, In(colour, "×" + count));
    }

    private static RewardInfo TreeCard(string id, string count)
    {
        var (colour, card) = id.Contains("Epic") ? (Epic, "rarity/epic") : (Rare, "rarity/rare");
        return new(RewardVariant.ManagerCard, id, card, In(colour, "×" + count), In(colour, LocalizationController.Localize("name." + id)));
    }

    private static RewardInfo OfficeModule(string id, string type, string count, StringKeyArray<PlayerOfficeModuleData> modules)
    {
        var rarity = modules[id.Replace("Recipe", "")].Rarity;
        string card = $"rarity/{rarity.ToString().ToLowerInvariant()}";
        return new(RewardVariant.OfficeModule, id, Has(type, "recipe") ? card : card + ".cell", "×" + count);
    }

    private static RewardInfo Blueprint(string type, string count)
    {
        string level = type.ToLowerInvariant().Replace("print", "");
        return new(RewardVariant.Default, $"Blueprint_lvl{(level.Length > 0 ? level : count)}_image", "", "");
    }

    /// <summary>How much time is skipped.</summary>
    private static string Minutes(string type) => type.ExtractInt() switch
    {
        1 => "10",
        2 => "30",
        3 => "60",
        _ => throw new ArgumentException($"Nobody knows how much time \"{type}\" skips.", nameof(type)),
    };

    private static string In(string colour, string text) => $"<color={colour}>{text}</color>";

    private static bool Has(string type, string part) => type.Contains(part, StringComparison.OrdinalIgnoreCase);
}

/// <summary>What kind of thing a reward is.</summary>
public enum RewardVariant
{
    Default,
    ManagerCard,
    OfficeModule,
    Fragment,
    SkipTime,
}
