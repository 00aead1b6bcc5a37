using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the bush shakes.</summary>
public sealed partial class BushView
{
    /// <summary>Degrees about the upright axis and about the two others, and a share of the height.</summary>
    [SceneData] private float _rotationAmplitude = 3.45f, _tiltAmplitude = .5f, _scaleAmplitude = .01f;

    /// <summary>Frames in which it shakes once to and fro, and the seconds of each.</summary>
    [SceneData] private int _frameDuration = 18;
    [SceneData] private float _frameTime = 1 / 60f;

    private Vector3 _initialScale;
    private Quaternion _initialRotation;
    private double _rotationTimer, _scaleTimer, _tiltTimer;

    /// <summary>A bush that nobody picks has nothing to do in a frame.</summary>
    private bool _isBerryGathering { get => Enabled; set => Enabled = value; }

    private double Period => _frameTime * _frameDuration;

    /// <summary>Somebody picks, and the bush shakes.</summary>
    public void SetBerryGathering(bool value)
    {
        _isBerryGathering = value;
        _currentBushModel?.FruitFxObject.SetActive(value);
        if (!value) (_modelPosition.LocalRotation, _modelPosition.LocalScale) = (_initialRotation, _initialScale);
    }

    protected override void OnCreate()
    {
        (_initialRotation, _initialScale) = (_modelPosition.LocalRotation, _modelPosition.LocalScale);
        _isBerryGathering = false;
    }

    protected override void OnFrame()
    {
        _rotationTimer += Clock.Delta;
        _scaleTimer += Clock.Delta;
        _tiltTimer += Clock.Delta;
        double tilt = _tiltTimer / (Period + .05);
        var turn = new Vector3(_tiltAmplitude * Wave(tilt), _rotationAmplitude * Wave(_rotationTimer / Period), _tiltAmplitude * Wave(tilt + .2));
        _modelPosition.LocalRotation = _initialRotation * Turn.FromAngles(turn);
        _modelPosition.LocalScale = _initialScale with { Y = _initialScale.Y + _scaleAmplitude * Wave(_scaleTimer / (Period + .03)) };
    }

    /// <summary>No two bushes shake alike.</summary>
    private void StartTimers()
    {
        double Any() => Chance.Shared.Range(0f, 2 * (float)Period);
        (_rotationTimer, _scaleTimer, _tiltTimer) = (Any(), Any(), Any());
    }

    private static float Wave(double rounds) => (float)Math.Sin(Math.Tau * (rounds % 1));
}
