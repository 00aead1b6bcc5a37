namespace Velmora.Game;

/// <summary>The cities that open for a while.</summary>
public interface ICityEvents
{
    /// <summary>The city that the player is in; none in the factory.</summary>
    CityEventType CurrentCityEvent { get; }

    CityEventType LastCompletedEventType { get; }

    /// <summary>The event that is announced.</summary>
    ICityEvent? GetAvailableEvent { get; }

    ICityEvent? GetRunningEvent { get; }

    /// <summary>The event whose rewards wait.</summary>
    ICityEvent? GetCompletedEvent { get; }

    bool InEventCity => CurrentCityEvent != CityEventType.None;

    /// <summary>The lessons at the beginning of this city are over; the factory has none.</summary>
    bool IsCurrentEventStartTutorialCompleted { get; }

    /// <summary>Events that are over and that the player has joined.</summary>
    int FinishedEvents { get; }

    /// <summary>How many events the player has entered.</summary>
    int EventNumber { get; }

    /// <summary>What is added to the keys of values that every city saves for itself; empty for the factory.</summary>
    static string GetAddId(CityEventType type) => type == CityEventType.None ? "" : DbValue.GetAddId(type);

    /// <summary>Hears just before an event begins to run.</summary>
    void SetOnEventStart(Action<ICityEvent> callback);

    /// <summary>Hears only of events that the player has joined.</summary>
    void SetOnEventEnd(Action<ICityEvent> callback);

    /// <summary>Hears when the rewards are paid and the event's record is fresh again.</summary>
    void SetOnClaimRewards(Action<ICityEvent> callback);

    /// <summary>Null for the factory.</summary>
    ICityEvent? GetEventByType(CityEventType type);

    /// <summary>A switch of the tables, which stays off until an event that an older version has begun is over.</summary>
    /// <param name="fieldName">Its column, such as "A2".</param>
    bool InTestAndBlockedState(string version, string fieldName);
}
