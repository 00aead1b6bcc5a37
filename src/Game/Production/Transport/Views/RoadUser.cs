using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Keeps a vehicle from driving through those ahead of it. Only vehicles on a trip are in the way, and none waits for one
/// that waits for it, so every queue moves on in the end.
/// </summary>
/// <param name="outline">The ground that it covers, seen from the vehicle: east is to its right, north ahead.</param>
public sealed class RoadUser(Pose pose, Patch outline)
{
    /// <summary>Room that stays free to the vehicle ahead.</summary>
    private const float Distance = 1.2f;

    /// <summary>Seconds from the way being free to driving on.</summary>
    private const double Reaction = .5;

    private static readonly List<RoadUser> OnTrip = [];

    private RoadUser? _blocker;
    private double _waitsUntil;

    static RoadUser() => Host.AddReset(nameof(RoadUser), OnTrip.Clear);

    public void SetOnTrip(bool value)
    {
        _blocker = null;
        if (!value) OnTrip.Remove(this);
        else if (!OnTrip.Contains(this)) OnTrip.Add(this);
    }

    /// <summary>Looks ahead.</summary>
    public bool MayDriveOn()
    {
        _blocker = FindBlocker();
        if (_blocker is not null) _waitsUntil = Clock.Time + Reaction;
        return Clock.Time >= _waitsUntil;
    }

    private RoadUser? FindBlocker()
    {
        var bumper = pose.LocalPosition + Vector3.Transform(Vector3.UnitZ * outline.North, pose.LocalRotation);
        foreach (var other in OnTrip)
            if (other != this && other.IsNear(bumper) && !other.WaitsFor(this)) return other;
        return null;
    }

    private bool IsNear(Vector3 point)
    {
        var seen = Vector3.Transform(point - pose.LocalPosition, Quaternion.Conjugate(pose.LocalRotation));
        return outline.Grown(Distance).Holds(new Vector2(seen.X, seen.Z));
    }

    /// <summary>Directly, or behind others that do.</summary>
    private bool WaitsFor(RoadUser vehicle)
    {
        for (var ahead = _blocker; ahead is not null; ahead = ahead._blocker)
            if (ahead == vehicle) return true;
        return false;
    }
}
