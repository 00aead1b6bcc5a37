namespace Velmora.Game;

/// <summary>A piece of the town between its streets, what its ground is, and what stands on it.</summary>
public sealed record Plot(string Name, string Ground, Patch Patch, Action<Gardener> Plant)
{
    /// <summary>Open country: no kerb parts it from the land around.</summary>
    public const string Country = "ground/meadow";

    /// <summary>Top of the ground above that of the land.</summary>
    public float Height => Ground == Country ? .27f : 1.33f;
}
