/*
 * Builds the asia city's machines, tank, hall and depot roof out of simple solids. Register is the
 * entry point: it passes builder functions to CityLine, Stores and Catalogue, and those builders
 * turn a Palette into new Clay. A machine's body and its named parts come from separate methods
 * but use the same coordinates, so a height changed in one method usually has to change in its
 * partner too. Tent serves the square roofs, while Roof makes the oblong ones of the hall.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The asia city's line: a kiln that bakes, a water wheel that cuts, a bell that hardens.</summary>
internal static class AsiaMachines
{
    public static void Register()
    {
        // The part called "door" is here the small roof over the kiln's chimney: Oven starts the
        // chimney at 2.9 and makes it .7 high, so the roof sits at 3.6.
        new CityLine("asia", Lantern).AddSite()
            .Add("production/oven", Oven, new Part("door", default, p => new Clay().Tent(1.5, .5, p.RoofA, p.RoofC, (0, 3.6, 0), .1)))
            .Add("production/slicer", Slicer, new Part("blade", (0, 1.1, 1.72), Wheel), ("pieces", Pieces))
            .Add("production/temperer", Temperer, new Part("lid", (0, 3, 0), Bell))
            .Add("production/tank", Tank, new Part("valve", default, TankRoof), ("syrup", Barrel));
        Stores.ReplaceDepot("asia", p => new Clay().Tent(5.6, 1.5, p.RoofA, p.RoofC, default, .14).Ball(.3, p.RoofC, (0, 1.7, 0)));
        // Both states of the hall come from the same Hall method, so a change there shows in the
        // two alike; only the stacks are added for the full one.
        Catalogue.Replace("asia", "warehouse/hall", p => Hall(p).Goods(p, -2.2, .5, 3.3));
        Catalogue.Replace("asia", "warehouse/hall.empty", Hall);
    }

    /// <summary>A square roof with turned-up corners over a width; the slope ends at a share of it.</summary>
    public static Clay Tent(this Clay clay, double width, double height, Paint paint, Paint rim, Point at, double top = .3)
    {
        // A four-sided cylinder turned by 45 degrees has its flat sides along the axes. Its radius
        // runs to a corner, so half a side is .7071 of it: .74 of the width gives eaves about 1.05
        // widths long.
        clay.Cylinder(width * top, width * .74, height, paint.Shaded(.84), at, 4, (0, 45, 0))
            .Cylinder(width * .76, width * .73, .16, rim, (at.X, at.Y - .08, at.Z), 4, (0, 45, 0));
        // The tips must stay on the corners of the rim, which lie at .76 × .7071 = .537 of the
        // width; changing the rim's radius means changing .535 as well. The signs of x and z make
        // the four lean in mirrored directions.
        foreach (int x in Sides)
            foreach (int z in Sides)
                clay.Cone(.12, .5, rim, (at.X + x * width * .535, at.Y - .05, at.Z + z * width * .535), 5, (z * 34, 0, x * -34));
        return clay;
    }

    private static Clay Lantern(Palette p) => new Clay().Cylinder(.06, .1, 1.1, p.Trunk, default, 6)
        .Dome(.3, new Paint("FF4A3D").Lit("FF3010", .4), (0, 1.4, 0), 0, 180, 10, (1, 1.2, 1)).Cone(.3, .24, p.RoofC, (0, 1.7, 0), 6);

    private static Clay Oven(Palette p) => SquareFoot(p)
        .Cylinder(1.25, 1.6, 1.5, p.Oven.Shaded(.84), (0, .3, 0)).Dome(1.27, p.Oven.Shaded(.88), (0, 1.75, 0))
        .Box(1.1, 1, .34, p.Cream, (0, .3, 1.42), .12).Box(.74, .72, .4, new Paint("FFD23A").Even.Lit("FF7A00", .7), (0, .34, 1.46), .12)
        .Box(.34, 1, 1.1, p.Cream, (1.42, .3, 0), .12)
        .Cylinder(.4, .55, .7, p.Cream, (0, 2.9, 0), 12)
        .Box(.4, .72, .74, new Paint("FFD23A").Even.Lit("FF7A00", .7), (1.46, .34, 0), .12);

    private static Clay Slicer(Palette p)
    {
        // The posts end at 2.4, inside the rim of the roof, which spans 2.37 to 2.53, so no gap
        // shows.
        var slicer = SquareFoot(p).Table(p.Wood);
        foreach (int x in Sides)
            foreach (int z in Sides) slicer.Cylinder(.13, .13, 2.1, p.Slicing, (x * 1.05, .3, z * 1.15), 8);
        return slicer.Disc(.7, .1, "FFFFFF", (0, 1.5, 0), (90, 0, 0), 16).Tent(2.9, .8, p.Slicing, p.RoofC, (0, 2.45, 0), .34);
    }

    private static Clay Wheel(Palette p)
    {
        // The wheel is made around the origin, so that turning a paddle by i * 45 swings it about
        // the axle, and only then moved. Its final middle equals the point that Register gives for
        // the blade; keep the two the same.
        var wheel = new Clay().Ring(.95, .1, p.Trunk, default, (90, 0, 0), 20);
        for (int i = 0; i < 8; i++) wheel.Add(new Clay().Box(.7, .34, .4, p.Wood, (.72, -.17, 0), .03), default, (0, 0, i * 45));
        return new Clay().Add(wheel, 0, 1.1, 1.72);
    }

    private static Clay Temperer(Palette p)
    {
        var house = SquareFoot(p).Cylinder(1.6, 1.6, .2, p.Tempering, (0, .3, 0));
        foreach (int x in Sides)
            foreach (int z in Sides) house.Cylinder(.14, .14, 2.7, p.Tempering, (x * 1.15, .3, z * 1.15), 8);
        return house.Tent(3.1, 1.1, p.Tempering, p.RoofC, (0, 3.05, 0), .2).Ball(.2, p.RoofC, (0, 4.25, 0));
    }

    /// <summary>
    /// It has to fit between Temperer's posts, which stand 1.15 from the middle on both axes; the
    /// lower ring reaches .96.
    /// </summary>
    private static Clay Bell(Palette p) => new Clay()
        .Cylinder(.42, .86, 1.4, new Paint("F2B632").Shaded(.8), (0, 1.25, 0), 16)
        .Ring(.86, .1, "E09A18", (0, 1.25, 0), steps: 16).Ball(.42, "F2B632", (0, 2.62, 0), 2)
        .Ring(.62, .05, "FFE08A", (0, 1.95, 0), steps: 16);

    private static Clay Tank(Palette p) => Hoops(p)
        .Cylinder(1.9, 2.05, .35, p.Cream, default, 24)
        .Cylinder(1.5, 1.4, 2.7, p.Wood.Shaded(.82), (0, .35, 0), 22)
        .Cylinder(1.2, 1.2, .55, p.Cream, (0, 3.05, 0), 18);

    private static Clay TankRoof(Palette p) => new Clay().Tent(3, 1, p.RoofB, p.RoofC, (0, 3.6, 0), .12).Ball(.24, p.RoofC, (0, 4.75, 0));

    /// <summary>
    /// Same foot and height as the wooden body in Tank but .05 wider, so it covers the wood, while
    /// the hoops at 1.62 still stand out around it.
    /// </summary>
    private static Clay Barrel(Palette p) => new Clay().Cylinder(1.55, 1.45, 2.7, p.Syrup.Shaded(.82), (0, .35, 0), 22);

    private static Clay Hoops(Palette p)
    {
        var barrel = new Clay();
        foreach (double y in new[] { .5, 1.55, 2.65 }) barrel.Cylinder(1.62, 1.62, .24, p.RoofC, (0, y, 0), 22);
        // The badge sits on the diagonal that ToViewer faces: 1.06 both ways is 1.5 from the axis,
        // the upper radius of the wooden body.
        barrel.Disc(.72, .16, p.Cream, (1.06, 1.95, 1.06), ToViewer, 20);
        foreach (var at in new Point[] { (1.06, 2.1, 1.3), (1.3, 2.1, 1.06), (1.2, 1.8, 1.2) }) barrel.Ball(.2, p.Berry, at);
        return barrel;
    }

    /// <summary>
    /// With four steps starting at 45 degrees, radius .7071 puts the corners at .5 by .5, so the
    /// stretch gives exactly length by width at the eaves. The upper end measures top / .7071 of
    /// that: .42 leaves about .59.
    /// </summary>
    private static Clay Roof(Palette p, double length, double width, double y, double height, double top) => new Clay()
        .Lathe([(.7071, 0), (top, height)], 4, p.RoofB.Shaded(.84), (0, y, 0), stretch: (length, 1, width), from: 45)
        .Lathe([(.7071, 0), (.7, .14)], 4, p.RoofC, (0, y - .08, 0), stretch: (length + .2, 1, width + .2), from: 45);

    private static Clay Hall(Palette p)
    {
        // Posts stand along the front and right only. They end at 2.7, where the lower roof
        // begins; the upper storey starts at 3.7, sunk .1 into that roof's top at 3.8.
        var hall = new Clay().Box(7.2, .5, 5.8, p.Cream, default, .1).Box(5.8, 2.1, 4.2, "FFF3DC", (0, .5, 0), .08);
        foreach (double x in new[] { -2.9, -1, 1, 2.9 }) hall.Cylinder(.15, .15, 2.2, p.RoofA, (x, .5, 2.3), 8);
        foreach (double z in new[] { -2.2, -.7, .8 }) hall.Cylinder(.15, .15, 2.2, p.RoofA, (3, .5, z), 8);
        foreach (double x in new[] { -1.9, 0, 1.9 }) hall.Box(1.2, 1.6, .2, p.RoofC, (x, .5, 2.08), .05);
        return hall.Add(Roof(p, 7.4, 6, 2.7, 1.1, .42)).Box(3.9, .9, 2.9, p.Cream, (0, 3.7, 0), .05).Add(Roof(p, 5.2, 4.2, 4.5, 1.1, .24))
            .Box(2.2, .24, .3, p.RoofC, (0, 5.55, 0), .08);
    }
}
