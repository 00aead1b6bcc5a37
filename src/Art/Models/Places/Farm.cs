/*
 * Builds farm houses, machines, animals and crops out of simple coloured solids and enters their
 * builders in the Catalogue under text keys. Register does the entering; a builder takes a Palette
 * and returns a new Clay, so nothing is shared between models. The shape calls add to the Clay
 * they are called on and hand it back, which is why chains and loops alike can grow one model.
 * Measures run x to the right, y up and z to the front, turns are in degrees, and a box is placed
 * by the middle of its underside.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>Farm buildings, crops, and who lives among them.</summary>
internal static class Farm
{
    public static void Register()
    {
        Catalogue.Add("farm/barn", Barn);
        // The sails are a separate part whose point (0, 5.3, 1.75) is also the centre of the hub
        // in Sails, which is drawn in the mill's own coordinates. Move one and the other has to
        // follow.
        Catalogue.Add("farm/mill", Mill, new Part("sails", (0, 5.3, 1.75), Sails));
        Catalogue.Add("farm/silo", Silo);
        Catalogue.Add("farm/greenhouse", Greenhouse);
        Catalogue.Add("farm/well", Well);
        Catalogue.Add("farm/water_tower", WaterTower);
        Catalogue.Add("farm/wagon", Wagon);
        Catalogue.Add("farm/tractor", Tractor);
        // The bale lies on its side, so its centre is as high as its radius, .62, and it just
        // touches the ground. The inner disc is .04 longer, which makes it show by .02 at both
        // ends.
        Catalogue.Add("farm/hay", _ => new Clay().Disc(.62, 1.1, "F3C44E", (0, .62, 0), (90, 0, 0), 14)
            .Disc(.3, 1.14, "E0A93A", (0, .62, 0), (90, 0, 0), 10));
        Catalogue.Add("farm/scarecrow", Scarecrow);
        Catalogue.Add("farm/hive", p => new Clay().Box(.7, .1, .7, p.Wood, (0, .25, 0), .02).Box(.6, .8, .6, "FFE08A", (0, .35, 0), .08)
            .Box(.76, .14, .76, p.RoofB, (0, 1.12, 0), .05).Box(.3, .08, .1, p.Dark, (0, .5, .31), .01)
            .Cylinder(.04, .04, .3, p.Wood, (-.25, 0, -.25), 4).Cylinder(.04, .04, .3, p.Wood, (.25, 0, .25), 4));
        Catalogue.Add("farm/sheep", Sheep);
        Catalogue.Add("farm/cow", Cow);
        // The hen looks along x: a turn of -90 about z lays the beak's cone, which would point up,
        // over to the right.
        Catalogue.Add("farm/hen", p => new Clay().Ball(.2, "FFFFFF", (0, .26, 0), 1, (1.2, 1, 1)).Ball(.13, "FFFFFF", (.2, .5, 0))
            .Ball(.06, p.RoofA, (.2, .64, 0), 0).Cone(.05, .12, p.RoofC, (.3, .5, 0), 4, (0, 0, -90)));

        // Petals and seed head share one centre and one tilt. Only the greater thickness of the
        // head, .12 against .08, lets it show through the petals.
        Catalogue.Add("farm/sunflowers", p => Clump((bed, x, z) => bed.Cylinder(.04, .04, .9, p.Leaf, (x, 0, z), 4)
            .Disc(.28, .08, "FFC92E", (x, 1.02, z), (50, 0, -25), 8).Disc(.14, .12, "8A5030", (x, 1.02, z), (50, 0, -25), 6)));
        Catalogue.Add("farm/wheat", _ => Clump((bed, x, z) => bed.Cone(.4, .95, "F7CF5E", (x, 0, z), 5)));
        Catalogue.Add("farm/lavender", p => Clump((bed, x, z) => bed.Ball(.36, "8FCB62", (x, .16, z), 0).Cone(.33, .74, "B197F5", (x, .24, z), 5)));
        Catalogue.Add("farm/cabbages", p => Clump((bed, x, z) => bed.Ball(.36, "8FD25E", (x, .18, z)).Ball(.2, "D6F0A0", (x, .4, z), 0)));
        Catalogue.Add("farm/pumpkins", p => Clump((bed, x, z) => bed.Ball(.34, "FF9433", (x, .24, z), 1, (1, .8, 1)).Ball(.2, p.Leaf, (x + .3, .08,
            z + .1), 0).Cylinder(.04, .05, .16, p.Leaf, (x, .46, z), 4)));
        Catalogue.Add("farm/fruit_tree", p => FruitTree(p, "FF5A4D"));
        Catalogue.Add("farm/fruit_tree.gold", p => FruitTree(p, "FFB52A"));
        // The duck is entered here although its key starts with "place/", so a key's prefix does
        // not tell which class builds it.
        Catalogue.Add("place/duck", p => new Clay().Ball(.2, "FFFFFF", (0, .14, 0), 1, (1.35, .8, 1)).Ball(.12, "3F9F5A", (.2, .36, 0))
            .Cone(.05, .13, p.RoofC, (.3, .36, 0), 4, (0, 0, -90)));
    }

    /// <summary>Six plants in a row, two and two, to be set end to end.</summary>
    private static Clay Clump(Func<Clay, double, double, Clay> plant)
    {
        var bed = new Clay();
        // What the plant function returns is dropped, so it must draw on the bed it is given.
        // Whole-number division makes three pairs along x, and the odd plant of a pair stands .1
        // further on: i = 3 gives x = 0 * .7 + .1 = .1 and z = .5 * .62 = .31.
        for (int i = 0; i < 6; i++) plant(bed, (i / 2 - 1) * .7 + i % 2 * .1, (i % 2 - .5) * .62);
        return bed;
    }

    private static Clay Barn(Palette p)
    {
        // The type is spelled out so that the text becomes a Paint; with var it would stay a
        // string, and Shaded could not be called on it.
        Paint red = "D9503F";
        // The walls end at 2.65 and the roof's profile starts at 2.75 - .2 = 2.55, so the roof's
        // edge hides the joint. Turned by 90, the profile spans z and its 6.1 runs along x, .15
        // past the walls at both ends. Each red door is thicker than its cream frame, .28 against
        // .2, and so stands out by .04.
        var barn = new Clay()
            .Box(6.6, .25, 5.2, p.Cream, default, .1).Box(5.8, 2.4, 4.4, red.Shaded(.86), (0, .25, 0), .1)
            .Extrude([(2.5, -.2), (2.5, 0), (1.7, 1.4), (0, 2.1), (-1.7, 1.4), (-2.5, 0), (-2.5, -.2)], 6.1, .06, p.Dark.Shaded(1.1, 1.5),
                (0, 2.75, 0), (0, 90, 0))
            .Box(1.9, 1.9, .2, p.Cream, (0, .25, 2.2), .05).Box(1.6, 1.7, .28, red, (0, .25, 2.2), .04)
            .Box(2.3, 2.1, .2, p.Cream, (2.9, .25, 0), .05, (0, 90, 0)).Box(2, 1.9, .28, red, (2.9, .25, 0), .04, (0, 90, 0));
        // Turns of 46 and -46 about x cross two planks over the side door. They reach x = 2.99 +
        // .07 = 3.06, just beyond the door's face at 2.9 + .14 = 3.04; any further in and the door
        // would swallow them.
        foreach (int side in Sides)
            barn.Box(.14, 2.3, .1, p.Cream, (2.99, .2, 0), .02, (side * 46, 0, 0)).Window(.7, .6, p, (side * 1.9, 1.3, 2.2));
        // The loft hatch sits at x = 3.05, which is half the roof's length of 6.1, so it has to
        // move if the roof is made longer.
        return barn.Box(.7, .7, .2, p.Cream, (3.05, 3.2, 0), .05, (0, 90, 0)).Box(.5, .5, .28, p.Dark, (3.05, 3.3, 0), .04, (0, 90, 0));
    }

    private static Clay Mill(Palette p) => new Clay()
        .Cylinder(2, 2.1, .3, p.Cream, default, 16).Cylinder(1.15, 1.7, 4.6, new Paint("FFF6E6").Shaded(.86), (0, .3, 0), 12)
        .Cylinder(1.35, 1.35, .2, p.Wood, (0, 4.75, 0), 12).Dome(1.3, p.RoofA.Shaded(.88), (0, 4.9, 0), sides: 12, stretch: (1, 1.1, 1))
        .Disc(.16, 1, p.Dark, (0, 5.3, 1.3), (90, 0, 0), 8)
        .Box(.9, 1.5, .2, p.Cream, (0, .3, 1.62), .06).Box(.7, 1.3, .3, p.RoofB, (0, .3, 1.62), .06)
        .Window(.6, .7, p, (1.32, 2.3, 0), 90).Window(.6, .7, p, (0, 2.7, 1.3));

    /// <summary>
    /// Four arms stand 90 degrees apart around the hub, the first leaning by 20 so that the cross
    /// does not stand upright.
    /// </summary>
    private static Clay Sails(Palette p)
    {
        var sails = new Clay().Disc(.3, .3, p.RoofC, (0, 5.3, 1.75), (90, 0, 0), 10);
        for (int i = 0; i < 4; i++)
        {
            // SinCos wants radians, while the turns given to Box are in degrees; both must come
            // from the same angle or the arms would leave their places.
            var (sin, cos) = Math.SinCos((i * 90 + 20) * Math.PI / 180);
            // A box turns about its middle but is placed by its underside, so half its height is
            // taken off: 1.65 of 3.3 for the arm, 1.2 of 2.4 for the cloth. For i = 0 the arm's
            // middle lies 1.7 out along 20 degrees, at x = -.58 and y = 6.90, which gives a y of
            // 5.25. The cloth's middle lies 2.05 out and .35 to the side of the arm.
            sails.Box(.14, 3.3, .1, p.Wood, (-sin * 1.7, 5.3 + cos * 1.7 - 1.65, 1.8), .02, (0, 0, i * 90 + 20))
                .Box(.75, 2.4, .06, p.Cream, (-sin * 2.05 + cos * .35, 5.3 + cos * 2.05 + sin * .35 - 1.2, 1.84), .02, (0, 0, i * 90 + 20));
        }
        return sails;
    }

    private static Clay Silo(Palette p) => new Clay()
        .Cylinder(1.25, 1.35, .25, p.Cream, default, 18).Cylinder(1.05, 1.05, 4.4, p.Metal.Shaded(.84), (0, .25, 0), 18)
        .Cylinder(1.12, 1.12, .18, p.RoofA, (0, 1.6, 0), 18).Cylinder(1.12, 1.12, .18, p.RoofA, (0, 3.1, 0), 18)
        .Dome(1.12, p.RoofA.Shaded(.9), (0, 4.6, 0), sides: 18).Box(.1, 4.4, .4, p.Dark, (1.06, .3, 0), .02);

    private static Clay Greenhouse(Palette p)
    {
        var glass = new Paint("BFEFFF").Lit("2A5A6C", .4);
        var house = new Clay().Box(6, .3, 3.4, p.Cream, default, .1).Box(5.6, 1.1, 3, glass, (0, .3, 0), .06)
            .Barrel(3.05, 1.3, 5.5, glass, (0, 1.55, 0), 90);
        // The ribs are a little wider and higher than the glass, 3.15 by 1.36 against 3.05 by 1.3,
        // so they show on its outside. They run from x = -2.7 to 2.7, close to the glass's ends at
        // 2.75.
        for (int i = 0; i < 5; i++) house.Barrel(3.15, 1.36, .1, "FFFFFF", (-2.7 + i * 1.35, 1.56, 0), 90);
        // These posts stand about halfway between the ribs above them, and on the front only.
        foreach (double x in new[] { -2, -.65, .7, 2.05 }) house.Box(.1, 1.25, .08, "FFFFFF", (x, .3, 1.52), .02);
        return house.Box(5.7, .14, .1, "FFFFFF", (0, 1.4, 1.52), .03).Box(1, 1.5, .16, "FFFFFF", (2.84, .3, 0), .05, (0, 90, 0))
            .Box(.7, 1.25, .22, p.Slicing, (2.84, .3, 0), .04, (0, 90, 0));
    }

    /// <summary>
    /// The wall is not hollowed out: the water is a thin disc whose top, at .84, lies just above
    /// the wall's top at .8. Lower it by more than .04 and it disappears.
    /// </summary>
    private static Clay Well(Palette p) => new Clay()
        .Cylinder(.8, .85, .8, p.Metal.Shaded(.85), default, 12).Cylinder(.6, .6, .06, new Paint("5CD0FF").Lit("0A4A66"), (0, .78, 0), 12)
        .Box(.12, 1.6, .12, p.Wood, (-.7, .6, 0), .02).Box(.12, 1.6, .12, p.Wood, (.7, .6, 0), .02).Disc(.1, 1.4, p.Wood, (0, 1.6, 0), (0, 0, 90), 8)
        .Extrude([(.9, -.1), (.9, 0), (0, .6), (-.9, 0), (-.9, -.1)], 1.6, .04, p.RoofA, (0, 2.15, 0), (0, 90, 0))
        .Cylinder(.17, .14, .26, p.Wood, (0, 1.1, 0), 8);

    /// <summary>
    /// The parts are stacked by hand, each starting at or just inside the top of the one below:
    /// legs to 2.6, platform from 2.5 to 2.7, tank to 4.3, then the cone. A change of one height
    /// moves everything above it.
    /// </summary>
    private static Clay WaterTower(Palette p) => new Clay()
        .Cylinder(1.05, 1.12, .2, p.Cream, default, 16)
        .Around(4, .75, (tower, _, x, z) => tower.Box(.2, 2.4, .2, p.Wood, (x, .2, z), .04))
        .Cylinder(.16, .16, 2.4, p.Metal, (0, .2, 0), 8).Cylinder(1.2, 1.05, .2, p.Wood, (0, 2.5, 0), 16)
        .Cylinder(1.05, 1.05, 1.6, p.Cream, (0, 2.7, 0), 16).Cylinder(1.09, 1.09, .7, p.RoofB, (0, 3.1, 0), 16)
        .Cone(1.3, .9, p.RoofC, (0, 4.3, 0)).Ball(.18, p.RoofA, (0, 5.25, 0));

    /// <summary>Loaded with bales, its shaft in front.</summary>
    private static Clay Wagon(Palette p)
    {
        var wagon = new Clay().Box(2.7, .45, 1.3, p.RoofA, (0, .5, 0), .08).Box(.8, .1, .12, p.Dark, (1.6, .5, 0), .02);
        // A wheel is placed as high as the size it is made with, .34 here, so the two numbers
        // belong together.
        foreach (int side in Sides)
            foreach (int end in Sides) wagon.Add(Vehicles.Wheel(p, .34), end * .85, .34, side * .6);
        // Even bales lie on the cart's bed, whose top is .5 + .45 = .95, and odd ones a bale's
        // height of .55 above them. So i = 0, 2, 4 lie at x = -.84, 0, .84, and i = 1, 3 rest over
        // the gaps at -.42 and .42.
        for (int i = 0; i < 5; i++) wagon.Box(.8, .55, 1.15, i % 2 > 0 ? "E9B440" : "F3C44E", ((i - 2) * .42, .95 + i % 2 * .55, 0), .12);
        return wagon;
    }

    private static Clay Tractor(Palette p)
    {
        var tractor = new Clay()
            .Box(1.5, .7, .85, p.Leaf.Shaded(.85), (.55, .6, 0), .14).Box(.9, .5, 1, p.Leaf, (-.5, .5, 0), .12)
            .Box(1, .1, 1.2, p.Cream, (-.5, 2.05, 0), .05).Cylinder(.06, .06, .8, p.Dark, (.8, 1.3, .25), 6)
            .Box(.5, .5, .6, p.Dark, (-.62, .95, 0), .1);
        // Everything that comes in pairs is mirrored across z here. The large wheels are at the
        // back, the small ones and the lamps towards x, where the bonnet ends at .55 + .75 = 1.3.
        foreach (int side in Sides)
            tractor.Add(Vehicles.Wheel(p, .62), -.6, .62, side * .72).Add(Vehicles.Wheel(p, .34), .95, .34, side * .56)
                .Box(.08, 1.1, .08, p.Cream, (-.95, 1, side * .5), .02).Box(.08, 1.1, .08, p.Cream, (-.08, 1, side * .5), .02)
                .Box(.1, .16, .2, p.Lamp, (1.3, .95, side * .25), .04);
        return tractor;
    }

    /// <summary>
    /// The arms are turned by 90 to lie along z, so the figure faces x, and the sleeves are set at
    /// z = .46 and -.46 to match.
    /// </summary>
    private static Clay Scarecrow(Palette p) => new Clay()
        .Cylinder(.06, .06, 1.9, p.Wood, default, 5).Box(1.5, .1, .1, p.Wood, (0, 1.2, 0), .02, (0, 90, 0))
        .Box(.32, .62, .6, "45A8F2", (0, .85, 0), .08).Box(.22, .2, .42, "45A8F2", (0, 1.14, .46), .05)
        .Box(.22, .2, .42, "45A8F2", (0, 1.14, -.46), .05)
        .Ball(.24, "F3D08A", (0, 1.68, 0)).Cylinder(.42, .42, .06, p.RoofC, (0, 1.8, 0), 10).Cone(.26, .34, p.RoofC, (0, 1.84, 0), 10);

    private static Clay Sheep(Palette p)
    {
        var sheep = new Clay().Ball(.46, "FFFBF2", (0, .62, 0), 1, (1.25, .95, 1)).Ball(.24, "5A4658", (.6, .78, 0), 1, (1.1, 1, .85))
            .Ball(.2, "FFFBF2", (.52, .98, 0), 0);
        foreach (int x in Sides)
            foreach (int z in Sides) sheep.Cylinder(.06, .06, .3, "5A4658", (x * .3, 0, z * .2), 5);
        return sheep;
    }

    private static Clay Cow(Palette p)
    {
        // The brown patches are boxes pushed through the white ones and .04 wider, .76 against .72
        // on the body, so they show on both flanks. At equal width the two colours would share a
        // face.
        var cow = new Clay().Box(1.5, .72, .72, "FFFFFF", (0, .5, 0), .2).Box(.5, .5, .5, "FFFFFF", (.95, .95, 0), .14)
            .Box(.24, .28, .44, "FFB6C4", (1.22, .98, 0), .08)
            .Box(.5, .4, .76, "6A4A58", (-.2, .85, 0), .14).Box(.3, .3, .54, "6A4A58", (.9, 1.2, 0), .1);
        foreach (int x in Sides)
            foreach (int z in Sides) cow.Box(.18, .55, .18, "FFFFFF", (x * .55, 0, z * .24), .04);
        foreach (int z in Sides) cow.Cone(.06, .2, p.Cream, (.9, 1.45, z * .2), 5);
        return cow;
    }

    private static Clay FruitTree(Palette p, Paint fruit)
    {
        var tree = new Clay().Cylinder(.14, .2, .9, p.Trunk, default, 7).Ball(.92, p.LightLeaf, (0, 1.6, 0)).Ball(.55, p.Leaf, (-.35, 2.05, -.2));
        // The places are picked by hand to lie .87 to .96 from the crown's middle at (0, 1.6, 0),
        // near its radius of .92, so that each fruit is about half sunk. With another crown size
        // they must be set anew.
        foreach (var at in new Point[] { (.7, 1.9, .5), (.1, 1.5, .95), (.92, 1.35, .1), (.45, 2.3, .25), (-.4, 1.8, .8), (.8, 1.6, -.5) })
            tree.Ball(.16, fruit, at, 0, smooth: true);
        return tree;
    }
}
