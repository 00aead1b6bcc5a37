namespace Velmora.Game;

/// <summary>The season's pass, with all that it knows.</summary>
public interface IBattlePass : IBattlePassPurchase
{
    bool IsOn { get; }

    PassSeason Season { get; }
    PassPremium Premium { get; }
    PassTasks Tasks { get; }
    RewardTrack Track { get; }

    bool IsOfferActive { get; }
    bool IsBigOfferActive { get; }

    /// <returns>False when the reward is not open, or cannot be paid yet; it then stays where it is.</returns>
    bool TakeReward(int level, bool isPremium, Action? afterBoxes = null);
}
