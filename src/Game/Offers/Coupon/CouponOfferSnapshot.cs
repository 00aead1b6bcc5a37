namespace Velmora.Game;

/// <summary>What is saved of the coupon offer.</summary>
public sealed class CouponOfferSnapshot
{
    public bool Active, LastChanceUsed;
    public GameTimestamp? ActivationForbiddenUntil, EndTime;
}
