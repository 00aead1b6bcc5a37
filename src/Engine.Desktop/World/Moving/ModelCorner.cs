using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// A corner that is lit while it is drawn. Colour and glow are square roots of linear light; their fourth bytes say how much of the
/// sun and of the sky other parts of the model leave over.
/// </summary>
internal readonly record struct ModelCorner(Vector3 Position, Vector3 Normal, uint Colour, uint Glow)
{
    public static ModelCorner From(in Vertex corner) => new(corner.Position, corner.Normal, Pack(corner.Colour), Pack(corner.Glow));

    public ModelCorner With(byte sun, byte sky) => this with { Colour = Colour | (uint)sun << 24, Glow = Glow | (uint)sky << 24 };

    /// <summary>This corner with a finished colour.</summary>
    public ModelCorner With(uint finished) => this with { Colour = finished };

    private static uint Pack(Vector3 light)
    {
        var root = Vector3.SquareRoot(Vector3.Clamp(light, Vector3.Zero, Vector3.One)) * 255 + new Vector3(.5f);
        return (uint)root.X | (uint)root.Y << 8 | (uint)root.Z << 16;
    }
}
