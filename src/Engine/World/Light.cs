using System.Numerics;

namespace Velmora.Engine;

/// <summary>How a place is lit: a sun with soft edges, the open sky, and what shines back from all around.</summary>
public sealed record Light
{
    /// <summary>Direction to the sun, in the world; the length does not matter.</summary>
    public Vector3 ToSun { get; init; } = new(.606f, 1, -.339f);

    public Colour Sun { get; init; } = "FFEFD0";
    public float SunStrength { get; init; } = .6525f;

    public Colour Sky { get; init; } = "EBDDF2";
    public float SkyStrength { get; init; } = .477f;

    /// <summary>What reaches every surface, in shade too: on tops, running to <see cref="Below"/> on undersides.</summary>
    public Colour Above { get; init; } = "FFF6EA";
    public Colour Below { get; init; } = "FFCFA0";
    public float AroundStrength { get; init; } = .35f;

    /// <summary>Linear light from which on colours grow ever more slowly towards white.</summary>
    public float Shoulder { get; init; } = .62f;

    /// <summary>What is seen where nothing stands, from the top of the picture to its foot.</summary>
    public Colour BehindTop { get; init; } = "AEDD63";
    public Colour BehindMiddle { get; init; } = "AEDD63";
    public Colour BehindFoot { get; init; } = "AEDD63";
}
