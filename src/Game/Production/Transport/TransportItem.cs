namespace Velmora.Game;

/// <summary>What the transport window shows of a fleet.</summary>
/// <param name="Parameters">How many, how fast, and how much they carry.</param>
/// <param name="Price">As texts write money; empty when there is no more to buy.</param>
public sealed record TransportItem(string Icon, string Name, string Parameters, string Level, string Price)
{
    public bool IsAffordable { get; init; } = true;

    /// <summary>The next best buy.</summary>
    public bool IsAdvised { get; init; }
}
