using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Turns its object round and round.</summary>
public sealed class RotateWithSpeed : Component
{
    /// <summary>Degrees a second.</summary>
    [field: SceneData] public float RotationSpeed { get; set; } = 100;

    /// <summary>Seen from the object itself.</summary>
    [field: SceneData] public Vector3 RotationAxis { get; set; } = Vector3.UnitY;

    protected override void OnFrame() =>
        Pose.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.Normalize(RotationAxis), float.DegreesToRadians(RotationSpeed * Clock.Delta));
}
