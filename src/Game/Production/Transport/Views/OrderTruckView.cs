using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The truck that drives an order away; it has doors.</summary>
public class OrderTruckView : TransportViewBase
{
    private const float DoorMotionTime = .5f, OpenAngle = 125;

    [SceneData] internal Pose _leftDoor = null!, _rightDoor = null!;

    private readonly TweenChain _doorMotions = new();

    /// <summary>How they will stand when their motions are over.</summary>
    private bool _areDoorsOpen;

    public override TransportType Type => TransportType.WarehouseExitTransport;

    public void OpenDoors() => MoveDoors(open: true);

    public void CloseDoors() => MoveDoors(open: false);

    /// <summary>A motion begins when the one before is over.</summary>
    private void MoveDoors(bool open)
    {
        if (open == _areDoorsOpen) return;
        _areDoorsOpen = open;
        _doorMotions.AddAndPlay(this.Over(DoorMotionTime, share => TurnDoors(OpenAngle * (open ? share : 1 - share))));
    }

    private void TurnDoors(float angle)
    {
        _leftDoor.LocalAngles = new Vector3(0, angle, 0);
        _rightDoor.LocalAngles = new Vector3(0, -angle, 0);
    }
}
