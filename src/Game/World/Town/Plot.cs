namespace Velmora.Game;

/// <summary>A piece of the town between its streets, what its ground is, and what stands on it.</summary>
public sealed record Plot(string Name, string Ground, Patch Patch, Action<Gardener> Plant)
{
    /// <summary>Open country: no kerb parts it from the land around.</summary>
    public const string Country = "ground/meadow";

    /// <summary>The factory's own ground, which has its lamps along its tracks.</summary>
    public const string Yard = "ground/yard";

    /// <summary>Top of a plot with a kerb, above the land.</summary>
    public const float TopOfKerbed = 1.33f;

    /// <summary>Top of its ground, above the land.</summary>
    public float Height => Ground == Country ? .27f : TopOfKerbed;
}
