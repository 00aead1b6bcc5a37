namespace Velmora.Game;

/// <summary>Doubles a pack of coupons for a while.</summary>
[Pending]
public sealed class CouponOfferFamily : OfferFamily
{
    /// <summary>A pack is being bought: true when the offer was on, which ends with it.</summary>
    public bool TryUseUp() => false;
}
