namespace Velmora.Game;

/// <summary>What is saved of a set that one city event offers.</summary>
public sealed class EventSetOfferSnapshot : BaseSnapshot<string>
{
    public GameTimestamp? EndTime, EventStartTime;
    public bool IsPurchasedOrExpired;
}
