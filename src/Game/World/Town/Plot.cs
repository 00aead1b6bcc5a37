namespace Velmora.Game;

/// <summary>A piece of the town between its streets, what its ground is, and what stands on it.</summary>
public sealed record Plot(string Name, string Ground, Patch Patch, Action<Gardener> Plant)
{
    /// <summary>Top of paved ground above that of the land, and of a street.</summary>
    public const float Height = 1.33f, StreetHeight = .43f;
}
