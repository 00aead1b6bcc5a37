/*
 * Registers the plates of the dice game: a head for each entry of Dress.ByTheme, "vip" included,
 * and three shared pieces.
 */
using System.Numerics;
using Velmora.Engine;
using static Velmora.Art.Mould;

namespace Velmora.Art;

/// <summary>The head of the dice game, in the colours of each city.</summary>
internal static class DicePlates
{
    public static void Register()
    {
        foreach (var (theme, dress) in Dress.ByTheme)
            Add("dice/head" + Palettes.SuffixOf(theme), 886, 170,
                [Shadow(12, 18, Colour.Hex("1E0A32", .34f), 50), Box(dress.Frame.Lip, 50), .. Face(dress.Frame, 50, 12)]);
        // A radius of half the side makes a circle; the inner 84 is 92 less the inset of 8.
        Add("dice/portrait", 184, 184, Box(Gloss, 92), new PlateLayer("A8F3FF", "4FC6F0") { Radius = 84, Inset = 8 });
        Add("dice/dot", 24, 24, Box("6B3A63", 12));
        Add("dice/rim", 646, 68, Box(Gloss, 34));
    }

    private static void Add(string name, float width, float height, params PlateLayer[] layers) =>
        Sprites.Add(new Sprite(name, new Vector2(width, height), new Plate(layers)));
}
