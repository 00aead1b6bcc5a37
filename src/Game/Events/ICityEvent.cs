namespace Velmora.Game;

/// <summary>One city that opens for a while.</summary>
public interface ICityEvent
{
    CityEventType Type { get; }

    bool PlayerParticipated { get; }

    CityEventState State { get; }

    GameTimestamp? GetStartTime { get; }

    GameTimestamp? GetEndTime { get; }

    /// <summary>The day of the event on which the player joined, from 1.</summary>
    int GetPlayerStartDay { get; }
}
