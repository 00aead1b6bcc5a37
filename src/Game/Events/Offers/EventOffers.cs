namespace Velmora.Game;

/// <summary>The offers that come with an event: a set for each building of its city, and a legendary card at home after it.</summary>
public sealed class EventOffers
{
    [Inject] private ICityEvents _cityEvents = null!;

    private readonly BuildingSets _sets = EntryPoint.DirectCreate<BuildingSets>();
    private readonly LegendaryOffer _legendary = EntryPoint.DirectInject<LegendaryOffer>();
    private DbValue<EventSnapshots> _saved = null!;

    /// <summary>The record that the offers share with the events' counters.</summary>
    public void Bind(DbValue<EventSnapshots> saved) => _saved = _sets.Saved = _legendary.Saved = saved;

    /// <summary>Called in every city, once the player's tier has events.</summary>
    public void Init(EventDataContainer data)
    {
        if (!_cityEvents.InEventCity)
        {
            _legendary.Init(data.EventsBasic[0].LegendaryCardOfferData);
            return;
        }
        if (_saved.Value.Snapshots is not { Count: > 0 }) SetStartOfferSnapshotValue();
        _sets.Init();
    }

    /// <summary>Called at home.</summary>
    public void EverySecond() => _legendary.Check();

    /// <summary>An event begins: its slots are closed, and the last one's legendary offer is over.</summary>
    public void SetStartOfferSnapshotValue() =>
        _saved.Save(new() { Snapshots = BuildingSets.NewSlots(), FinishedEvents = _saved.Value.FinishedEvents });

    /// <returns>The set to present at the start of a session; null when none waits.</returns>
    public PanelBase? TryShowSetOffer() => _sets.FillWithFirst();

    /// <summary>After a claim. The offer opens by itself, also after a restart.</summary>
    public void OfferLegendary(int maxRewardIndex, int rewardIndexDelta) => _legendary.Offer(maxRewardIndex, rewardIndexDelta);
}
