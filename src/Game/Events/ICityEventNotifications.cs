namespace Velmora.Game;

/// <summary>Finds the events that players are reminded of.</summary>
public interface ICityEventNotifications
{
    ICityEvent? GetEventByType(CityEventType type);
}
