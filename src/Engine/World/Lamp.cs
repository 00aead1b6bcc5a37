namespace Velmora.Engine;

/// <summary>
/// Lights what lies around it, or in a cone along its forward axis, in addition to the light of the place. It throws no shadows; a few at
/// once cost little.
/// </summary>
public sealed class Lamp : Component
{
    private static readonly List<Lamp> All = [];

    /// <summary>Those that are on.</summary>
    public static IReadOnlyList<Lamp> Shown => All;

    [field: SceneData] public Colour Colour { get; set; } = "FFE2A0";

    /// <summary>How much light it adds close by; at 1 a surface there gets twice its light.</summary>
    [field: SceneData] public float Intensity { get; set; } = 1;

    /// <summary>Distance in units at which its light ends.</summary>
    [field: SceneData] public float Range { get; set; } = 15;

    /// <summary>Degrees from side to side of the cone; 360 is all around.</summary>
    [field: SceneData] public float Spread { get; set; } = 360;

    protected internal override void OnEnable() => All.Add(this);

    protected internal override void OnDisable() => All.Remove(this);
}
