namespace Velmora.Game;

/// <summary>Whether the player has a machine, can have it, or must do something first.</summary>
public readonly record struct EquipmentOffer(EquipmentStatus Status, double Price = 0)
{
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
