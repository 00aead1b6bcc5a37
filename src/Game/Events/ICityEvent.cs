namespace Velmora.Game;

/// <summary>One city that opens for a while.</summary>
public interface ICityEvent
{
    CityEventType Type { get; }

    bool PlayerParticipated { get; }

    CityEventState State { get; }

    GameTimestamp? GetStartTime { get; }

    GameTimestamp? GetEndTime { get; }
}
