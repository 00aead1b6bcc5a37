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

    /// <summary>When the next coupons of the day are due; null in a club without coupons.</summary>
    GameTimestamp? DayToAddCoupons { get; }

    /// <summary>The member has got the card of the club's manager.</summary>
    bool ManagerCardClaimed { get; }

    /// <param name="restore">The player had bought it before.</param>
    void SetPurchased(bool value, bool restore);

    /// <summary>The shop has handed out that card.</summary>
    void ClaimCard();

    /// <summary>Tells when the player joins or leaves.</summary>
    void SetOnPurchasedStateChangedCallback(Action callback);
}
