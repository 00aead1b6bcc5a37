/*
 * Registers the leaderboard's headings and the small grounds of its pictures. Each heading is one
 * sprite and two text styles made from a single Tint, so plate and letters keep matching. The
 * three medals look the same everywhere, while "range" is made once for each Dress.
 */
using System.Numerics;
using Velmora.Engine;
using static Velmora.Art.Mould;

namespace Velmora.Art;

/// <summary>
/// The headings of the leaderboard with their texts, in gold, silver, bronze and the colours of the place, and the grounds of its pictures.
/// </summary>
internal static class LeaderboardPlates
{
    public static void Register()
    {
        AddHeading("first", "", new Tint("FFE98A", "FFB629", "C97A0A", "8A4F0A"));
        AddHeading("second", "", new Tint("EEF4FB", "B9C7D9", "7C8DA5", "4A5A73"));
        AddHeading("third", "", new Tint("FFC9A0", "E58A4E", "A9562A", "7A3714"));
        // Only the frame of the dress is used. Its upper colours are mixed to new ones, while lip
        // and outline are taken over as they are.
        foreach (var (theme, (frame, _, _, _, _)) in Dress.ByTheme)
            AddHeading("range", Palettes.SuffixOf(theme),
                new Tint(Colour.Mix(frame.Top, Gloss, .3f), Colour.Mix(frame.Bottom, frame.Top, .5f), frame.Lip, frame.Outline));
        Add("leaderboard/avatar", 78, 78, new PlateLayer("FFE3D2", "FFBFA0") { Radius = 26 });
        Add("leaderboard/reward", 82, 82, Box(Gloss.WithAlpha(.72f), 24));
        Add("leaderboard/pinned", 956, 132, Shadow(-10, 26, Colour.Hex("3C103C", .3f), 40), Box(Gloss, 41) with { Inset = -7 });
    }

    private static void AddHeading(string name, string suffix, Tint tint)
    {
        Add($"leaderboard/{name}{suffix}", 940, 118, [Box(tint.Lip, 36), .. Face(tint, 36, 9, 5, .55f)]);
        TextStyles.Add(new TextStyle($"leaderboard/{name}{suffix}", 44, FontWeight.Black, Colour.White)
        {
            Outline = 4.5f, Drop = 4, OutlineColour = tint.Outline,
        });
        // The ending goes last, as in "leaderboard/range.goal@space". This text has no outline; it
        // takes the outline colour as its own.
        TextStyles.Add(new TextStyle($"leaderboard/{name}.goal{suffix}", 30, FontWeight.Black, tint.Outline));
    }

    private static void Add(string name, float width, float height, params PlateLayer[] layers) =>
        Sprites.Add(new Sprite(name, new Vector2(width, height), new Plate(layers)));
}
