using System.Numerics;

namespace Velmora.Engine;

/// <summary>Walks its object over the ground, round all obstacles, and comes to rest exactly where it was sent. It keeps its height.</summary>
public sealed class Walker : MovingComponent
{
    private static readonly WayFinder Ways = new();

    /// <summary>What is left of the way: its corners and its end.</summary>
    private readonly List<Vector2> _way = [];

    /// <summary>Units a second when it is in full stride.</summary>
    [field: SceneData] public float TopSpeed { get; set; } = 6;

    /// <summary>Units a second, gained or lost each second.</summary>
    [field: SceneData] public float Acceleration { get; set; } = 20;

    /// <summary>Degrees a second.</summary>
    [field: SceneData] public float TurningSpeed { get; set; } = 480;

    /// <summary>Units a second at this moment.</summary>
    public float Speed { get; private set; }

    /// <summary>Where it was last sent.</summary>
    public Vector3 Destination { get; private set; }

    public bool HasPath => _way.Count > 0;

    /// <summary>Sends it off; false, and it goes on as before, when no way leads there. Points up to a unit off the ground can be reached.</summary>
    public bool SetDestination(Vector3 point)
    {
        if (!Running || !Ways.Find(Flat(Pose.Position), Flat(point), _way)) return false;
        Destination = point;
        return true;
    }

    private protected override void Advance(double seconds)
    {
        if (!HasPath || seconds <= 0) return;
        var (at, time) = (Flat(Pose.Position), (float)seconds);
        if (!TurnTowards(_way[0] - at, time))
        {
            Speed = 0;
            return;
        }
        Speed = MathF.Min(MathF.Min(TopSpeed, Speed + Acceleration * time), MathF.Sqrt(2 * Acceleration * Left(at)));
        at = Walk(at, Speed * time);
        Pose.Position = new Vector3(at.X, Pose.Position.Y, at.Y);
        if (!HasPath) Rest();
    }

    /// <summary>False while its way still lies behind it.</summary>
    private bool TurnTowards(Vector2 direction, float time)
    {
        if (direction == Vector2.Zero) return true;
        var forward = Pose.Forward;
        float now = MathF.Atan2(forward.X, forward.Z), most = float.DegreesToRadians(TurningSpeed) * time;
        float missing = MathF.IEEERemainder(MathF.Atan2(direction.X, direction.Y) - now, MathF.Tau);
        Pose.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, now + Math.Clamp(missing, -most, most));
        return MathF.Abs(missing) - most < MathF.PI / 2;
    }

    private float Left(Vector2 at)
    {
        float left = 0;
        foreach (var corner in _way)
        {
            left += Vector2.Distance(at, corner);
            at = corner;
        }
        return left;
    }

    private Vector2 Walk(Vector2 at, float step)
    {
        while (HasPath)
        {
            float leg = Vector2.Distance(at, _way[0]);
            if (leg > step) return at + (_way[0] - at) * (step / leg);
            at = _way[0];
            step = step - leg;
            _way.RemoveAt(0);
        }
        return at;
    }

    private void Rest()
    {
        _way.Clear();
        Speed = 0;
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Z);
}
