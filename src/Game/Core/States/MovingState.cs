namespace Velmora.Game;

/// <summary>Sends a vehicle on its way.</summary>
public abstract class MovingState(IMovingEntity entity, Action onDestinationReached, bool backward) : EmptyState
{
    public override void Enter()
    {
        entity.IsGoingForward = !backward;
        entity.CalculatePath(onDestinationReached);
    }
}
