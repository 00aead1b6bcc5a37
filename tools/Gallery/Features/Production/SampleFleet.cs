/*
 * Stands in for a fleet with fixed numbers: they are set at creation through the init properties,
 * and the empty methods leave them as they are.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>A fleet that only says how far it has come.</summary>
internal sealed class SampleFleet : ITransportsController
{
    public TransportType Type => TransportType.None;
    public bool IsInCity => true;
    public int Count { get; init; } = 1;
    public int MaxCount { get; init; } = 5;
    public int Capacity { get; init; } = 2;
    public int MaxCapacity { get; init; } = 12;
    public float Speed { get; init; } = 3;
    public int Level { get; init; } = 1;
    public bool IsMaxUpgradeLevel { get; init; }
    public double UpgradePrice => 0;
    /// <summary>
    /// Derived from the two counts: the defaults 1 and 5 give true, a full fleet of 5 and 5 gives
    /// false.
    /// </summary>
    public bool CanAddLoader => Count < MaxCount;

    public void AddTransport(int index) { }

    public void UpgradeTransport() { }

    public void UpdateAllTransport() { }
}
