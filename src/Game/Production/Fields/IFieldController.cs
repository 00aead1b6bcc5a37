namespace Velmora.Game;

/// <summary>One field of bushes.</summary>
public interface IFieldController
{
    /// <summary>Seconds that a worker with the given skill needs for a bush.</summary>
    float ActualWorkingTime(float processingTime);

    int GetBushesWithBerriesCount();
}
