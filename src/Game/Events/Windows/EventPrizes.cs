namespace Velmora.Game;

/// <summary>How the rewards of goals and ranks look, by the names that the sheets give them.</summary>
public static class EventPrizes
{
    public static Prize Of(string text, double amount)
    {
        var reward = Reward.Parse(text);
        return Prize.Of(reward, amount) with
        {
            Icon = IconOf(reward),
            Rarity = RarityOf(reward), IsSpecial = RarityOf(reward) >= Rarity.Epic, Hint = default,
            About = Phrase.Lines(reward.Name, UseOf(reward)),
        };
    }

    /// <summary>What an event pays comes home, and the factory's boxes have other colours than those of its city.</summary>
    internal static string IconOf(Reward reward) => reward is BoxReward ? $"{reward.Icon}@{Theme.Factory.Name}" : reward.Icon;

    internal static bool IsNothing(string? text) => text is null or "" or "none";

    /// <summary>How much time a skip saves.</summary>
    internal static Phrase LengthOf(string skip) => skip.ToLowerInvariant() + ".desc";

    /// <summary>As the card that reveals it.</summary>
    internal static LootLook LookOf(Reward reward, double amount) =>
        new(reward.Icon, RarityOf(reward), reward.Name, Utils.ShortStringRound(amount))
        {
            Sort = reward switch
            {
                TimeSkipReward => LengthOf(reward.Text),
                ManagerCardReward or BoxReward => $"{RarityOf(reward).Name()}.rarity.managers",
                _ => default(Phrase),
            },
        };

    /// <summary>Each kind once with its sum, in the order in which they first appear.</summary>
    internal static Prize[] TotalsOf(IEnumerable<(string? Reward, int Amount)> rewards) =>
    [
        .. rewards.Where(static one => !IsNothing(one.Reward))
            .GroupBy(static one => one.Reward!, static one => one.Amount)
            .Select(static kind => Of(kind.Key, kind.Sum())),
    ];

    /// <summary>Of what does not explain itself as money does.</summary>
    private static Phrase UseOf(Reward reward) => reward switch
    {
        ManagerCardReward => ManagerWords.GainsOfMaster(reward.Text),
        TimeSkipReward => "use.skiptime.events",
        BoxReward => "use.box.events",
        _ => reward.Hint.Equals(reward.Name) ? default : reward.Hint,
    };

    /// <summary>Events rate crystals and points alike.</summary>
    private static Rarity RarityOf(Reward reward) => reward is CrystalReward or PassPointReward ? Rarity.Epic : reward.Rarity;
}
