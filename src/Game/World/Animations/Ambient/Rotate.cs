using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Turns its object about its own axes, by so many degrees a second about each.</summary>
public class Rotate : Component
{
    [field: SceneData] public float X { get; set; }
    [field: SceneData] public float Y { get; set; }
    [field: SceneData] public float Z { get; set; }

    protected override void OnFrame() => Pose.LocalRotation *= Turn.FromAngles(X * Clock.Delta, Y * Clock.Delta, Z * Clock.Delta);
}
