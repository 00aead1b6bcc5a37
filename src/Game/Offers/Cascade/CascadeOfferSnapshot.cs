namespace Velmora.Game;

/// <summary>What is saved of an offer whose rewards come one after the other.</summary>
public sealed class CascadeOfferSnapshot : BaseSnapshot<string>
{
    public GameTimestamp? EndTime;
    public DateTime StartDate;

    /// <summary>The last reward that was claimed.</summary>
    public int ProgressNumber;
    public bool IsActivated, IsPurchasedOrExpired;
}
