namespace Velmora.Game;

/// <summary>One thing that a rank pays.</summary>
public readonly record struct LeaderboardReward(string Reward, int Amount)
{
    /// <summary>The key of an empty place in a row of rewards.</summary>
    public const string None = "none";

    public bool IsEmpty => Reward is None or "";
}
