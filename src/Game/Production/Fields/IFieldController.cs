namespace Velmora.Game;

/// <summary>One field of bushes.</summary>
public interface IFieldController
{
    /// <summary>Seconds that a bush takes somebody with the given skill.</summary>
    float ActualWorkingTime(float processingTime);

    int GetBushesWithBerriesCount();
}
