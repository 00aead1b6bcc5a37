namespace Velmora.Game;

/// <summary>What a row of the transport window says about its fleet.</summary>
public readonly record struct FleetOffer(int Count, int MaxCount, float Speed, int Capacity, int MaxCapacity, int Level)
{
    /// <summary>Of one more vehicle, or of the next level; null when there is none to buy.</summary>
    public double? Price { get; init; }

    public static FleetOffer Of(ITransportsController fleet) =>
        new(fleet.Count, fleet.MaxCount, fleet.Speed, fleet.Capacity, fleet.MaxCapacity, fleet.Level);
}
