using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Turns its object, which grows and shrinks to nothing again and again: something that glitters.</summary>
public sealed class RotateScale : Rotate
{
    /// <summary>How fast it pulses, in radians a second.</summary>
    [field: SceneData] public float Speed { get; set; }

    /// <summary>Its largest size.</summary>
    [field: SceneData] public float Magniute { get; set; } = 1;

    /// <summary>Every second time it is turned inside out.</summary>
    public float SineAmount => Magniute * (float)Math.Sin(Clock.Time * Speed);

    protected override void OnFrame()
    {
        base.OnFrame();
        Pose.LocalScale = new Vector3(SineAmount);
    }
}
