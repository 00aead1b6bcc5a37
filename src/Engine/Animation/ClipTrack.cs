using System.Numerics;

namespace Velmora.Engine;

/// <summary>How one trait of one part runs through a clip: a curve for each of its numbers that moves.</summary>
internal sealed class ClipTrack(string part, Trait trait)
{
    public string Part { get; } = part;
    public Trait Trait { get; } = trait;
    public Curve?[] Curves { get; } = new Curve?[3];

    public Vector3 At(double time, Vector3 still) =>
        new(Curves[0]?.At(time) ?? still.X, Curves[1]?.At(time) ?? still.Y, Curves[2]?.At(time) ?? still.Z);
}
