namespace Velmora.Game;

/// <summary>Something that drives along the roads of the location.</summary>
public interface IMovingEntity
{
    bool IsGoingForward { get; set; }

    /// <summary>Finds the way and begins to move along it; calls back at its end.</summary>
    void CalculatePath(Action onDestinationReachedCallback);
}
