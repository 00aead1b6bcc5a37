namespace Velmora.Game;

/// <summary>The pictures and amounts by which the window of daily tasks shows rewards.</summary>
internal sealed class DailyRewardLooks(StringKeyArray<ShopOfferData> offers)
{
    public const string Point = "sign/star";

    /// <summary>What a task pays is a secret until its turn comes.</summary>
    public static (string Icon, Phrase Amount) Secret => ("reward/unknown", default);

    /// <summary>Those without a picture are left out.</summary>
    public (string Icon, Phrase Amount)[] Of(DailyReward[] rewards) => [.. rewards.Select(LookOf).OfType<(string, Phrase)>()];

    private (string, Phrase)? LookOf(DailyReward reward)
    {
        if (offers.TryGetValue(reward.Key) is { AmountType: PurchaseAmountType.Time } skip)
            return ("reward/timeskip", Phrase.Time(reward.Count * skip.Amount * 60L, units: reward.Count > 1 ? 2 : 1));
        return Reward.IconOf(reward.Key) is { } icon ? (icon, Phrase.Plain($"×{reward.Count}")) : null;
    }
}
