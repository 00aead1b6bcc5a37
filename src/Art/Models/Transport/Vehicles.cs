/*
 * Builds trucks and forklifts, empty and full, and lists them in the Catalogue in the colours of
 * the two tables. A truck is CabOnWheels with a bed on top, and Full heaps berries on that;
 * Specials uses the same cab for its vans. A forklift is a body from Loader and a separate Fork,
 * which moves by itself on the empty one and is merged into the body on the full one. Clay calls
 * change the object they are made on, so the loops can drop what these return.
 */
namespace Velmora.Art;

/// <summary>The trucks and loaders of the factory.</summary>
internal static class Vehicles
{
    /// <summary>Name endings and colours that trucks have in every place.</summary>
    public static readonly (string Name, Func<Palette, Paint> Of)[] TruckColours =
        [("", p => p.RoofA), (".blue", p => p.RoofB), (".gold", p => p.RoofC), (".teal", p => p.Slicing)];

    /// <summary>Name endings and colours that forklifts have in every place, and what each carries on its picture.</summary>
    public static readonly (string Name, Func<Palette, Paint> Colour, Func<Palette, Clay> Load)[] Loaders =
    [
        ("", p => p.RoofC, Produce.Box), (".gold", p => p.RoofC, Panels), (".blue", p => p.RoofB, Panels), (".teal", p => p.Slicing, Panels),
        (".red", p => p.RoofA, Produce.Box), (".orange", p => p.Oven, Capsules),
    ];

    public static void Register()
    {
        foreach (var (name, colour) in TruckColours)
        {
            // The colour is asked for inside the lambda, so one entry serves all palettes. The
            // ending comes before ".full", as in "transport/truck.blue.full".
            Catalogue.Add("transport/truck" + name, p => Truck(p, colour(p)));
            Catalogue.Add($"transport/truck{name}.full", p => Full(p, colour(p)));
        }
        foreach (var (name, colour, load) in Loaders)
        {
            Catalogue.Add("transport/loader" + name, p => Loader(p, colour(p)), new Part("fork", (.78, .15, 0), Fork));
            // The load stands at .36, the top of the fork's wooden board (.28 + .08). A change to
            // that board's height has to be made here too.
            Catalogue.Add($"transport/loader{name}.full", p => Loader(p, colour(p)).Add(Fork(p)).Add(load(p), 1.45, .36, 0, scale: .85));
        }
    }

    /// <summary>
    /// Two capsules side by side and a third resting in the middle above them.
    /// </summary>
    private static Clay Capsules(Palette p) => new Clay()
        .Add(Produce.Capsule(p.Syrup), 0, 0, -.26).Add(Produce.Capsule(p.Syrup), 0, 0, .26).Add(Produce.Capsule(p.Syrup), 0, .42, 0);

    private static Clay Panels(Palette p) => new Clay().Add(p.Make("produce/panel")).Add(p.Make("produce/panel"), 0, .62, 0);

    /// <summary>
    /// The cream bed ends at .66 + .62 = 1.28 and the wood at 1.32. As the wood is smaller all
    /// round, a cream rim stays visible.
    /// </summary>
    private static Clay Truck(Palette p, Paint cab) => CabOnWheels(p, cab)
        .Box(2.35, .62, 1.66, p.Cream, (-.72, .66, 0), .08)
        .Box(2.1, .1, 1.42, p.Wood, (-.72, 1.22, 0), .03);

    /// <summary>What every truck and van has in front of and below its load.</summary>
    public static Clay CabOnWheels(Palette p, Paint colour)
    {
        var truck = new Clay()
            .Box(3.7, .3, 1.5, p.Dark, (0, .38, 0), .08)
            .Box(1.25, 1.35, 1.6, colour, (1.15, .55, 0), .24)
            .Plate(Curve.Rounded(.95, 1.8, .83, .26), 1.68, .5, p.Glass, .04)
            .Box(1.2, .14, 1.62, p.Cream, (1.12, 1.86, 0), .07);
        foreach (double z in Both)
        {
            truck.Box(.14, .2, .3, p.Lamp, (1.8, .72, z * .5), .05);
            // One axle under the cab and two under the load. The height equals the wheel's radius,
            // so that the wheels touch the ground at 0.
            foreach (double x in new[] { 1.05, -.5, -1.35 }) truck.Add(Wheel(p, .36), (x, .36, z * .72));
        }
        return truck;
    }

    private static readonly double[] Both = [-1, 1];

    /// <summary>
    /// Stands around its own origin, so the caller has to lift it by its radius. The hub is .04
    /// thicker than the tyre and so is not hidden in it.
    /// </summary>
    public static Clay Wheel(Palette p, double radius) => new Clay()
        .Disc(radius, .28, "4A3552", default, (90, 0, 0))
        .Disc(radius * .5, .32, p.Cream, default, (90, 0, 0), 10);

    private static Clay Full(Palette p, Paint cab)
    {
        var truck = Truck(p, cab);
        for (int i = 0; i < 15; i++)
        {
            // Five rows of three. Berry 7 has row 2 and column 1, so it lies at x -.72, height
            // 1.48 and z 0. Odd rows and the middle column are each raised by .1, which makes the
            // heap uneven.
            int row = i / 3, column = i % 3;
            truck.Ball(.3, p.Berry, (-1.52 + row * .4, 1.38 + (row % 2 + column % 2) * .1, -.45 + column * .45));
        }
        return truck;
    }

    private static Clay Loader(Palette p, Paint colour)
    {
        var loader = new Clay()
            .Box(1.5, .62, 1.1, colour, (-.1, .3, 0), .16)
            .Box(.8, .1, 1, p.Cream, (-.25, 1.62, 0), .05)
            .Ball(.22, "FFCFA3", (-.25, 1.28, 0))
            .Box(.34, .4, .4, "2E9BF0", (-.25, .8, 0), .1);
        foreach (double z in Both)
        {
            // The posts end at 1.7, inside the roof that spans 1.62 to 1.72, so no gap shows.
            foreach (double x in new[] { .1, -.58 }) loader.Box(.1, .9, .1, p.Dark, (x, .8, z * .42), .02);
            foreach (double x in new[] { .38, -.6 }) loader.Add(Wheel(p, .27), (x, .27, z * .5));
        }
        return loader;
    }

    /// <summary>
    /// Drawn where it sits on the loader, with the upright at the same (.78, .15, 0) that Register
    /// gives as the part's point.
    /// </summary>
    private static Clay Fork(Palette p) => new Clay()
        .Box(.12, 1.5, .8, p.Metal, (.78, .15, 0), .04)
        .Box(.9, .08, .7, p.Metal, (1.2, .2, 0), .03)
        .Box(1.25, .08, .96, p.Wood, (1.48, .28, 0), .03);
}
