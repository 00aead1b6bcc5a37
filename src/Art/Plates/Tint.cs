using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The colours of a moulded part: its face from top to bottom, the lip below it, and the outline of text on it.</summary>
internal sealed record Tint(Colour Top, Colour Bottom, Colour Lip, Colour Outline)
{
    public static readonly Tint
        Green = new("A5EA57", "55C42B", "2F8A1B", "2C7A17"),
        Yellow = new("FFE06E", "FFB52A", "C97A0A", "A85C06"),
        Blue = new("7FD6FF", "2FA2F3", "176DB8", "125C9E"),
        Violet = new("CBA2FF", "8F5CF2", "5F35B3", "5229A0"),
        Pink = new("FF9DB6", "F0507F", "B52F5C", "9E254E"),
        Teal = new("7FEBD6", "27BFAE", "12877D", "0E7169"),
        Red = new("FF9878", "F4523E", "B5301F", "962515"),
        White = new("FFFFFF", "FFECCB", "D9A56B", "8A4F2A"),
        Grey = new("E4DADF", "C6B9C2", "9C8D99", "7F7080");

    /// <summary>All by the names under which the game asks for them.</summary>
    public static readonly IReadOnlyDictionary<string, Tint> ByName = new Dictionary<string, Tint>
    {
        ["green"] = Green, ["yellow"] = Yellow, ["blue"] = Blue, ["violet"] = Violet, ["pink"] = Pink,
        ["teal"] = Teal, ["red"] = Red, ["white"] = White, ["grey"] = Grey,
    };
}
