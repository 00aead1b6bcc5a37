using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What the windows of a place wear. Buttons are the same everywhere.</summary>
internal sealed record Dress(Tint Frame, Tint Ribbon, Colour Content, Colour Text, Colour SoftText)
{
    /// <summary>Its contents are plum on cream, like the factory's; those of other places take tints of their frame.</summary>
    public bool IsHome => Content == (Colour)"FFF5E1";

    /// <summary>Of tags, tracks and rails.</summary>
    public Colour Dark => IsHome ? "6B3A63" : Frame.Lip;

    public static readonly IReadOnlyDictionary<string, Dress> ByTheme = new Dictionary<string, Dress>
    {
        ["factory"] = new(
            new Tint("FF86A6", "F0507F", "B52F5C", "9E254E"), new Tint("FFDC66", "FFB629", "CC7A0C", "A85608"), "FFF5E1", "5B2A52", "8A5F7E"),
        ["space"] = new(
            new Tint("A98BFF", "6F4BE8", "4527A0", "3B2188"), new Tint("7BF0FF", "22B9E6", "0E7FA6", "0B5A7D"), "F3EEFF", "3B2378", "7A66B0"),
        ["sky"] = new(
            new Tint("A5DCFF", "4FA6F5", "2468B4", "1F5899"), new Tint("FFE98A", "FFC02E", "C97F0A", "A85F06"), "F6FBFF", "23497D", "6687B0"),
        ["asia"] = new(
            new Tint("F77A62", "CE2F31", "8C1822", "77141D"), new Tint("FFE07A", "EFA722", "AF6A0A", "8A4B05"), "FFF6E2", "6A2426", "A0675A"),
        ["water"] = new(
            new Tint("6CEBDD", "18AEBB", "0B7085", "095F71"), new Tint("FFB29E", "F56C57", "B83C2B", "982C1E"), "F0FFFB", "0F5566", "4F8C96"),
        ["park"] = new(
            new Tint("B6E873", "5FB838", "37821E", "2F6F19"), new Tint("FFC98A", "F2913B", "B45E14", "8E4508"), "FBFFEF", "2F5A1E", "6B8F55"),
        ["vip"] = new(Tint.Violet, new Tint("FFDC66", "FFB629", "CC7A0C", "A85608"), "FFF5E1", "5B2A52", "8A5F7E"),
    };
}
