/*
 * Describes the plates of the chest game as stacks of layers and registers each as a sprite.
 * Register picks names and colours, the small helpers fix size and layers for each kind, and Add
 * wraps the result. A change in a helper thus reaches every plate of its kind.
 */
using System.Numerics;
using Velmora.Engine;
using static Velmora.Art.Mould;

namespace Velmora.Art;

/// <summary>The tray of the chest game, its cubes and its gauges.</summary>
internal static class ChestPlates
{
    private static readonly Tint Gold = new("FFE48A", "FF9F2E", "C25A08", "C25A08"), Orange = new("FFC48A", "FF7F45", "B5481A", "B5481A");
    private static readonly Colour Shade = Colour.Hex("3C103C", .28f);

    public static void Register()
    {
        // Kept in a variable because Shine is derived from this very layer and has to follow its
        // shape.
        var tray = new PlateLayer("FF7A9E", "C93A6A") { Radius = 70, SquareBottom = true };
        Add("chest/tray", 1080, 1050, Shadow(-12, 24, Colour.Hex("5A1E32", .3f), 70), tray, Shine(tray, 8, .5f));
        AddCube("chest/cube", Tint.Pink, Gloss.WithAlpha(.2f));
        // Differs from the plain cube only in its field, which is .75 opaque instead of .2.
        AddCube("chest/cube.chosen", Tint.Pink, Gloss.WithAlpha(.75f));
        AddCube("chest/cube.key", Gold, "FFF6D8");
        AddCube("chest/cube.quantity", Orange, "FFF0E2");
        AddCube("chest/cube.rare", Tint.Violet, "F3E8FF");
        AddGauge("chest/gauge.quantity", Orange);
        AddGauge("chest/gauge.rare", Tint.Violet);
        AddPip("chest/pip", "7A4468", "7A4468");
        AddPip("chest/pip.orange", "FFF0A0", "FFB52A");
        AddPip("chest/pip.violet", "FFC2FF", "C83CF0");
    }

    private static void AddCube(string name, Tint tint, Colour field) =>
        Add(name, 226, 204,
            [Shadow(10, 12, Shade, 46), Box(tint.Lip, 46), .. Face(tint, 46, 14, 6, .55f), Box(field, 32) with { Inset = 18, Lower = 32 }]);

    private static void AddGauge(string name, Tint tint) =>
        Add(name, 236, 150, [Shadow(10, 14, Shade, 44), Box(tint.Lip, 44), .. Face(tint, 44, 11)]);

    /// <summary>
    /// The outer radius of 22 is half the height, so the ends are round. The inner one is 22 - 5 =
    /// 17, which keeps the white rim equally wide around the curve.
    /// </summary>
    private static void AddPip(string name, Colour top, Colour bottom) =>
        Add(name, 88, 44, Box(Gloss, 22), new PlateLayer(top, bottom) { Radius = 17, Inset = 5 });

    private static void Add(string name, float width, float height, params PlateLayer[] layers) =>
        Sprites.Add(new Sprite(name, new Vector2(width, height), new Plate(layers)));
}
