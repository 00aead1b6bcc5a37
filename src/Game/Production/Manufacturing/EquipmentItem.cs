namespace Velmora.Game;

/// <summary>What the equipment window shows of a machine.</summary>
/// <param name="Description">What it does, or what must happen first.</param>
public sealed record EquipmentItem(string Icon, string Name, string Description)
{
    /// <summary>As texts write money; empty for what cannot be bought now.</summary>
    public string Price { get; init; } = "";

    public bool IsAffordable { get; init; } = true;
    public bool IsBought { get; init; }
    public bool IsLocked { get; init; }

    /// <summary>The next best buy.</summary>
    public bool IsAdvised { get; init; }
}
