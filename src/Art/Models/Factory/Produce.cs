using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What the factory makes, from the berry box to the tempered slice. A panel is as high as four slices.</summary>
internal static class Produce
{
    public static void Register()
    {
        Catalogue.Add("produce/box", Box);
        Catalogue.Add("produce/box.fine", FineBox);
        Catalogue.Add("produce/box.empty", EmptyBox);
        Catalogue.Add("produce/capsule", p => Capsule(p.Syrup));
        Catalogue.Add("produce/panel", p => Slab(p.Oven, .62));
        Catalogue.Add("produce/slice", p => Slab(p.Slicing, .155));
        Catalogue.Add("produce/tempered", p => Tempered(p.Tempering));
        // White ones take the colour of their material.
        Catalogue.Add("produce/slice.plain", _ => Slab("E4E4E4", .155));
        Catalogue.Add("produce/tempered.plain", _ => Tempered("E4E4E4"));
    }

    /// <summary>A box as it stands around by the hundred.</summary>
    public static Clay Box(Palette p) => Berries(EmptyBox(p), (box, at) => box.Ball(.21, p.Berry, at, 0, smooth: true));

    /// <summary>A box that is looked at closely, as in a window.</summary>
    private static Clay FineBox(Palette p) => Berries(EmptyBox(p), (box, at) => box.Ball(.2, p.Berry, at));

    public static Clay Capsule(Paint colour) => new Clay().Capsule(.24, .3, colour.Shaded(.8).Shining(.12), (0, .24, 0), (0, 0, 90), 8);

    private static Clay Berries(Clay box, Func<Clay, Point, Clay> berry)
    {
        for (int i = 0; i < 9; i++) berry(box, ((i % 3 - 1) * .28, i == 4 ? .76 : .66, (i / 3 - 1) * .28));
        return box;
    }

    private static Clay EmptyBox(Palette p) => new Clay()
        .Box(1, .62, 1, p.Wood, default, .07)
        .Box(1.06, .12, 1.06, p.Cream, (0, .28, 0), .04);

    /// <summary>A slice with a glossy drop on each of its quarters.</summary>
    private static Clay Tempered(Paint colour) => Slab(colour.Shining(.12), .155)
        .Around(4, .31, (slice, _, x, z) => slice
            .Dome(.15, new Paint(Colour.Mix(colour.Colour, Colour.White, .7f)).Shining(.3), (x, .12, z), 0, 90, 6, (1, .8, 1)), 45);

    /// <summary>A bar with a light top that two ribs part in four.</summary>
    private static Clay Slab(Paint colour, double height)
    {
        var light = new Paint(Colour.Mix(colour.Colour, Colour.White, .38f)).Even;
        return new Clay()
            .Box(.9, height - .03, .9, colour, default, Math.Min(.05, height / 4))
            .Box(.8, .02, .8, light, (0, height - .035, 0), 0)
            .Box(.86, .05, .09, colour.Even, (0, height - .05, 0), .02)
            .Box(.09, .05, .86, colour.Even, (0, height - .05, 0), .02);
    }
}
