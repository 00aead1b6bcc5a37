namespace Velmora.Game;

/// <summary>The trucks that fetch berries.</summary>
public interface IBerryTruckController : ISleepingFleet, ITransportsController
{
    /// <summary>During a lesson about trucks it hears the number of a truck and the state that the truck has just finished.</summary>
    void AddLoaderStateChangeCallback(Action<int, Type> callback);
}
