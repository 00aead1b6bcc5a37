namespace Velmora.Game;

/// <summary>What is saved of the rewards of the battle pass, by level.</summary>
public sealed class BattlePassRewardSnapshots : BaseSnapshots<BattlePassRewardSnapshot, string>;

/// <summary>One level with its two rewards.</summary>
public sealed class BattlePassRewardSnapshot : BaseSnapshot<string>
{
    public int Level;
    public bool TakenFree, TakenPremium;

    public bool IsTaken(bool premium) => premium ? TakenPremium : TakenFree;
}
