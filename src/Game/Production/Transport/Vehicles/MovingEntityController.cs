using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Drives a vehicle along its roads, leg by leg.</summary>
public abstract class MovingEntityController : IMovingEntity
{
    private readonly RoadPath _path;
    private readonly Action _onArrival;

    /// <summary>Null while the vehicle stands.</summary>
    private Leg? _leg;

    /// <summary>After a restart it is shown where it was, even if another vehicle is in its way.</summary>
    private bool _shouldForceUpdate;

    protected MovingEntityController(TransportViewBase view, RoadPath path)
    {
        View = view;
        _path = path;
        _onArrival = OnDestinationReached;
    }

    public TransportViewBase View { get; }

    public MovingEntityData Data { get; } = new();

    public bool IsGoingForward { get; set; } = true;

    public void CalculatePath(Action onDestinationReachedCallback)
    {
        Data.DistanceTravelled = 0;
        if (Data.StartIndex == Data.DestinationIndex) onDestinationReachedCallback();
        else _leg = new Leg(_path, Data.StartIndex, Data.DestinationIndex, onDestinationReachedCallback);
    }

    /// <summary>Puts the vehicle down at a place; nothing happens when there is no such place.</summary>
    public void TeleportTo(int index)
    {
        if (_path.GetPositionAndRotationAtIndex(index) is not { } place) return;
        (View.Pose.Position, View.Pose.Rotation) = place;
        Stop();
        Data.StartIndex = Data.CurrentIndex = index;
    }

    /// <summary>The roads have all places of a saved trip.</summary>
    protected bool IsOnRoad(MovingEntityData trip) =>
        _path.Has(trip.StartIndex) && _path.Has(trip.DestinationIndex) && _path.Has(trip.CurrentIndex) && float.IsFinite(trip.DistanceTravelled);

    /// <summary>Goes on with a saved trip.</summary>
    /// <param name="enterState">Called when the vehicle stands at its last stop; the state may send it on, or finish at once.</param>
    protected void Resume(MovingEntityData trip, Action enterState)
    {
        TeleportTo(trip.CurrentIndex);
        Data.StartIndex = trip.StartIndex;
        Data.DestinationIndex = trip.DestinationIndex;
        Data.DestinationEntityId = trip.DestinationEntityId;
        enterState();
        if (_leg is null || Data.StateName != trip.StateName) return;
        Data.DistanceTravelled = trip.DistanceTravelled;
        _shouldForceUpdate = true;
    }

    protected void Stop()
    {
        Data.Moving = false;
        _leg = null;
    }

    protected void Move()
    {
        if (_leg?.IsReady() != true) return;
        Data.Moving = true;
        if (View.CanMove) Data.DistanceTravelled += Data.Speed * Clock.Delta;
        else if (!_shouldForceUpdate) return;
        _shouldForceUpdate = false;
        (View.Pose.Position, View.Pose.Rotation) = _path.GetPointAndRotationOnPath(
            Data.StartIndex, Data.DestinationIndex, Data.DistanceTravelled, _onArrival, goingBackWards: !IsGoingForward);
    }

    private void OnDestinationReached()
    {
        var onEnd = _leg!.OnEnd;
        Stop();
        Data.CurrentIndex = Data.DestinationIndex;
        onEnd();
    }
}
