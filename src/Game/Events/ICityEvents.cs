namespace Velmora.Game;

/// <summary>The cities that open for a while.</summary>
public interface ICityEvents
{
    /// <summary>The city that the player is in; none in the factory.</summary>
    CityEventType CurrentCityEvent { get; }

    bool InEventCity => CurrentCityEvent != CityEventType.None;

    /// <summary>What is added to the keys of values that every city saves for itself; empty for the factory.</summary>
    static string GetAddId(CityEventType type) => type == CityEventType.None ? "" : $"_{type}";

    /// <summary>The lessons at the beginning of this city are over; the factory has none.</summary>
    bool IsCurrentEventStartTutorialCompleted { get; }

    ICityEvent? GetRunningEvent { get; }

    /// <summary>Events that are over and that the player has joined.</summary>
    int FinishedEvents { get; }

    CityEventType LastCompletedEventType { get; }

    /// <summary>How many events the player has entered.</summary>
    int EventNumber { get; }
}
