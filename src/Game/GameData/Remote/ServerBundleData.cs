namespace Velmora.Game;

/// <summary>A package as the list of the content host names it.</summary>
/// <param name="Size">Megabytes.</param>
public sealed record ServerBundleData(string BundleID, Hash128 HashString, float Size);
