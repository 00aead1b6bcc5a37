namespace Velmora.Game;

/// <summary>Where a task of the day or a reward of the week stands.</summary>
public enum RewardState
{
    Active,
    Blocked,
    Claimed,
    CanClaim,
}
