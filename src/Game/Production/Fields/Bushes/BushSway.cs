using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Shakes a bush for as long as it is enabled. A round bush hardly shows a turn, but would need new pictures for it all the time; so it
/// tilts, ducks and stretches.
/// </summary>
public sealed class BushSway : Component
{
    /// <summary>Degrees, and a share of the height.</summary>
    private const float TiltAmplitude = .5f, ScaleAmplitude = .05f;

    /// <summary>Seconds for once to and fro; they differ, so that the shaking does not repeat itself.</summary>
    private const double TiltPeriod = .35, ScalePeriod = .33;

    private Vector3 _initialScale;
    private Quaternion _initialRotation;
    private double _timer;

    protected override void OnCreate()
    {
        _initialRotation = Pose.LocalRotation;
        _initialScale = Pose.LocalScale;
        Enabled = false;
    }

    /// <summary>No two bushes shake alike.</summary>
    protected override void OnEnable() => _timer = Chance.Shared.Range(0f, 10f);

    protected override void OnDisable()
    {
        Pose.LocalRotation = _initialRotation;
        Pose.LocalScale = _initialScale;
    }

    protected override void OnFrame()
    {
        _timer += Clock.Delta;
        double tilt = _timer / TiltPeriod;
        Pose.LocalRotation = _initialRotation * Turn.FromAngles(TiltAmplitude * Wave(tilt), 0, TiltAmplitude * Wave(tilt + .2));
        Pose.LocalScale = _initialScale with { Y = _initialScale.Y + ScaleAmplitude * Wave(_timer / ScalePeriod) };
    }

    private static float Wave(double rounds) => (float)Math.Sin(Math.Tau * (rounds % 1));
}
