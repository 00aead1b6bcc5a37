namespace Velmora.Game;

/// <summary>What the card of one reward says. Rewards are named by a word, some with the id of the thing behind a "#".</summary>
/// <param name="Variant">What it is, for things without a picture of their own.</param>
/// <param name="Sprite">The name of its picture.</param>
/// <param name="Background">The plate behind the picture; none for things that need none.</param>
/// <param name="Name">Above the amount: one name fits every number.</param>
public sealed record RewardInfo(RewardVariant Variant, string Sprite, string Background, string Amount, Phrase Name)
{
    private const string Rare = "#9AD6FF", Epic = "#DDB8FF", Legendary = "#FFC45C";

    /// <summary>The card of what is never rare.</summary>
    private const string Plain = "rarity/rare.cell";

    private static readonly Phrase Shop = "waits.shop";

    /// <summary>The part of a blueprint that is shown in place of the picture.</summary>
    public FragmentPart? Fragment { get; init; }

    /// <summary>Where the player finds it, if he has to go there.</summary>
    public Phrase Place { get; init; }

    /// <summary>Such as "Fragment: Ice cream bar".</summary>
    public static Phrase NameOfPart(Phrase part, BlueprintInfoItem blueprint) => Phrase.Fact(part, Phrase.Of(blueprint.LocKey));

    /// <param name="modules">What can furnish the office.</param>
    public static RewardInfo Of(double amount, string type, StringKeyArray<PlayerOfficeModuleData> modules)
    {
        var reward = Reward.Parse(type);
        string id = LootKeys.IdOf(type);
        string count = reward is MoneyReward && amount < 100 ? Utils.ShortStringWithDot(amount) : Utils.ShortStringRound(amount);
        var name = NameOf(type, reward);
        return LootKeys.KindOf(type) switch
        {
            LootKeys.ManagerCard => ManagerCard(id, count),
            LootKeys.TreeCard => TreeCard(id, count),
            LootKeys.OfficeModule => OfficeModule(id, count, modules),
            LootKeys.Fragment or "fragment" => Part(id, count),
            _ => reward switch
            {
                TimeSkipReward skip => TimeSkip(skip, Phrase.Plain("{0} ×{1}", name, $"{amount:0}")),
                WholeBlueprintReward => Blueprint(type, amount),
                MaterialReward => new(RewardVariant.Default, type, Plain, In(Rare, count), name) { Place = "store.workshop" },
                BoxReward => new(RewardVariant.Default, type, "rarity/epic.cell", In(Epic, count), name) { Place = Shop },
                DiceMoveReward => new(RewardVariant.Default, type, "rarity/epic.cell", In(Epic, count), name),
                PassPointReward => new(RewardVariant.Default, type, "rarity/legendary.cell", In(Legendary, count), name),
                _ when ParkDecorations.IsId(type) =>
                    new(RewardVariant.Default, type, "rarity/epic.cell", "", type) { Place = "active.fountain.park" },
                _ => new(RewardVariant.Default, type, "", count, name),
            },
        };
    }

    /// <summary>Some things are no kind of reward for the sheets, or have another name than their kind.</summary>
    private static Phrase NameOf(string type, Reward reward) => type.ToLowerInvariant() switch
    {
        "parksoft" => "credits.park",
        "exp" => "ExpWorkshop.effect",
        "weekpoint" => "points.daily",
        _ => reward.Name,
    };

    private static RewardInfo TimeSkip(TimeSkipReward skip, Phrase name) =>
        new(RewardVariant.SkipTime, "SkipTime", Plain, $"{skip.Minutes}", name) { Place = Shop };

    private static RewardInfo ManagerCard(string id, string count)
    {
        var rarity = ManagerIds.RarityOf(id);
        string colour = rarity switch { Rarity.Legendary => Legendary, Rarity.Epic => Epic, _ => Rare };
        return new(RewardVariant.ManagerCard, id, $"rarity/{rarity.Name()}", In(colour, "×" + count), ManagerIds.NameKeyOf(id));
    }

    private static RewardInfo TreeCard(string id, string count)
    {
        var (colour, card) = id.Contains("Epic") ? (Epic, "rarity/epic") : (Rare, "rarity/rare");
        return new(RewardVariant.ManagerCard, id, card, In(colour, "×" + count), Phrase.Plain(In(colour, "{0}"), Phrase.Of("name." + id)));
    }

    private static RewardInfo OfficeModule(string id, string count, StringKeyArray<PlayerOfficeModuleData> modules)
    {
        var module = modules[id.Replace("Recipe", "")];
        string card = $"rarity/{module.Rarity.ToString().ToLowerInvariant()}";
        return new(RewardVariant.OfficeModule, id, Has(id, "recipe") ? card : card + ".cell", "×" + count, OfficeWords.NameOf(module, id));
    }

    private static RewardInfo Part(string id, string count)
    {
        var blueprint = BlueprintLooks.Of(BlueprintFragment.BlueprintOf(id));
        return new(RewardVariant.Fragment, $"{id}_0", Plain, "×" + count, NameOfPart("fragment.lootboxes", blueprint))
        {
            Fragment = FragmentPart.Of(id),
        };
    }

    /// <summary>"Print" 3 is the third, "Print3" too.</summary>
    private static RewardInfo Blueprint(string type, double amount)
    {
        string id = BlueprintLooks.All.ContainsKey(type) ? type : $"{type}{amount:0}";
        return new(RewardVariant.Default, id, "rarity/legendary.cell", "×1", NameOfPart("blueprint.unlock.prestige", BlueprintLooks.Of(id)));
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
