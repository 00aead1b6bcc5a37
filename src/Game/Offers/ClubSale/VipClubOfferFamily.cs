namespace Velmora.Game;

/// <summary>Sells the club, for a while at half its price.</summary>
[Pending]
public sealed class VipClubOfferFamily : OfferFamily
{
    public GameTimestamp ForceStartSale() => GameTime.Now;
}
