namespace Velmora.Game;

/// <summary>A truck stands with open doors as long as there is something to put in.</summary>
public abstract class OpenDoorsState(TransportController truck, Func<bool> isWanted, Action onFinish) : EmptyState
{
    public override void Enter()
    {
        truck.View.TruckSoundsOnArrival();
        ((OrderTruckView)truck.View).OpenDoors();
    }

    public override void Tick()
    {
        if (isWanted()) return;
        truck.View.TruckSoundsOnDeparture();
        onFinish();
    }
}
