namespace Velmora.Game;

/// <summary>Knows whether the player is in the club, and what that adds.</summary>
public interface IVipClub
{
    bool Purchased { get; }

    VipClubType Type { get; }

    /// <summary>Members have limits of their own for what adverts give.</summary>
    bool AdRestrictionsState { get; }

    /// <summary>What the club multiplies the income of an absence by; 1 without it.</summary>
    float OfflineIncomeModifier { get; }

    /// <summary>What the club multiplies the rewards of orders by; 1 without it.</summary>
    float OrderRewardModifier { get; }

    /// <summary>Tells when the player joins or leaves.</summary>
    void SetOnPurchasedStateChangedCallback(Action callback);
}
