/*
 * Registers the decorations of the park: rings of ornaments for looks 2 to 6, five fountains
 * numbered from 0, and a staged view with its sprite. Around builds up a look step by step from
 * Pot, Bunting and ready models. The fountains either add to a model fetched by name or, like
 * Golden, are sculpted whole. On places things on a circle for all of them.
 */
using Velmora.Engine;
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>What makes the park finer as it does well: the things that gather around a trade post, and the looks of the fountain.</summary>
internal static class ParkOrnaments
{
    private const int LastLook = 6;
    /// <summary>
    /// Radius of the circle on which the ornaments stand; tables and the gold ring lie slightly
    /// outside it.
    /// </summary>
    private const double Reach = 2.85;

    private static readonly Paint Gold = new Paint("FFC03A").Shining(.12), Water = new Paint("5CD0FF").Lit("0A4A66");
    /// <summary>
    /// Loops that may run past the fifth colour use % 5, so a change in the number of colours must
    /// be carried into them.
    /// </summary>
    private static readonly Paint[] Bright = ["F4577F", "FFC03A", "45A8F2", "38C7B8", "A478F0"];

    public static void Register()
    {
        // The second argument of Range is a count: five numbers from 2, so 2 to 6.
        foreach (int look in Enumerable.Range(2, LastLook - 1)) Catalogue.AddOnly("park", $"park/ornaments.{look}", p => Around(p, look));

        // The place in this array is the number in the name, so a fountain put in the middle
        // renumbers those after it.
        Func<Palette, Clay>[] fountains = [p => p.Make("park/fountain.2"), Blossoms, Lanterns, Rainbow, Golden];
        foreach (var (number, fountain) in fountains.Index()) Catalogue.AddOnly("park", $"park/decoration.{number}", fountain);

        Catalogue.AddOnly("park", "stage/park", p => new Clay().Add(p.Make("park/fountain.2"), 0, 0, 0, 0, 1.1)
            .Add(p.Make("park/ice_cream_bar"), -3.8, 0, 3.8, 0, .62).Add(p.Make("park/donut_shop"), 3.8, 0, -3.8, 0, .66)
            .Add(p.Make("place/tree"), -6.2, 0, 6.2).Add(p.Make("place/tree.light"), 6.4, 0, -6.4));
    }

    /// <summary>
    /// The sprite and its picture have nearly the same proportions, about 2.65 to 1; change both
    /// sizes together.
    /// </summary>
    public static void RegisterPictures() => Sprites.Add(
        new Sprite("stage/park", new(895, 338), new ModelPicture("stage/park") { Pitch = 20, Light = "stage/bright", Width = 1000, Height = 378 }));

    /// <summary>A place on a circle; 0 degrees lie at the back.</summary>
    private static Point On(double degrees, double radius, double up = 0) =>
        (-Math.Cos(degrees * Math.PI / 180) * radius, up, Math.Sin(degrees * Math.PI / 180) * radius);

    /// <summary>Each look keeps what the one before it had.</summary>
    private static Clay Around(Palette p, int look)
    {
        var things = new Clay();
        // Adding 1 turns a side of -1 or 1 into index 0 or 2, which gives the two pots different
        // blooms.
        foreach (int side in Sides) things.Add(Pot(p, Bright[side + 1]), On(side * 80, Reach));
        if (look >= 3)
            things.Add(p.Make("place/balloons"), On(-52, Reach), scale: 1.3).Add(p.Make("place/balloons"), On(52, Reach), (0, 140, 0), 1.3);
        if (look >= 4) things.Add(p.Make("place/table"), On(26, Reach + .3), scale: .8).Add(p.Make("place/table"), On(-26, Reach + .3), scale: .8);
        // Balloons at 52 degrees stand between the poles at 38 and 66, and the tables at 26 are
        // moved out by .3, so the poles leave them room.
        if (look >= 5) things.Add(Bunting(p, [-66, -38, 0, 38, 66]));
        // The gold ring is tied to LastLook, so raising that constant moves the ring to the new
        // last look.
        return look >= LastLook ? things.Ring(Reach + .25, .11, Gold, (0, .04, 0), steps: 30) : things;
    }

    private static Clay Pot(Palette p, Paint bloom) => new Clay().Cylinder(.36, .26, .42, p.RoofB, default, 8).Ball(.36, p.Leaf, (0, .6, 0), 0)
        .Ball(.16, bloom, (.2, .84, .1), 0).Ball(.16, p.Cream, (-.1, .9, -.16), 0).Ball(.16, bloom, (-.12, .8, .24), 0);

    /// <summary>
    /// Needs the poles in order round the circle, as flags hang between neighbours in the array,
    /// and at least one pole, since the slice from 1 fails on an empty array.
    /// </summary>
    private static Clay Bunting(Palette p, double[] poles)
    {
        const double Tall = 3.6;
        var bunting = new Clay();
        foreach (double at in poles) bunting.Cylinder(.06, .06, Tall, p.Cream, On(at, Reach), 5).Ball(.16, Gold, On(at, Reach, Tall), 0);
        // Five poles give four pairs with three flags each. Between -66 and -38 they hang at -59,
        // -52 and -45, the middle one .12 lower so that the line sags. Dividing by 4.0 keeps the
        // fraction.
        foreach (var (from, to) in poles.Zip(poles[1..]))
            for (int i = 1; i < 4; i++)
                bunting.Cylinder(.2, 0, .42, Bright[i], On(double.Lerp(from, to, i / 4.0), Reach, Tall - .6 - (i % 2 > 0 ? 0 : .12)), 4);
        return bunting;
    }

    private static Clay Blossoms(Palette p)
    {
        var fountain = p.Make("place/fountain").Ball(.3, Gold, (0, 2.75, 0));
        // Leaves are turned by 15 degrees, half a step, to fill the gaps between blossoms. Twelve
        // is even, so the two colours alternate all the way round.
        for (int i = 0; i < 12; i++)
            fountain.Ball(.3, p.Leaf, On(i * 30 + 15, 2.2, .55), 0).Ball(.27, i % 2 > 0 ? "FFB3CF" : "F4577F", On(i * 30, 2.2, .68));
        // 360.0 keeps the angles fractional, since 360 does not divide evenly by 7.
        for (int i = 0; i < 7; i++) fountain.Ball(.42, "FF9CC2", On(i * 360.0 / 7, .55, 2.5), stretch: (1, .6, 1));
        return fountain;
    }

    private static Clay Lanterns(Palette p)
    {
        var fountain = p.Make("park/fountain.2");
        // Post, globe and cap share one angle and overlap in height: the post ends at 2.3, the
        // globe spans about 2.13 to 2.87, and the cap starts at 2.8.
        for (int i = 0; i < 6; i++)
            fountain.Cylinder(.05, .07, 2.3, p.Dark, On(i * 60 + 15, 2.2), 5)
                .Ball(.32, Bright[i % 5].Shining(.3), On(i * 60 + 15, 2.2, 2.5), stretch: (1, 1.15, 1))
                .Cone(.24, .18, Gold, On(i * 60 + 15, 2.2, 2.8), 6);
        return fountain;
    }

    private static Clay Rainbow(Palette p)
    {
        var bow = new Clay();
        // The radii fall from 2.5 to 1.7, and the .2 step is narrower than a band, so no gaps
        // show. The half rings lie flat until they are turned upright below; their ends then come
        // down around z = 2.1, where the pillars stand and the clouds hide them.
        foreach (var (i, colour) in Bright.Index()) bow.Ring(2.5 - i * .2, .12, colour.Shining(.15), default, steps: 28, sweep: 180);
        var fountain = p.Make("park/fountain.2").Add(bow, (0, 1.9, 0), (0, 0, 90));
        foreach (int side in Sides)
            fountain.Cylinder(.16, .2, 1.7, p.Cream, (0, 0, side * 2.1), 8)
                .Ball(.55, "FFFFFF", (0, 1.9, side * 2.1)).Ball(.4, "FFFFFF", (.35, 1.7, side * 1.8));
        return fountain;
    }

    private static Clay Golden(Palette p)
    {
        var fountain = new Clay().Cylinder(2.3, 2.4, .55, Gold, default, 24)
            .Cylinder(2.05, 2.05, .06, Water, (0, .52, 0), 24).Cylinder(.26, .45, 2.9, Gold, (0, .5, 0), 10);
        // The cast gives the list a type, which foreach cannot work out from the brackets alone.
        // Water lies .38 above each bowl's foot and so just tops its .4 wall.
        foreach (var (radius, up) in ((double, double)[])[(1.45, 1.3), (.9, 2.4)])
            fountain.Cylinder(radius, radius * .5, .4, Gold, (0, up, 0), 18).Cylinder(radius - .14, radius - .14, .05, Water, (0, up + .38, 0), 18);
        for (int i = 0; i < 10; i++)
            fountain.Ball(.17, Bright[i % 5].Shining(.2), On(i * 36, 2.2, .66), 0).Pipe(On(i * 36, 1.4, 1.65), On(i * 36, 1.7, .55), .05, Water, 4);
        return fountain.Add(TradePosts.Berry(p), 0, 3.2, 0, 0, .95);
    }
}
