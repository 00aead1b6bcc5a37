using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The trucks that fetch berries.</summary>
public interface IBerryTruckController : ISleepingFleet, ITransportsController
{
    /// <summary>For the camera; null when there is no such truck.</summary>
    Pose? GetObjectToFollow(int id);

    /// <summary>During a lesson about trucks it hears the number of a truck and the state that the truck has just finished.</summary>
    void AddLoaderStateChangeCallback(Action<int, Type> callback);
}
