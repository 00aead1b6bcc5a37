/*
 * Furnishes the office in a delivery theme through the members OfficeSet asks for. Parcel is the
 * shared piece: the figure carries one, and garden, desk and car get theirs in other sizes and
 * turns. It stands on its own origin, so whoever places it gives the height of the surface
 * beneath.
 */
namespace Velmora.Art;

/// <summary>Parcels, tape and a yellow van.</summary>
internal sealed class CourierSet() : OfficeSet("Courier")
{
    private static readonly Paint Yellow = "FFC03A", Carton = "DDA066", Blue = "45A8F2";

    public override Paint Wallpaper => "FFE98F";

    public override (Paint Rim, Paint Middle) Rug => ("F5A623", "FFE2A0");

    public override Figure Character => new(Yellow)
    {
        Hair = "6A4030", Legs = Blue, Holds = _ => new Clay().Add(Parcel(.42), .12, -.1, -.05),
        Dress = (body, _) => body.Dome(.35, Blue, (-.03, 1.34, 0))
            .Box(.3, .05, .42, Blue, (.36, 1.36, 0), .02).Box(.36, .56, .56, "F4577F", (-.42, .45, 0), .08),
    };

    /// <summary>
    /// The flowers come from p.Make by their key, which has to match the name they are registered
    /// under.
    /// </summary>
    public override Clay Garden(Palette p) => Bed(p.Cream, p.Lawn)
        .Box(.22, 1.2, .22, p.Wood, (-1.1, .5, 0), .03).Box(.9, .8, 1.2, Blue, (-1.1, 1.6, 0), .3).Box(.6, .12, .1, p.Dark, (-1.1, 2, .58), .02)
        .Box(.08, .6, .34, p.RoofA, (-.6, 2.1, .1), .02)
        .Add(Parcel(.8), .2, .56, .1, 15).Add(p.Make("place/flowers"), 1.4, .56, 0, 0, .9);

    /// <summary>
    /// A parcel of .9 is .72 high, so from the desk at 1.37 its top is at 2.09, where the next one
    /// stands.
    /// </summary>
    public override Clay Furniture(Palette p) => Desk(Yellow, Carton).Add(Chair(Blue, p.Dark))
        .Add(Parcel(.9), -1.2, 1.37, 0, 10).Add(Parcel(.6), -1.2, 2.09, 0, -20).Add(Parcel(.6), 1.3, 1.37, .2, 30)
        .Box(.8, .14, .7, p.Metal, (.1, 1.37, .2), .04);

    public override Clay Wall(Palette p)
    {
        Point[] stops = [(-.95, .55, .18), (-.4, 1.4, .18), (.35, .7, .18), (.95, 1.5, .18)];
        var map = Frame(p.Wood, "BDE8F8").Disc(.6, .06, p.Lawn.Even, (-.6, 1, .12), Upright).Disc(.5, .06, p.Lawn.Even, (.7, 1.1, .12), Upright);
        // Zipping the stops with themselves moved on by one gives neighbours: four stops make
        // three stretches of road, and the last starts none.
        foreach (var (from, to) in stops.Zip(stops[1..])) map.Pipe(from, to, .05, White);
        foreach (var stop in stops) map.Ball(.16, p.RoofA, stop);
        return map;
    }

    /// <summary>
    /// The parcel rides on the roof of the cargo box, .9 + 1.2 = 2.1.
    /// </summary>
    public override Clay Car(Palette p) => Chassis(p, Yellow).Add(Cabin(p, Yellow, 1.1, .7))
        .Box(1.9, 1.2, 1.6, Yellow, (-.72, .9, 0), .16).Box(1.5, .3, 1.66, Blue, (-.72, 1.3, 0), .04).Add(Parcel(.8), -.7, 2.1, 0, 20);

    public override Clay Logo(Palette p) => Badge(Blue, Yellow).Box(1.2, .8, .3, White, (0, -.4, 0), .04)
        .Pipe((-.55, .34, .16), (0, -.08, .16), .05, p.RoofA).Pipe((.55, .34, .16), (0, -.08, .16), .05, p.RoofA);

    /// <summary>
    /// The height is .8 of the size. The tape is a little higher and longer than the carton, .82
    /// and 1.03, so that it shows on the top and the ends instead of sinking into them.
    /// </summary>
    private static Clay Parcel(double size) =>
        new Clay().Box(size, size * .8, size, Carton, default, .04).Box(size * .22, size * .82, size * 1.03, "FFF0CE", default, .01);
}
