/*
 * Ties each rarity to its frame tint, ground gradient and name colour, under keys that
 * PlateTable.AddRarities builds into sprite names.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>How rare things look: their frame, the ground behind them, and their name.</summary>
internal sealed record Rarity(Tint Frame, Colour Top, Colour Bottom, Colour Name)
{
    /// <summary>
    /// The inner new is a Tint: top, bottom, lip, outline. The three colours after it are the
    /// ground's top and bottom, and the name.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Rarity> ByName = new Dictionary<string, Rarity>
    {
        ["common"] = new(new("D5DEE8", "A3B3C4", "708396", "5A6A7B"), "F4F7FA", "D9E2EB", "708396"),
        ["rare"] = new(new("8FD6FF", "3C9BE8", "1F69AE", "17538B"), "E3F5FF", "B4E0FF", "3F8BC3"),
        ["epic"] = new(new("D2A6FF", "8F5CF2", "5F35B3", "4B2792"), "F3E8FF", "D9C0FF", "874BCC"),
        ["legendary"] = new(new("FFD866", "FF9427", "C25A08", "9A4504"), "FFF6CF", "FFDC8C", "D43605"),
        ["excellent"] = new(new("FF9AA8", "EE3355", "A5163A", "84102D"), "FFEDEE", "FFC2CB", "C2214A"),
        ["unknown"] = new(new("E4DADF", "C6B9C2", "9C8D99", "7F7080"), "F3EDF0", "DCD2D8", "808080"),
    };
}
