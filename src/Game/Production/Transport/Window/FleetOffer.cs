namespace Velmora.Game;

/// <summary>What a row of the transport window says about its fleet.</summary>
/// <param name="Speed">Without the boosters, which pass.</param>
public readonly record struct FleetOffer(int Count, int MaxCount, float Speed, int Capacity, int Level)
{
    /// <summary>What the boosters that run multiply the speed by.</summary>
    public float Boost { get; init; } = 1;

    /// <summary>What the next level that brings more lets a vehicle carry; null when no level does.</summary>
    public (int Capacity, int Level)? NextCapacity { get; init; }

    /// <summary>What its manager can bring the capacity to; null without one.</summary>
    public int? CapacityWithManager { get; init; }

    /// <summary>Of one more vehicle, or of the next level; null when there is none to buy.</summary>
    public double? Price { get; init; }

    /// <summary>By what share that makes the fleet better for each coin.</summary>
    public double Worth { get; init; }

    /// <summary>Its vehicles stand still until somebody wakes them. One more would set out awake, and wake the others.</summary>
    public bool IsAsleep { get; init; }

    /// <summary>The only kind that it fetches now, because of an order; null while it takes all.</summary>
    public ProductType? Preferred { get; init; }

    public static FleetOffer Of(ITransportsController fleet) =>
        new(fleet.Count, fleet.MaxCount, fleet.Speed / fleet.Boost, fleet.Capacity, fleet.Level)
        {
            Boost = fleet.Boost,
            NextCapacity = fleet.NextCapacity,
            CapacityWithManager = fleet is ISleepingFleet ? fleet.MaxCapacity : null,
        };
}
