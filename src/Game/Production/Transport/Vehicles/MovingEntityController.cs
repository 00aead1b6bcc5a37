using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Drives a vehicle along its roads, leg by leg.</summary>
public abstract class MovingEntityController : IMovingEntity
{
    private readonly RoadPath _path;
    private readonly Action _onArrival;

    /// <summary>Null while the vehicle stands.</summary>
    private Leg? _leg;
    private bool _shouldForceUpdate;

    protected MovingEntityController(TransportViewBase view, RoadPath path, MovingEntityData data)
    {
        (View, _path, Data) = (view, path, data);
        _onArrival = OnDestinationReached;
    }

    public TransportViewBase View { get; }

    public MovingEntityData Data { get; }

    public bool IsGoingForward { get; set; } = true;

    public void CalculatePath(Action onDestinationReachedCallback)
    {
        Data.DistanceTravelled = 0;
        if (Data.StartIndex == Data.DestinationIndex)
        {
            onDestinationReachedCallback();
            return;
        }
        var leg = _leg = new Leg(onDestinationReachedCallback);
        _path.CalculatePath(Data.StartIndex, Data.DestinationIndex, () => leg.IsKnown = true);
    }

    /// <summary>Puts the vehicle down at a place; nothing happens when there is no such place.</summary>
    public void TeleportTo(int index)
    {
        if (!Place(index)) return;
        Stop();
        Data.StartIndex = Data.CurrentIndex = index;
    }

    /// <summary>Goes on where the vehicle was when it was saved. It has entered its state again.</summary>
    protected void RestorePosition(MovingEntityData saved, Vector3 angles)
    {
        Place(saved.CurrentIndex);
        View.Pose.Angles = angles;
        if (_leg is null || (saved.StartIndex, saved.DestinationIndex) != (Data.StartIndex, Data.DestinationIndex)) return;
        (Data.DistanceTravelled, _shouldForceUpdate) = (saved.DistanceTravelled, true);
    }

    protected void Stop() => (Data.Moving, _leg) = (false, null);

    protected void Move()
    {
        if (_leg is not { IsKnown: true }) return;
        Data.Moving = true;
        if (View.CanMove) Data.DistanceTravelled += Data.Speed * Clock.Delta;
        else if (!_shouldForceUpdate) return;
        _shouldForceUpdate = false;
        UpdatePosition();
    }

    private void UpdatePosition()
    {
        var (position, rotation) = _path.GetPointAndRotationOnPath(
            Data.StartIndex, Data.DestinationIndex, Data.DistanceTravelled, _onArrival, goingBackWards: !IsGoingForward);
        (View.Pose.Position, View.Pose.Rotation) = (position, rotation);
    }

    private void OnDestinationReached()
    {
        var onEnd = _leg!.OnEnd;
        Stop();
        Data.CurrentIndex = Data.DestinationIndex;
        onEnd();
    }

    private bool Place(int index)
    {
        if (_path.GetPositionAndRotationAtIndex(index) is not var (position, rotation)) return false;
        (View.Pose.Position, View.Pose.Rotation) = (position, rotation);
        return true;
    }

    /// <summary>A way from one place to the next.</summary>
    private sealed class Leg(Action onEnd)
    {
        /// <summary>Set by whoever finds the way, on any thread.</summary>
        public volatile bool IsKnown;

        public Action OnEnd => onEnd;
    }
}
