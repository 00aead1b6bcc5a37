namespace Velmora.Game;

/// <summary>One set of an event's last day: it waits, runs for some hours, and is then bought or gone.</summary>
internal sealed class EventSetOffer(IDataBase db, CityOffer look, BaseOfferDurationData duration, OfferBanner banner)
{
    private readonly DbValue<EventSetOfferSnapshot> _snapshot = new(db, "EventSetOffer." + look.Id, new(), SaveType.CityIndependent);

    public CityOffer Look => look;

    public bool IsActivated => State is { EndTime: not null, IsPurchasedOrExpired: false };

    public GameTimestamp? EndTime => State.EndTime;

    private EventSetOfferSnapshot State => _snapshot.Value;

    /// <summary>Starts its time, once in an event.</summary>
    public void ActivateOffer(GameTimestamp eventEndTime, GameTimestamp eventStartTime)
    {
        if (State.EndTime is not null || State.IsPurchasedOrExpired) return;
        _snapshot.Save(new() { EndTime = CityOfferFamily.EndWithin(duration.OfferDuration, eventEndTime), EventStartTime = eventStartTime });
        Refresh();
    }

    /// <summary>What is left of an earlier event starts over.</summary>
    public void CheckEndTime(GameTimestamp eventStartTime)
    {
        if (State.EventStartTime is { } start && start != eventStartTime) _snapshot.Save(new());
        else if (IsActivated && !GameTime.Now.IsBefore(State.EndTime!.Value)) SetIsPurchased();
        banner.SetVisible(IsActivated);
    }

    public void SetIsPurchased()
    {
        State.IsPurchasedOrExpired = true;
        _snapshot.Save();
        Refresh();
    }

    public void Refresh()
    {
        banner.SetVisible(IsActivated);
        banner.SetEndTime(EndTime);
    }

    public void Hide() => banner.SetVisible(false);
}
