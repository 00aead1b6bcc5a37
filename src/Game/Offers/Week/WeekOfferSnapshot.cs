namespace Velmora.Game;

/// <summary>What is saved of the offer of the week.</summary>
public sealed class WeekOfferSnapshot
{
    /// <summary>0 for none.</summary>
    public int CurrentVariation;

    /// <summary>Counts on through all variations, four rewards each.</summary>
    public int LastClaimedRewardIndex;
    public bool IsPurchasedOrExpired;
    public DateTime StartDate;
    public GameTimestamp? EndingTime;
}
