namespace Velmora.Game;

/// <summary>Pays the rewards of the track.</summary>
internal static class PassPayer
{
    private const string Group = "battle pass";

    /// <param name="level">What most reports call the level.</param>
    /// <param name="rowLevel">The level of the sheet that the reward stands in.</param>
    public static Payout Pay(Reward reward, int amount, bool isPremium, string level, string rowLevel)
    {
        string side = isPremium ? "reward premium" : reward is BoxReward ? "reward" : "reward simple";
        string reported = reward is MaterialReward or ManagerCoinReward ? rowLevel : level;
        var payout = Payout.From(new(Group, side, reported, isPremium ? "cash" : "free") { CoinsGroup = "battlePass" });
        payout.Add(reward, amount);
        return payout;
    }
}
