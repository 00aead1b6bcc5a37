/*
 * Registers the event plates of five cities, each in the frame and ribbon colours of its Dress and
 * before its own sky, and one photo frame shared by all. Register pairs sky and dress by theme,
 * and Add builds the set for one city. A theme in Skies must also be in Dress.ByTheme, or the
 * lookup throws.
 */
using Velmora.Engine;
using static Velmora.Art.Mould;

namespace Velmora.Art;

/// <summary>The goal bar of each city, and what lies behind its view and its rewards.</summary>
internal static class EventPlates
{
    /// <summary>The sky of a city from top to bottom. Where its ground fills the view, it has that colour.</summary>
    private static readonly Dictionary<string, (Colour Top, Colour Bottom)> Skies = new()
    {
        ["factory"] = ("AEDD63", "AEDD63"), ["space"] = ("1E1252", "5B35A8"), ["sky"] = ("3F9DF0", "BFE6FF"),
        ["asia"] = ("B9D66A", "B9D66A"), ["water"] = ("25B7D0", "25B7D0"),
    };

    public static void Register()
    {
        foreach (var (theme, sky) in Skies) Add(theme, Dress.ByTheme[theme], new PlateLayer(sky.Top, sky.Bottom));
        PlateTable.Add("event/photo", 700, 458, Shadow(16, 24, Colour.Hex("1E053C", .4f), 40), Box(Gloss, 40));
    }

    private static void Add(string theme, Dress dress, PlateLayer sky)
    {
        // Adds the city's ending to the name: "event/bar" for the factory, "event/bar@space" for
        // space.
        void AddOwn(string name, float width, float height, params PlateLayer[] layers) =>
            PlateTable.Add(name + Palettes.SuffixOf(theme), width, height, layers);

        var (frame, ribbon) = (dress.Frame, dress.Ribbon);
        AddOwn("event/bar", 724, 140, [Shadow(12, 18, Colour.Hex("1E0A32", .34f), 46), Box(frame.Lip, 46), .. Face(frame, 46, 11)]);
        AddOwn("event/reward", 138, 142,
            Box(ribbon.Lip, 44), Box(ribbon.Top, 44) with { Lower = 10 },
            new PlateLayer(Gloss, dress.Content) { Inset = 6, Lower = 16, Radius = 38 });
        AddOwn("event/track", 300, 56, Box(Gloss, Round) with { Inset = -4 }, Box(Colour.Mix(frame.Outline, "2A1238", .35f), Round));
        AddOwn("event/fill", 300, 44, Face(ribbon, Round, 0));
        AddOwn("event/backdrop", 992, 640, sky);
        // "with" makes a copy, so the backdrop above keeps its square corners. Both sizes have
        // nearly the same proportions, about 1.55 to 1.
        AddOwn("event/backdrop.round", 684, 442, sky with { Radius = 32 });
        AddOwn("event/hall", 1080, 1920, new PlateLayer(frame.Bottom, Colour.Mix(frame.Outline, "2A1238", .5f)));
    }
}
