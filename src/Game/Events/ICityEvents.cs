namespace Velmora.Game;

/// <summary>The cities that open for a while.</summary>
public interface ICityEvents
{
    /// <summary>The city that the player is in; none in the factory.</summary>
    CityEventType CurrentCityEvent { get; }

    bool InEventCity => CurrentCityEvent != CityEventType.None;
}
