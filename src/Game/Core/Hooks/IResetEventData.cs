namespace Velmora.Game;

/// <summary>A controller that keeps something for each city, and begins it anew when the city opens.</summary>
public interface IResetEventData
{
    void ResetEventData(ICityEvent startedEvent);
}
