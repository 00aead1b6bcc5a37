/*
 * Builds the moving attractions of the park, its train, and the cars and taxi of the streets.
 * Register ties each name to a builder, and models that differ only in colour share one builder
 * through a small table of name endings and paints. The carousel and the wheel are split into a
 * fixed stand and named parts, so that the parts can move apart from it. The wheel's parts depend
 * on the same radius and the same axle height of 4.7, which have to change together.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>What turns and rolls in the park: carousel, wheel, balloon, train and cars.</summary>
internal static class Rides
{
    public static void Register()
    {
        Catalogue.AddOnly("park", "park/carousel", Carousel, new Part("horses", (0, .5, 0), Horses));
        Catalogue.AddOnly("park", "park/wheel", WheelStand, new Part("rim", (0, 4.7, 0), Rim), new Part("cabins", (0, 4.7, 0), Cabins));
        // A foreach variable is new in each turn, so the lambda can hold colour without a copy.
        // The empty first ending gives the plain name park/cabin.
        foreach (var (name, colour) in CabinColours) Catalogue.AddOnly("park", "park/cabin" + name, p => Cabin(p, colour));
        // The with expression makes a changed copy of the palette: the balloon gets RoofB as its
        // RoofA and RoofA as its RoofC, while the basket and the rope still use p as it was.
        Catalogue.AddOnly("park", "park/balloon", p => new Clay().Cylinder(1.2, 1.3, .3, p.RoofA, default, 18)
            .Add(SkySights.Balloon(p with { RoofA = p.RoofB, RoofC = p.RoofA }), 0, 1.2, 0).Cylinder(.05, .05, 1, p.Cream, (0, .3, 0), 6));
        Catalogue.AddOnly("park", "park/engine", Engine);
        foreach (var (name, colour) in new (string, Paint)[] { ("", "FFC03A"), (".teal", "38C7B8"), (".violet", "A478F0") })
            Catalogue.AddOnly("park", "park/coach" + name, p => Coach(p, colour));
        foreach (var (name, colour) in new (string, Paint)[] { (".red", "F4577F"), (".blue", "45A8F2"), (".teal", "38C7B8"),
            (".violet", "A478F0"), (".orange", "FF8A4C") })
            Catalogue.Add("transport/car" + name, p => Car(p, colour));
        // The sign starts at 1.24, just under the top of the car's roof at 1.26, so no gap shows
        // between them.
        Catalogue.Add("transport/taxi", p => Car(p, "FFC03A").Box(.4, .18, .3, p.Cream, (-.1, 1.24, 0), .05));
    }

    private static Clay Carousel(Palette p)
    {
        var ride = new Clay().Cylinder(2.6, 2.7, .3, p.Cream, default, 28).Cylinder(.5, .5, 2.7, "FFC03A", (0, .4, 0), 14)
            .Cylinder(2.75, 2.75, .3, "FFC03A", (0, 2.95, 0), 26).Ball(.28, "FFC03A", (0, 4.75, 0));
        // Twelve wedges of 30 degrees close the full circle of the tent roof, and the even count
        // keeps the two colours alternating where the last meets the first.
        for (int i = 0; i < 12; i++)
            ride.Lathe([(2.75, 0), (0, 1.5)], 24, (i % 2 > 0 ? p.Cream : "F0507F").Shaded(.9), (0, 3.12, 0), from: i * 30, sweep: 30);
        return ride;
    }

    /// <summary>They never rest, so they are made of few corners.</summary>
    private static Clay Horses(Palette p)
    {
        Paint[] coats = ["FFFFFF", "7CD6FF", "FFD95E", "FF9DB6"];
        // Counts the horses within one build. It is read for the coat first and raised only in the
        // last use, so coat and height belong to the same horse: horse 0 is white at 1.15, horse 1
        // blue at 1.45, and horse 4 is white again.
        int number = 0;
        return new Clay().Cylinder(2.3, 2.3, .2, "FF9DB6", (0, .3, 0), 26).Around(8, 1.7, (ride, yaw, x, z) =>
        {
            var coat = coats[number % 4];
            var horse = new Clay().Capsule(.2, .5, coat, default, (0, 0, 90), 6).Ball(.21, coat, (.45, .3, 0), split: 0)
                .Pipe((.3, .06, 0), (.45, .3, 0), .12, coat, 4)
                .Cylinder(.05, .05, .35, coat, (-.25, -.45, 0), 4).Cylinder(.05, .05, .35, coat, (.25, -.45, 0), 4);
            ride.Cylinder(.05, .05, 2.6, p.Cream, (x, .45, z), 4).Add(horse, x, 1.15 + .3 * (number++ % 2), z, yaw - 90);
        }, 17);
    }

    private const double WheelRadius = 3.7;

    /// <summary>
    /// Serves twice: Register makes one model for each entry, and Cabins picks from it by i % 5.
    /// The number of entries and that 5 must agree, or an entry is left out of the wheel or the
    /// index runs past the end.
    /// </summary>
    private static readonly (string Name, Paint Colour)[] CabinColours =
        [("", "F4577F"), (".blue", "45A8F2"), (".teal", "38C7B8"), (".violet", "A478F0"), (".orange", "FF8A4C")];

    private static Clay WheelStand(Palette p)
    {
        var stand = new Clay().Box(4.6, .4, 3, p.Cream, default, .1);
        // The four legs lean inward from the base and meet in pairs at height 4.7, the centre of
        // rim and cabins.
        foreach (int x in Sides)
            foreach (int z in Sides) stand.Pipe((x * 1.9, .3, z * 1.21), (0, 4.7, z * .82), .16, "45A8F2");
        return stand;
    }

    private static Clay Rim(Palette p)
    {
        var wheel = new Clay().Ball(.5, "F4577F", (0, 4.7, .8)).Ball(.5, "F4577F", (0, 4.7, -.8));
        foreach (double z in new[] { -.55, .55 })
        {
            wheel.Ring(WheelRadius, .14, "FFC03A", (0, 4.7, z), (90, 0, 0), 30, sides: 5)
                .Ring(WheelRadius * .55, .08, p.Cream, (0, 4.7, z), (90, 0, 0), 20, sides: 4);
            // Each rod is as long as the whole diameter and passes through the hub, so five of
            // them at 36 degrees make ten spokes.
            for (int i = 0; i < 5; i++) wheel.Disc(.07, WheelRadius * 2, p.Cream, (0, 4.7, z), (0, 0, i * 36), 5);
        }
        return wheel;
    }

    /// <summary>They hang upright, however the wheel stands.</summary>
    private static Clay Cabins(Palette p)
    {
        var cabins = new Clay();
        for (int i = 0; i < 10; i++)
        {
            double a = i * Math.PI / 5 + .2;
            // A cabin's rods end .9 above its floor, so taking .9 off hangs those ends on the rim.
            // Cabin 0 has a = .2 and comes to x 3.63, y 4.54. It is only moved, not turned, and i
            // % 5 gives cabins on opposite sides the same colour.
            cabins.Add(Cabin(p, CabinColours[i % 5].Colour), Math.Cos(a) * WheelRadius, 4.7 + Math.Sin(a) * WheelRadius - .9, 0);
        }
        return cabins;
    }

    private static Clay Cabin(Palette p, Paint colour) => new Clay().Box(.95, .6, .95, colour, default, .14)
        .Box(1.05, .14, 1.05, p.Cream, (0, .82, 0), .05)
        .Cylinder(.04, .04, .4, p.Cream, (-.4, .5, 0), 5).Cylinder(.04, .04, .4, p.Cream, (.4, .5, 0), 5);

    private static Clay Engine(Palette p)
    {
        Paint gold = "FFC03A";
        var engine = new Clay().Box(3.1, .34, 1.4, p.Dark, (0, .35, 0), .08)
            .Disc(.62, 2.1, "F4577F", (.45, 1.28, 0), (0, 0, 90), 18).Disc(.66, .2, gold, (1.45, 1.28, 0), (0, 0, 90), 18)
            .Box(1.1, 1.7, 1.4, "45A8F2", (-.95, .66, 0), .14).Box(.6, .6, 1.46, p.Glass, (-.95, 1.5, 0), .08)
            .Box(1.4, .16, 1.64, p.Cream, (-.95, 2.36, 0), .07)
            .Cylinder(.16, .2, .6, p.Dark, (1, 1.8, 0), 12).Cylinder(.28, .2, .2, gold, (1, 2.35, 0), 12)
            .Dome(.2, gold, (.3, 1.86, 0), sides: 10).Box(.3, .4, 1.2, gold, (1.72, .2, 0), .1);
        // The wheel's size is also the height of its centre, which puts its lowest point at zero.
        // Change both together, here as in Coach and Car.
        foreach (int side in Sides)
            foreach (double x in new[] { -1.05, -.15, .75 }) engine.Add(Vehicles.Wheel(p, .36), x, .36, side * .62);
        return engine;
    }

    private static Clay Coach(Palette p, Paint colour)
    {
        var coach = new Clay().Box(3, .3, 1.4, p.Dark, (0, .35, 0), .08).Box(2.9, 1.5, 1.4, colour, (0, .62, 0), .16)
            .Box(3.05, .18, 1.6, p.Cream, (0, 2.1, 0), .08);
        // The glass is 1.46 deep and the body 1.4, so one box goes right through and shows as a
        // window on both sides.
        foreach (double x in new[] { -.9, 0, .9 }) coach.Box(.62, .62, 1.46, p.Glass, (x, 1.2, 0), .08);
        foreach (int side in Sides)
            foreach (int end in Sides) coach.Add(Vehicles.Wheel(p, .32), end * .85, .32, side * .62);
        return coach;
    }

    private static Clay Car(Palette p, Paint colour)
    {
        var car = new Clay().Box(2.3, .5, 1.15, colour, (0, .25, 0), .18).Box(1.25, .52, 1, p.Glass, (-.1, .7, 0), .18)
            .Box(1.05, .12, .98, colour, (-.1, 1.14, 0), .05);
        foreach (int side in Sides)
        {
            car.Box(.1, .16, .24, p.Lamp, (1.13, .45, side * .36), .04);
            foreach (int end in Sides) car.Add(Vehicles.Wheel(p, .27), end * .72, .27, side * .5);
        }
        return car;
    }
}
