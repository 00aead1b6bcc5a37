namespace Velmora.Game;

/// <summary>The six places of the office.</summary>
public static class OfficeSlots
{
    public static IReadOnlyList<PlayerOfficeItemSlotType> All { get; } = Enum.GetValues<PlayerOfficeItemSlotType>()[1..];

    /// <summary>Its place in <see cref="All"/>.</summary>
    public static int Index(this PlayerOfficeItemSlotType slot) => (int)slot - 1;
}
