namespace Velmora.Game;

/// <summary>How far the player has come in the season.</summary>
/// <param name="RankPrice">In crystals.</param>
/// <param name="CanRestart">The next season may begin at once.</param>
public readonly record struct PassStanding(int Level, int Points, int LevelPoints, int RankPrice, bool CanRestart);

/// <summary>One side of a level, as the track shows it.</summary>
public readonly record struct PassSide(Prize Prize, PassRewardState State);

/// <summary>One level, as the track shows it.</summary>
public readonly record struct PassLevel(int Number, PassSide Free, PassSide Premium);

/// <summary>One task, as its row shows it.</summary>
public readonly record struct PassTask(string Number, TaskTypesBP Kind, double Progress, int Goal, int Points, int Done, int Times)
{
    public bool IsFinished => Done >= Times;

    public static PassTask Of(BattlePassTaskSnapshot task) =>
        new(task.ID, task.Type, task.CurrentProgress, task.Progression, task.Reward, task.CurrentNumberRepeat, task.NumberRepeat);
}

/// <summary>Turns the rewards of the track into what their tiles show: blue on the free side, golden on the other.</summary>
public sealed class PassPrizes(OfferPrizes prizes)
{
    public PassSide SideOf(PassReward reward, bool isPremium, PassRewardState state)
    {
        if (state == PassRewardState.Empty) return new(default, state);
        var rarity = isPremium ? Rarity.Legendary : Rarity.Rare;
        return new(prizes.Of(reward.Name, reward.Amount) with { Rarity = rarity, IsSpecial = state == PassRewardState.Open, Hint = default }, state);
    }

    /// <summary>All that the golden side of a season holds.</summary>
    public Prize[] PremiumOf(IEnumerable<BattlePassRewardsData> table) =>
        Array.ConvertAll(RewardTrack.GetPremiumRewards(table), reward => prizes.Of(reward.Name, reward.Amount));
}
