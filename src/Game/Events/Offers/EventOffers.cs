namespace Velmora.Game;

/// <summary>The offers that come with an event: a set for each building of its city, and a legendary card at home after it.</summary>
[Pending]
public sealed class EventOffers
{
    /// <summary>The record that the offers share with the events' counters.</summary>
    public void Bind(DbValue<EventSnapshots> saved) { }

    /// <summary>Called in every city, once the player's tier has events.</summary>
    public void Init(EventDataContainer data) { }

    public void EverySecond() { }

    /// <summary>An event begins: its slots are closed, and the last one's legendary offer is over.</summary>
    public void SetStartOfferSnapshotValue() { }

    /// <returns>The set to present at the start of a session; null when none waits.</returns>
    public PanelBase? TryShowSetOffer() => null;

    /// <summary>After a claim. The offer opens by itself once the screen is free.</summary>
    public void OfferLegendary(int maxRewardIndex, int rewardIndexDelta) { }
}
