namespace Velmora.Game;

/// <summary>What is saved of the offers of all city events, and how many events there were.</summary>
public sealed class EventSnapshots
{
    /// <summary>By slot, from 1.</summary>
    public Dictionary<int, EventSnapshot>? Snapshots = [];
    public GameTimestamp? LegendaryOfferEndTime;

    /// <summary>Multiplies the price of the legendary offer.</summary>
    public int LegendaryOfferIndexDelta;
    public bool PurchaseedLegendaryOffer;

    /// <summary>The player has earned the legendary offer, and has yet to be told. Its time begins then.</summary>
    public bool IsLegendaryOfferDue;

    /// <summary>How many events have ended in which the player took part.</summary>
    public int FinishedEvents;
    public EventUpdateBlock UpdateBlock;
}

/// <summary>One slot for an offer.</summary>
public sealed class EventSnapshot
{
    public string? OfferId;
    public bool IsTaken, IsOpen;
}

/// <summary>Keeps events back after an update of the game.</summary>
public struct EventUpdateBlock
{
    public string? BlockedOnVersion;
    public GameTimestamp? BlockedUntil;
}
