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

    /// <param name="modules">What can furnish the office.</param>
    public static RewardInfo Of(double amount, string type, StringKeyArray<PlayerOfficeModuleData> modules)
    {
        var reward = Reward.Parse(type);
        string id = LootKeys.IdOf(type);
        string count = reward is MoneyReward && amount < 100 ? Utils.ShortStringWithDot(amount) : Utils.ShortStringRound(amount);
        return LootKeys.KindOf(type) switch
        {
            LootKeys.ManagerCard => ManagerCard(id, count),
            LootKeys.TreeCard => TreeCard(id, count),
            LootKeys.OfficeModule => OfficeModule(id, count, modules),
            LootKeys.Fragment or "fragment" => new(RewardVariant.Fragment, $"{id}_0", Plain, count),
            _ => reward switch
            {
                TimeSkipReward skip => new(RewardVariant.SkipTime, "SkipTime", Plain, $"{skip.Minutes}", $"{amount:0}"),
                WholeBlueprintReward => Blueprint(type, count),
                MaterialReward => new(RewardVariant.Default, type, Plain, In(Rare, count)),
                BoxReward or DiceMoveReward => new(RewardVariant.Default, type, "rarity/epic.cell", In(Epic, count)),
                PassPointReward => new(RewardVariant.Default, type, "rarity/legendary.cell", In(Legendary, count)),
                _ => new(RewardVariant.Default, type, "", count),
            },
        };
    }

    private static RewardInfo ManagerCard(string id, string count)
    {
        var (colour, card) = ManagerIds.VipManagerTypes.ContainsKey(id) ? (Legendary, "rarity/legendary")
            : _epicManagers.Contains(id.Split('.')[0].ToLowerInvariant()) && !Has(id, "workshop") ? (Epic, "rarity/epic")
            : (Rare, "rarity/rare");
        return new(RewardVariant.ManagerCard, id, card, In(colour, "×" + count));
    }

    private static RewardInfo TreeCard(string id, string count)
    {
        var (colour, card) = id.Contains("Epic") ? (Epic, "rarity/epic") : (Rare, "rarity/rare");
        return new(RewardVariant.ManagerCard, id, card, In(colour, "×" + count), In(colour, LocalizationController.Localize("name." + id)));
    }

    private static RewardInfo OfficeModule(string id, string count, StringKeyArray<PlayerOfficeModuleData> modules)
    {
        var rarity = modules[id.Replace("Recipe", "")].Rarity;
        string card = $"rarity/{rarity.ToString().ToLowerInvariant()}";
        return new(RewardVariant.OfficeModule, id, Has(id, "recipe") ? card : card + ".cell", "×" + count);
    }

    private static RewardInfo Blueprint(string type, string count)
    {
        string level = type.ToLowerInvariant().Replace("print", "");
        return new(RewardVariant.Default, $"Blueprint_lvl{(level.Length > 0 ? level : count)}_image", "", "");
    }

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
