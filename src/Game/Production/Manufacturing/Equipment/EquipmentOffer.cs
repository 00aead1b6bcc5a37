namespace Velmora.Game;

/// <summary>Whether the player has a machine, can have it, or must do something first.</summary>
/// <param name="Price">Also of one that waits for another.</param>
public readonly record struct EquipmentOffer(EquipmentStatus Status, double Price = 0)
{
    /// <summary>Of one that is for sale.</summary>
    public MachinePromise Promise { get; init; }

    /// <summary>Of one that stands.</summary>
    public int Level { get; init; }

    /// <summary>Of its next level, and of its next step of speed; null when there is none to buy.</summary>
    public double? LevelPrice { get; init; }

    /// <inheritdoc cref="LevelPrice"/>
    public double? SpeedPrice { get; init; }

    /// <summary>One of these costs next to nothing.</summary>
    public bool CallsForAttention { get; init; }

    /// <summary>What it waits for; the next tier when there is none.</summary>
    public (ManufacturingType Type, int Index, int Level)? RequiredBuilding { get; init; }

    /// <summary>The next best buy.</summary>
    public bool IsAdvised { get; init; }
}

/// <summary>How far a machine has come.</summary>
public enum EquipmentStatus
{
    /// <summary>More than one tier away.</summary>
    Hidden,
    Locked,
    Offered,
    Bought,
}
