using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Turns a radar, which may look anywhere at first.</summary>
public sealed class RadarRotator : Component
{
    /// <summary>Degrees a second.</summary>
    [field: SceneData] public float Speed { get; set; } = 10;

    protected override void OnStart() => Pose.LocalAngles = new Vector3(0, Chance.Shared.Range(0, 360), 0);

    protected override void OnFrame() => Pose.LocalRotation *= Turn.FromAngles(0, Speed * Clock.Delta, 0);
}
