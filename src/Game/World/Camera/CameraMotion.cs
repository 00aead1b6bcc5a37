using System.Numerics;

namespace Velmora.Game;

/// <summary>
/// What fingers do to the camera of a location: it follows them a little softly, glides on when they let go, stays within its bounds, and
/// comes nearer or goes farther between two sizes. All of it is tuned for 30 frames a second.
/// </summary>
public sealed class CameraMotion(float dotsPerInch)
{
    /// <summary>Half of the visible height, in world units: nearest and farthest.</summary>
    public const float MaxZoom = 45, MinZoom = 80;

    /// <summary>World units for an inch of a finger's way.</summary>
    private const float SpeedMult = 40;

    /// <summary>How far a caller may take it beyond its bounds when it is near.</summary>
    private const float ZoomOffset = 170;

    private const float MobileZoomMult = .1f, Softness = .5f, GlideLoss = .2f, Nothing = .001f;

    /// <summary>From the way of a finger over the screen to that of the camera over the ground.</summary>
    private const float Turn = 32.76f;

    private static readonly Vector2 SwipeShares = new(.37f, .47f);

    private Vector2 _cachedDeltaPosition;

    public CameraBounds Bounds { get; set; } = CameraBounds.MainCity;

    /// <summary>What fingers can reach.</summary>
    public (float Farthest, float Nearest) ZoomInterval { get; set; } = (MinZoom, MaxZoom);

    public float CurrentZoom { get; private set; } = MinZoom;

    /// <summary>1 at the nearest size, 0 at the farthest.</summary>
    public float ZoomRatio => RatioOf(CurrentZoom);

    /// <summary>Where the camera should be.</summary>
    public Vector3 DesiredPosition { get; set; }

    /// <summary>How far a drag moves the camera: up to twice as far when zoomed out.</summary>
    public Vector2 Scaled(Vector2 delta) => delta * SwipeShares * (2 - ZoomRatio);

    /// <summary>A finger moved by so many pixels.</summary>
    public void Swipe(Vector2 delta, Vector3 from)
    {
        delta = Scaled(delta);
        _cachedDeltaPosition = Vector2.Lerp(_cachedDeltaPosition, delta, Softness);
        if (Vector2.Distance(_cachedDeltaPosition, delta) < Nothing) _cachedDeltaPosition = delta;
        Move(from);
    }

    /// <summary>Called in every frame without a finger: the camera glides on ever more slowly.</summary>
    public void StopSwipe(Vector3 from)
    {
        _cachedDeltaPosition = Vector2.Lerp(_cachedDeltaPosition, Vector2.Zero, GlideLoss);
        if (_cachedDeltaPosition.Length() < Nothing) _cachedDeltaPosition = Vector2.Zero;
        else Move(from);
    }

    /// <summary>Ends every movement at once.</summary>
    public void Halt() => _cachedDeltaPosition = Vector2.Zero;

    /// <summary>Two fingers closed by so many pixels, or parted by as many when it is negative.</summary>
    public void Zoom(float amount) => SetZoom(Math.Clamp(CurrentZoom + MobileZoomMult * amount, ZoomInterval.Nearest, ZoomInterval.Farthest));

    /// <summary>Any size, also beyond what fingers reach.</summary>
    public void SetZoom(float size) => CurrentZoom = size;

    /// <summary>Leads the camera to a place.</summary>
    public void SetPosition(Vector3 position) => DesiredPosition = Reachable(position, CurrentZoom);

    /// <summary>How near to a place the camera can be led at some size.</summary>
    public Vector3 Reachable(Vector3 position, float size) => Bounds.Clamp(position, RatioOf(size) * ZoomOffset);

    private float RatioOf(float size) => 1 - (size - ZoomInterval.Nearest) / (ZoomInterval.Farthest - ZoomInterval.Nearest);

    private void Move(Vector3 from)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Turn));
        var inches = _cachedDeltaPosition / dotsPerInch;
        DesiredPosition = Bounds.Clamp(from + SpeedMult * new Vector3(inches.X * cos + inches.Y * sin, 0, inches.Y * cos - inches.X * sin));
    }
}
