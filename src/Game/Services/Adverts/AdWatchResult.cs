namespace Velmora.Game;

/// <summary>What became of an advert that was asked for.</summary>
public enum AdWatchResult
{
    /// <summary>Nothing is given for it.</summary>
    NotWatched,
    Watched,
    SkippedWithCoupon,
    SkippedWitVipClub,
}
