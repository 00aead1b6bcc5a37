namespace Velmora.Game;

/// <summary>How one reward of a box is shown.</summary>
/// <param name="Amount">As it is written, without a sign.</param>
public sealed record LootLook(string Icon, Rarity Rarity, Phrase Name, string Amount)
{
    /// <summary>What sort of thing it is, such as "Epic"; none for money.</summary>
    public Phrase Sort { get; init; }

    /// <summary>Where its sort is not shown, a part must not be taken for the whole.</summary>
    public Phrase Caption { get => field.IsEmpty ? Name : field; init; }

    public Phrase Level { get; init; }

    /// <summary>The part of a blueprint that is shown in place of its icon.</summary>
    public FragmentPart? Fragment { get; init; }

    /// <summary>How near the cards that the player has now bring the next level.</summary>
    public (float Share, Phrase Text)? Cards { get; init; }

    /// <summary>Money is an amount, all else so many pieces.</summary>
    public string Count => Sort.IsEmpty ? Amount : "×" + Amount;

    public static LootLook Of(Reward reward, double amount)
    {
        string count = Utils.ShortString(Math.Floor(amount));
        return reward switch
        {
            FragmentPartReward part => new(part.Icon, part.Rarity, part.Whole, count)
            {
                Sort = "fragment.lootboxes", Caption = part.Name, Fragment = part.Part,
            },
            ModuleReward module => new(module.Icon, module.Rarity, module.Name, count) { Sort = module.Sort.Title() },
            ManagerCardReward or TreeCard => new(reward.Icon, reward.Rarity, reward.Name, count) { Sort = $"{reward.Rarity.Name()}.rarity.managers" },
            _ => new(reward.Icon, reward.Rarity, reward.Name, count),
        };
    }
}

/// <summary>Finds the looks of what lay in a box.</summary>
internal sealed class LootLooks
{
    [Inject] private IGetManager _managers = null!;
    [Inject] private ITrees _trees = null!;

    public LootLook Of(KeyValuePair<string, double> loot)
    {
        var look = LootLook.Of(Reward.Parse(loot.Key), loot.Value);
        string id = LootKeys.IdOf(loot.Key);
        return LootKeys.KindOf(loot.Key) switch
        {
            LootKeys.TreeCard when _trees.GetTreeLook(id) is var tree =>
                look with { Rarity = tree.Rarity, Sort = $"{tree.Rarity.Name()}.rarity.managers", Level = LevelOf(tree.Level) },
            // A box that was filled in another city holds people who are not here.
            LootKeys.ManagerCard when _managers.GetManagerByID(id) is { } manager =>
                look with { Level = LevelOf(manager.Level), Cards = (manager.CardProgress(), ManagerWords.CardsOf(manager)) },
            _ => look,
        };
    }

    private static Phrase LevelOf(int level) => level > 0 ? Phrase.Of("lvl.managers", level) : default;
}
