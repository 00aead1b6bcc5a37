/*
 * Holds the palettes of all places, indexes them by theme and gives each its light. A palette
 * names only what differs from the defaults in Palette, so a change to a default reaches every
 * place that does not override it. Static fields are initialised from top to bottom: the palettes
 * must stand above ByTheme, and ByTheme above WithFactory, or they would be read while still null.
 * RegisterLights then goes through the finished index.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The palettes of all places by the name of their theme.</summary>
public static class Palettes
{
    /// <summary>
    /// Sets nothing, so it consists of the defaults of Palette, with "factory" as its theme.
    /// </summary>
    public static readonly Palette Factory = new();

    /// <summary>
    /// Oven, Slicing, Tempering, Glass, Metal, Dark, Belt and Lamp are left at their defaults here
    /// and in all the palettes below, so a truck painted with Slicing looks alike everywhere.
    /// </summary>
    public static readonly Palette Space = new()
    {
        Theme = "space",
        Grass = "9C86EE", Lawn = "8A72E0", Plaza = "CFC6FF", Kerb = "F1EDFF", Floor = "DDD7FF", Tile = "C3B9FA",
        Road = "6353B8", Dash = "8FF3FF", Soil = "5A45AD", Furrow = "4B379B",
        Leaf = "23C9C0", LightLeaf = "5BE8C8", Berry = new Paint("FFD23F").Lit("5A2A00"), Trunk = "4A3A8C", Wood = "A78BF0",
        Cream = "F5F3FF", RoofA = "FF5CA8", RoofB = "38C6F4", RoofC = "FFC93C", Syrup = "4DF0E0", Crane = "F5F3FF", Girder = "A78BF0",
        Sun = "F8F0FF", Sky = "D8D0FF", Behind = ("1E1252", "5B35A8", "34207A"),
    };

    /// <summary>
    /// Inside the braces Sky is the light colour of the palette, not this field.
    /// </summary>
    public static readonly Palette Sky = new()
    {
        Theme = "sky",
        Grass = "DDF3FF", Lawn = "C5E9FF", Plaza = "FFFFFF", Kerb = "FFFFFF", Floor = "FFF7E4", Tile = "FBE3B4",
        Road = "86BDF2", Dash = "FFFFFF", Soil = "F5C4D9", Furrow = "EDB0CB",
        Leaf = "FF9CC2", LightLeaf = "FFB9D4", Berry = new Paint("7A5CF0").Lit("20105A"), Trunk = "D9A86C", Wood = "FFD58A",
        Cream = "FFFDF6", RoofA = "FFB72B", RoofB = "5AA9FF", RoofC = "FF8FB8", Syrup = "9B7BFF", Crane = "FFFDF6", Girder = "FFD58A",
        Sun = "FFF6E2", Sky = "CFE4FF", Behind = ("3F9DF0", "BFE6FF", "FFE3EE"),
    };

    /// <summary>
    /// Sets neither Sun nor Sky and so is lit like the factory. Behind repeats Grass three times,
    /// so the ground seems to go on where nothing stands; a new Grass needs a new Behind.
    /// </summary>
    public static readonly Palette Asia = new()
    {
        Theme = "asia",
        Grass = "B9D66A", Lawn = "A8C956", Plaza = "F4E0BE", Kerb = "FFF6E2", Floor = "F7E6C6", Tile = "EBCF9F",
        Road = "B58F7C", Dash = "FFF0D0", Soil = "A8643F", Furrow = "935433",
        Leaf = "FF8DB0", LightLeaf = "FFA9C4", Berry = new Paint("D81E2C").Lit("400004"), Trunk = "7A4630", Wood = "C9683C",
        Cream = "FFF6E6", RoofA = "D8332E", RoofB = "2F9C86", RoofC = "E8A11F", Syrup = "E23A3A", Crane = "C9683C", Girder = "D9B65C",
        Behind = ("B9D66A", "B9D66A", "B9D66A"),
    };

    /// <summary>
    /// Has a Sky of its own but the factory's Sun.
    /// </summary>
    public static readonly Palette Water = new()
    {
        Theme = "water",
        Grass = "35C9D6", Lawn = "25B7C7", Plaza = "FFE9BC", Kerb = "FFF8E6", Floor = "FFF0CF", Tile = "F8DDA8",
        Road = "3B8FC9", Dash = "DDFBFF", Soil = "E9BE84", Furrow = "DCAA6B",
        Leaf = "FF7F6B", LightLeaf = "FF9E7E", Berry = new Paint("8B5CF6").Lit("20105A"), Trunk = "E0A867", Wood = "F2BE7C",
        Cream = "FFFBEF", RoofA = "FF6F61", RoofB = "1488C8", RoofC = "FFC93C", Syrup = "38E0C0", Crane = "E0A867", Girder = "FFFBEF",
        Sky = "BFF1FF", Behind = ("25B7D0", "25B7D0", "25B7D0"),
    };

    /// <summary>
    /// The shortest list: Kerb, Dash, Soil, Furrow, Berry, Trunk, Wood, Cream, Syrup, Crane, Girder
    /// and both light colours stay those of the factory.
    /// </summary>
    public static readonly Palette Park = new()
    {
        Theme = "park",
        Grass = "84CF52", Lawn = "70BE42", Plaza = "F6E3C4", Floor = "F2DDB9", Tile = "E6CC9F", Road = "D8B58C",
        Leaf = "35A34A", LightLeaf = "58BF4B", RoofA = "2FB67C", RoofB = "FF8A4C", RoofC = "F6C02C",
        Behind = ("84CF52", "84CF52", "84CF52"),
    };

    /// <summary>
    /// A new palette has to be added to this array and needs a Theme of its own. Without one it
    /// would also be called "factory", and ToDictionary throws on a key that occurs twice.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Palette> ByTheme =
        new[] { Factory, Space, Sky, Asia, Water, Park }.ToDictionary(palette => palette.Theme);

    /// <summary>Whose buildings have pictures of their own. The park has no factory: its windows show the one at home, as it stands there.</summary>
    public static readonly IReadOnlyList<string> WithFactory = [.. ByTheme.Keys.Except([Park.Theme])];

    /// <summary>What the name of a theme's own variant ends in; the factory has the plain name.</summary>
    public static string SuffixOf(string theme) => theme == "factory" ? "" : '@' + theme;

    /// <summary>
    /// Gives every place its light, and "stage" that of the scenes in windows, which comes from the front; before a bright ground it is stronger.
    /// </summary>
    public static void RegisterLights()
    {
        // Each light gets the name of its theme, so "stage" and "stage/bright" must not become
        // names of themes.
        foreach (var (theme, palette) in ByTheme)
            Lights.Add(theme, new Light
            {
                Sun = palette.Sun, Sky = palette.Sky,
                BehindTop = palette.Behind.Top, BehindMiddle = palette.Behind.Middle, BehindFoot = palette.Behind.Foot,
            });
        // Only the direction is set here. The bright light is a copy made by "with": it keeps this
        // direction, and "stage" is not changed by it.
        var front = new Light { ToSun = new(.918f, 1, .486f) };
        Lights.Add("stage", front);
        Lights.Add("stage/bright", front with { SunStrength = .75f, SkyStrength = .55f, AroundStrength = .4f, Shoulder = .7f });
    }
}
