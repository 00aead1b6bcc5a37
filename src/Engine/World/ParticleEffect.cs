using System.Numerics;

namespace Velmora.Engine;

/// <summary>What an emitter sends out: small models that fly up from it, grow and shrink away. Distances are world units, angles degrees.</summary>
public sealed record ParticleEffect(string Model)
{
    /// <summary>Sent out evenly, a second.</summary>
    public float Rate { get; init; }

    /// <summary>Sent out together at the start of every round.</summary>
    public int Burst { get; init; }

    /// <summary>Seconds of a round.</summary>
    public float Round { get; init; } = 1;

    public bool Loops { get; init; } = true;

    /// <summary>Seconds from appearing to vanishing.</summary>
    public float Life { get; init; } = 1;

    /// <summary>Speed at the start, along the emitter's y axis.</summary>
    public float Speed { get; init; } = 5;

    /// <summary>Largest angle between a particle's way and that axis; 90 is every way above the ground.</summary>
    public float Spread { get; init; } = 20;

    /// <summary>Distance from the emitter at which particles may begin.</summary>
    public float Radius { get; init; }

    /// <summary>What is added to the speed every second: gravity, wind.</summary>
    public Vector3 Pull { get; init; }

    /// <summary>Where particles face at the start; anywhere unless it is set.</summary>
    public float? Yaw { get; init; }

    /// <summary>Degrees a second about the vertical axis.</summary>
    public float Spin { get; init; }

    /// <summary>Size over the life, both from 0 to 1.</summary>
    public Curve Size { get; init; } = Curve.Through(Ease.OutQuad, (0, 0), (.25, 1), (1, 0));
}

/// <summary>All particle effects by name. The art registers them; without art an emitter sends out nothing.</summary>
public static class ParticleEffects
{
    private static readonly Dictionary<string, ParticleEffect> All = [];

    public static IReadOnlyCollection<string> Names => All.Keys;

    public static void Add(string name, ParticleEffect effect) => All[name] = effect;

    public static ParticleEffect? Find(string name) => All.GetValueOrDefault(name);
}
