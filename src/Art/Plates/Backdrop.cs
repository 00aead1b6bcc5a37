using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The ground of a stage from top to bottom, and the outline of texts on it.</summary>
internal sealed record Backdrop(Colour Top, Colour Bottom, Colour Outline)
{
    public static readonly IReadOnlyDictionary<string, Backdrop> ByName = new Dictionary<string, Backdrop>
    {
        ["gold"] = new("FFE79C", "FFC552", "A85608"),
        ["blue"] = new("B4E6FF", "4FB2F6", "125C9E"),
        ["teal"] = new("B6F7EA", "38C7B8", "0E7169"),
        ["violet"] = new("7F4BE6", "45209C", "34177A"),
        ["sea"] = new("3FB4E8", "1670B4", "0B4A7D"),
    };
}
