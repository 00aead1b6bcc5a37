using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A gear wheel that turns while what carries it moves: one way to the world's front, the other way back.</summary>
public sealed class RotateGearWheel : Component
{
    private float _lastPos;

    /// <summary>Degrees a second.</summary>
    [field: SceneData] public float Speed { get; set; }

    protected override void OnStart() => _lastPos = Ahead;

    protected override void OnFrame()
    {
        float turn = Math.Sign(Ahead - _lastPos) * Speed * Clock.Delta;
        if (turn != 0) Pose.Rotation = Turn.FromAngles(0, 0, turn) * Pose.Rotation;
        _lastPos = Ahead;
    }

    private float Ahead => Object.Parent!.Pose.Position.Z;
}
