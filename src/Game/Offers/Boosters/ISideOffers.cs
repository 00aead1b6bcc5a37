namespace Velmora.Game;

/// <summary>Sells the short boosts at the edge of the screen.</summary>
public interface ISideOffers
{
    /// <summary>Seconds that a booster still runs, seconds that one bought for crystals lasts, and whether such a one is running.</summary>
    (float Remaining, int HardDuration, bool DoubleTimeUsed) GetOfferTimer(SideOfferType type);

    /// <summary>Buys a booster for crystals and starts it.</summary>
    void HardBuyBooster(SideOfferType type);
}
