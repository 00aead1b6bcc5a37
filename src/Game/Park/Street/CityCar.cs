using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One car of the park. It follows its route, and brakes in time for whatever it is told lies ahead.</summary>
public sealed class CityCar
{
    /// <summary>Steps and seconds.</summary>
    private const float MaxSpeed = 3.2f, Acceleration = 3, Braking = 5;

    /// <summary>It looks so far along its route, and takes a car so near to that line for one in its way.</summary>
    private const float Sight = 7, HalfLane = 1;

    /// <summary>Kept free between its own middle and the first place where another is in its way.</summary>
    private const float Distance = 2;

    private readonly SceneObject _model;
    private float _driven, _speed;

    internal CityCar(SceneObject model) => _model = model;

    /// <summary>On the plan.</summary>
    public Vector2 At { get; private set; }

    internal CarRoute Route { get; private set; } = null!;

    internal bool HasArrived => _driven >= Route.Length;

    internal bool IsOnRing => IsPast(Route.GiveWayAt) && _driven < Route.LeavesRingAt;

    internal bool IsPast(float line) => _driven > line;

    internal void Start(CarRoute route, float driven)
    {
        Route = route;
        _driven = driven;
        _speed = 0;
        At = route.At(driven);
    }

    /// <summary>A line that it has passed holds it no more.</summary>
    internal float RoomUpTo(float line)
    {
        const float Short = .05f;
        return IsPast(line) ? float.MaxValue : Math.Max(0, line - Short - _driven);
    }

    internal float RoomBehind(CityCar other)
    {
        if (Vector2.Distance(At, other.At) > Sight + HalfLane) return float.MaxValue;

        for (float ahead = HalfLane * 1.5f; ahead < Sight; ahead += CarRoute.Every)
            if (Vector2.Distance(Route.At(_driven + ahead), other.At) < HalfLane) return Math.Max(0, ahead - Distance);
        return float.MaxValue;
    }

    /// <param name="room">Steps before it has to stand.</param>
    internal void Drive(float seconds, float room)
    {
        _speed = Math.Min(Math.Min(MaxSpeed, _speed + Acceleration * seconds), MathF.Sqrt(2 * Braking * room));
        _driven += Math.Min(room, _speed * seconds);
        At = Route.At(_driven);
    }

    internal void Show()
    {
        const float Axle = .7f;
        _model.Pose.LocalPosition = ParkPlan.ToLocal(At, ParkPlan.RoadTop);
        _model.Pose.LocalAngles = new Vector3(0, ParkPlan.YawOf(Route.At(_driven + Axle) - Route.At(_driven - Axle)), 0);
    }
}
