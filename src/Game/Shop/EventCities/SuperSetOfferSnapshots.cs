namespace Velmora.Game;

/// <summary>What is saved of the super sets, by offer.</summary>
public sealed class SuperSetOfferSnapshots
{
    public SerializableDictionary<string, SuperSetOfferSnapshot> Snapshots { get; init; } = [];
}

/// <summary>One super set.</summary>
public sealed class SuperSetOfferSnapshot
{
    public bool IsPurchased;
}
