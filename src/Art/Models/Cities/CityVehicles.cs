/*
 * Builds the carriers of the four event cities and hands them to CityFleet, one fleet for each
 * theme. Register passes the builders as functions that take a palette and, except for the trays,
 * a paint. The models face +x: cargo beds lie around x -.72 and trays around 1.46. OxTeam serves
 * both ox vehicles, and Poles serves the bamboo tray and the raft. Builders share only the static
 * paints and turns, and each starts from a new Clay, so none changes another's model.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>What carries the goods in the event cities: rovers and saucers, clouds and airships, oxen and tricycles, tugs and turtles.</summary>
internal static class CityVehicles
{
    private static readonly Paint Ox = "8A5A48", Bamboo = "D9B65C", Turtle = "7BD88F", Beam = new Paint("8FF3FF").Lit("20C0FF", .6);

    /// <summary>
    /// Upright tips a flat disc into a wheel whose axle runs along z; Lying lays a standing shape
    /// along x, the direction of travel.
    /// </summary>
    private static readonly Point Upright = (90, 0, 0), Lying = (0, 0, 90);

    public static void Register()
    {
        // The second argument puts berries onto the cart it is given, so its last two numbers
        // belong to that cart's bed and need a look when the bed moves.
        new CityFleet(Rover, (rover, p) => rover.Berries(p, 4, 3, 1.36, -.65), Saucer, LightTray, Shuttle).Register("space");
        new CityFleet(CloudCart, (cart, p) => cart.Berries(p, 5, 3, 1.5, -.72), CloudSeat, GoldenTray, Airship).Register("sky");
        new CityFleet(OxCart, (cart, p) => cart.Berries(p, 5, 3, 1.4, -.75), Tricycle, BambooTray, OxWagon).Register("asia");
        new CityFleet(Tug, (tug, p) => tug.Berries(p, 5, 3, .95, -.75), SeaTurtle, Raft, Submarine).Register("water");
    }

    private static Clay Rover(Palette p, Paint colour)
    {
        var rover = new Clay()
            .Box(3.5, .3, 1.3, p.Dark, (0, .5, 0), .1)
            .Ball(.72, p.Glass, (1.15, 1.15, 0), 2)
            .Cylinder(.76, .8, .4, colour, (1.15, .7, 0), 16)
            .Box(2.25, .54, 1.56, colour, (-.72, .76, 0), .14)
            .Cylinder(.03, .03, 1.1, p.Metal, (.5, 1.2, .66), 5)
            .Ball(.12, p.RoofC.Lit("AA7700"), (.5, 2.35, .66), 0);
        // Six wheels, whose centres lie as high as their radius of .42, so they just touch the
        // ground. The hubs are .4 thick against .36 and stand out .02 on both faces, which keeps
        // the two surfaces from coinciding. The Clay is changed in place, so the results can be
        // dropped.
        foreach (int side in Sides)
            foreach (double x in new[] { -1.3, 0, 1.25 })
                rover.Disc(.42, .36, "4A3A78", (x, .42, side * .72), Upright, 12).Disc(.2, .4, p.RoofC, (x, .42, side * .72), Upright, 10);
        return rover;
    }

    /// <summary>
    /// A dome swept from 0 to 180 closes into a full ball, here flattened to .36 of its height. The
    /// lamps repeat its shift of -.1 and its stretch of .9 in z, so they follow the rim: at radius
    /// .68 the hull is about .825 high, and lamps of radius .1 at height .8 sit half sunk in it.
    /// </summary>
    private static Clay Saucer(Palette p, Paint colour) => new Clay()
        .Cylinder(.3, .5, .4, Beam, (-.1, .1, 0), 12)
        .Dome(.82, colour.Shaded(.8), (-.1, .66, 0), 0, 180, 16, (1, .36, .9))
        .Ball(.42, "FFFFFF", (-.1, 1.12, 0), 2).Ball(.33, Beam, (.12, 1.14, 0), 2, (.66, .8, 1))
        .Cylinder(.02, .02, .3, p.Metal, (-.2, 1.5, 0), 4).Ball(.09, colour, (-.2, 1.84, 0), 0)
        .Around(6, .68, (c, _, x, z) => c.Ball(.1, p.Lamp, (x - .1, .8, z * .9), 0));

    /// <summary>
    /// The glowing sheet lies exactly on the tray (.2 + .1 = .3) and ends at .36, as high as the
    /// top of GoldenTray. The pipe ends at x .9, inside the tray, which begins at .81.
    /// </summary>
    private static Clay LightTray(Palette p) => new Clay()
        .Box(1.3, .1, 1.04, p.Cream, (1.46, .2, 0), .04).Box(1.16, .06, .9, Beam, (1.46, .3, 0), .02)
        .Pipe((.55, .55, 0), (.9, .26, 0), .08, p.Metal, 6);

    /// <summary>
    /// The barrel sits at (-.74, 2.3), the same place as the submarine's barrel and the ox wagon's
    /// tent.
    /// </summary>
    private static Clay Shuttle(Palette p, Paint colour)
    {
        var shuttle = new Clay()
            .Box(3, .3, 1.4, p.Dark, (-.35, .3, 0), .1).Box(2.4, .2, 1.1, Beam, (-.35, .1, 0), .04)
            .Dome(.92, p.Cream.Shaded(.86), (.45, 1.35, 0), 0, 180, 16, (1.65, 1, .95))
            .Ball(.5, p.Glass, (1.15, 1.72, 0), 2, (1.1, .8, 1.1)).Ball(.24, p.RoofA, (1.88, 1.33, 0))
            .Barrel(1.66, .5, 2.3, colour, (-.74, 2.3, 0), 90)
            .Extrude([(-1.9, 0), (-.7, 0), (-1.9, .9)], .08, .03, p.RoofA, (0, 2.7, 0));
        // An engine on each side, with its glow at x -1.66, the rear end, because the nose points
        // to +x.
        foreach (int side in Sides)
            shuttle.Capsule(.24, 1.3, p.RoofA, (-.8, .55, side * .92), Lying, 8).Ball(.2, Beam, (-1.66, .55, side * .92));
        return shuttle;
    }

    /// <summary>
    /// The order of the puffs sets their size: the first has radius .62 and each later one .05
    /// less, so the seventh has .32. The biggest is therefore listed first, in the middle.
    /// </summary>
    private static Clay CloudCart(Palette p, Paint colour) => new Clay()
        .Puffs((0, .6, -.3), (1.2, .55, .1), (-1.35, .55, .1), (.5, .5, .6), (-.7, .5, .6), (.6, .5, -.62), (-.7, .5, -.6))
        .Box(2.35, .5, 1.5, colour, (-.72, .74, 0), .1).Box(2.45, .12, 1.6, colour, (-.72, 1.16, 0), .04)
        .Box(2.1, .04, 1.26, p.Cream, (-.72, 1.28, 0), 0)
        .Cylinder(.03, .03, 1.2, p.Dark, (1.2, 1, 0), 4).Extrude([(0, 0), (0, .45), (-.65, .22)], .02, 0, colour, (1.2, 1.75, 0));

    /// <summary>
    /// The cloud is built in a Clay of its own so that the scale of .72 shrinks it alone and leaves
    /// seat, driver and balloon at full size.
    /// </summary>
    private static Clay CloudSeat(Palette p, Paint colour) => new Clay()
        .Add(new Clay().Puffs((0, .6, 0), (-.6, .55, 0), (.45, .5, .3), (.4, .5, -.35), (-.3, .45, .5), (-.3, .45, -.5)), -.1, 0, 0, scale: .72)
        .Cylinder(.42, .36, .26, colour, (-.1, .66, 0), 12).Add(CityFleet.Driver(p), -.1, .62, 0)
        .Cylinder(.02, .02, 1.3, p.Dark, (-.66, .7, 0), 4).Ball(.34, colour, (-.66, 2.2, 0), 2, (1, 1.15, 1));

    /// <summary>
    /// The balls reach up to .42 and .4 while the tray ends at .36, so the clouds show at its
    /// corners as well as under it.
    /// </summary>
    private static Clay GoldenTray(Palette p) => new Clay()
        .Box(1.3, .12, 1, p.RoofA, (1.46, .24, 0), .04)
        .Ball(.26, SkyMachines.White, (1.15, .16, .36)).Ball(.24, SkyMachines.White, (1.85, .16, .34))
        .Ball(.26, SkyMachines.White, (1.15, .16, -.36)).Ball(.24, SkyMachines.White, (1.85, .16, -.34));

    private static Clay Airship(Palette p, Paint colour)
    {
        var ship = new Clay()
            .Puffs((-.9, .4, 0), (.5, .4, 0))
            .Add(new Clay().Hull(-.2, 1.5, .82, .8, p.Wood, 1), .4, .55, 0)
            .Dome(1.15, colour.Shaded(.82), (-.1, 3.5, 0), 0, 180, 18, (1.85, .9, .95))
            .Ring(1.07, .08, p.Cream, (-.1, 3.5, 0), Lying, 20)
            .Box(.7, 1, .1, p.RoofC, (-2.1, 3, 0), .04).Box(.7, .1, 1.4, p.RoofC, (-2.1, 3.45, 0), .04);
        // The ropes end at height 3.1, inside the envelope: its underside is at about 2.86 above
        // the rear pair and 2.66 above the front pair. A smaller or higher envelope would leave
        // them hanging free.
        foreach (int side in Sides)
            foreach (double x in new[] { -1.3, .3 }) ship.Cylinder(.03, .03, .9, p.Dark, (x, 2.2, side * .6), 5);
        return ship;
    }

    /// <summary>In its shafts, before two wheels.</summary>
    private static Clay OxTeam(Palette p, Paint wheels)
    {
        var team = new Clay()
            .Capsule(.42, .5, Ox, (1.2, .85, 0), Lying, 12).Ball(.34, Ox, (1.68, 1.08, 0), 2).Ball(.2, "F2D5B8", (1.9, .98, 0))
            .Box(.5, .1, .9, p.RoofA, (1.15, 1.2, 0), .04);
        // For each side a horn, a shaft, a wheel and two legs. The wheel's centre is as high as
        // its radius of .62, so it stands on the ground, and its x of -.72 is the middle of the
        // bed that OxCart adds.
        foreach (int side in Sides)
        {
            team.Pipe((1.68, 1.3, side * .2), (1.78, 1.64, side * .44), .06, p.Cream, 6)
                .Pipe((.3, .8, side * .5), (1.5, .9, side * .5), .05, p.Trunk, 6)
                .Disc(.62, .14, wheels, (-.72, .62, side * .9), Upright).Disc(.2, .2, p.RoofC, (-.72, .62, side * .9), Upright, 10);
            // Legs rise from the ground to .6, past the belly, which is about .51 high at this z,
            // so they join the body without a gap.
            foreach (double x in new[] { .9, 1.5 }) team.Cylinder(.11, .11, .6, Ox, (x, 0, side * .25), 7);
        }
        return team;
    }

    /// <summary>
    /// The given colour goes to the wheels; the bed keeps its wood.
    /// </summary>
    private static Clay OxCart(Palette p, Paint colour) => OxTeam(p, colour)
        .Box(2.25, .5, 1.5, p.Wood, (-.72, .72, 0), .06).Box(2.35, .12, 1.6, p.RoofC, (-.72, 1.18, 0), .04);

    /// <summary>
    /// The given colour goes to the tent here, and the wheels are RoofA.
    /// </summary>
    private static Clay OxWagon(Palette p, Paint colour) => OxTeam(p, p.RoofA)
        .Add(new Clay().Tent(2.5, .8, colour, p.RoofC, default, .2), -.74, 2.3, 0).Ball(.16, p.RoofC, (-.74, 3.2, 0));

    private static Clay Tricycle(Palette p, Paint colour)
    {
        // Both pipes of the handlebar meet at x .4 and height 1.1, so they move together. The
        // single wheel is the rear one.
        var tricycle = new Clay().Box(1.3, .36, .8, colour, (-.1, .36, 0), .1).Add(CityFleet.Driver(p), -.15, .55, 0)
            .Pipe((.5, .6, 0), (.4, 1.1, 0), .04, p.Trunk, 6).Pipe((.4, 1.1, -.3), (.4, 1.1, .3), .04, p.Trunk, 6)
            .Disc(.3, .1, p.Trunk, (-.62, .3, 0), Upright, 12);
        foreach (int side in Sides)
            tricycle.Disc(.38, .1, p.Trunk, (.25, .38, side * .5), Upright, 12).Disc(.14, .16, p.RoofC, (.25, .38, side * .5), Upright, 8);
        return tricycle;
    }

    /// <summary>
    /// The upright board at x .8 covers the near ends of the poles, which begin at .82.
    /// </summary>
    private static Clay BambooTray(Palette p) => Poles(Bamboo).Box(.08, .5, 1, p.RoofA, (.8, .24, 0), .02);

    private static Clay Raft(Palette p) => Poles(p.Trunk).Pipe((.5, .45, 0), (.9, .28, 0), .05, p.Cream, 6);

    private static Clay Poles(Paint paint)
    {
        var poles = new Clay();
        // Five poles with their centres .2 apart, from z -.4 to .4.
        for (int i = -2; i <= 2; i++) poles.Pipe((.82, .26, i * .2), (2.1, .26, i * .2), .1, paint, 6);
        return poles;
    }

    /// <summary>
    /// The glass is one box pushed through the cabin: it stands out .03 in front and on both sides,
    /// which gives three windows at once. The roof starts at 1.48, just under the cabin's top of
    /// 1.5.
    /// </summary>
    private static Clay Tug(Palette p, Paint colour) => new Clay()
        .Hull(-2, 2, .92, .6, colour.Shaded(.8), .85)
        .Box(2.3, .1, 1.5, p.Cream, (-.72, .56, 0), .04)
        .Box(.9, .9, 1, "FFFFFF", (.95, .6, 0), .14).Box(.5, .4, 1.06, p.Glass, (1.18, .95, 0), .08)
        .Box(1.1, .14, 1.2, colour, (.95, 1.48, 0), .05)
        .Cylinder(.16, .16, .5, p.RoofC, (.75, 1.6, 0), 10);

    /// <summary>
    /// The shell starts at .34, below the top of the cream rim at .36, so the two close without a
    /// gap.
    /// </summary>
    private static Clay SeaTurtle(Palette p, Paint colour)
    {
        var turtle = new Clay()
            .Dome(.66, colour.Shaded(.8), (-.25, .34, 0), sides: 10, stretch: (1.05, .95, .9)).Cylinder(.66, .6, .14, p.Cream, (-.25, .22, 0), 12)
            .Pipe((.25, .45, 0), (.48, .8, 0), .14, Turtle, 6).Ball(.26, Turtle, (.5, .92, 0), 2)
            .Add(CityFleet.Driver(p), -.3, .72, 0);
        // Eyes, then front and rear flippers; the flippers are balls squashed to .36 and .4 of
        // their height.
        foreach (int side in Sides)
            turtle.Ball(.05, "3A2A4C", (.68, 1, side * .14), 0)
                .Ball(.3, Turtle, (.15, .14, side * .55), 1, (1, .36, .8)).Ball(.24, Turtle, (-.7, .14, side * .45), 1, (1, .4, .8));
        return turtle;
    }

    /// <summary>
    /// The given colour marks only the tower and the rims of the portholes; the body is RoofC.
    /// </summary>
    private static Clay Submarine(Palette p, Paint colour)
    {
        var submarine = new Clay()
            .Hull(-2, 2.1, 1, .62, p.RoofC.Shaded(.8), .9)
            .Dome(.98, p.RoofC.Shaded(.82), (.45, 1.25, 0), 0, 180, 16, (1.6, 1.05, .95))
            .Ball(.4, p.Glass, (1.66, 1.45, 0), 2)
            .Barrel(1.72, .5, 2.3, p.RoofC, (-.74, 2.3, 0), 90)
            .Cylinder(.38, .46, .6, colour, (-.2, 2.6, 0), 14)
            .Pipe((-.2, 3.2, 0), (-.2, 3.7, 0), .07, p.Dark).Pipe((-.2, 3.7, 0), (.15, 3.75, 0), .1, p.Dark);
        // Each glass has its rim's centre but is .16 thick against .12, so it shows .02 in front
        // of it.
        foreach (int side in Sides)
            foreach (double x in new[] { -1.35, -.55 })
                submarine.Disc(.28, .12, colour, (x, 1.78, side * .85), Upright, 12).Disc(.19, .16, p.Glass, (x, 1.78, side * .85), Upright, 12);
        return submarine;
    }
}
