namespace Velmora.Game;

/// <summary>How far a timed event has come.</summary>
public enum CityEventState
{
    Unavailable,
    Available,
    Running,
    Completed,
}
