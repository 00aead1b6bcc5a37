/*
 * Builds the slicing machine for a palette and a grade, with its blade and syrup pieces as parts
 * of their own. Register hands the builders to Grades under one key. Slicer works up through the
 * grades: the first returns early, higher ones get copper, then Wheel or Roof, and Lamps last.
 * These calls change the clay they are made on and return it, so the loops can drop the result.
 */
namespace Velmora.Art;

/// <summary>The machine that cuts: a saw under a gate, which grows a golden wheel and then a roof with a clock.</summary>
internal static class Slicers
{
    /// <summary>
    /// The point beside a part is where its builder draws it, in the machine's own coordinates.
    /// Blade and Pieces repeat these numbers, so change both together.
    /// </summary>
    public static void Register() =>
        Grades.Add("production/slicer", Slicer, ("blade", (.02, 1.72, .2), Blade), ("pieces", (0, 1.04, .2), Pieces));

    private static Clay Slicer(Palette p, int grade)
    {
        // The gate rises .18 with a grade (2.35, 2.53, 2.71), and from grade 2 what sits on it is
        // measured from here.
        double beam = 2.35 + (grade - 1) * .18;
        var slicer = Grades.Foot(p, grade)
            .Box(3.3, .66, 2, p.Metal, (0, .3, .2), .1)
            .Box(3.35, .1, 1.5, "6C5A80", (0, .95, .2), .04)
            .Box(1.1, beam + .15, .62, p.Slicing, (0, .3, -1.2), .16)
            .Box(1.1, beam + .15, .62, p.Slicing, (0, .3, 1.45), .16)
            .Box(1.3, .75, 3.4, p.Slicing, (0, beam, .12), .22)
            .Box(1.36, .18, 3.46, grade > 1 ? p.RoofC : p.Cream, (0, beam + .27, .12), .07);
        // The lamp's 3.1 is the top of the gate at this grade, 2.35 + .75.
        if (grade == 1) return slicer.Cylinder(.16, .16, .34, p.RoofC.Lit("AA5500"), (0, 3.1, .9), 10);

        foreach (double z in new[] { -1.2, 1.45 })
            slicer.Box(1.2, .16, .72, p.RoofC, (0, .34, z), .05).Box(1.2, .14, .72, Grades.Copper, (0, 1.5, z), .05);
        foreach (int end in CityKit.Sides) slicer.Box(.1, .16, 2.1, Grades.Copper, (end * 1.64, .62, .2), .04);
        return grade == 2 ? Wheel(slicer, p, .52, (.72, beam + .38, .12)).Lamps(p, beam + .75) : Roof(slicer, p, beam + .72).Lamps(p, beam + .7);
    }

    private static Clay Lamps(this Clay slicer, Palette p, double height)
    {
        foreach (double z in new[] { -1.25, 1.5 }) slicer.Cylinder(.17, .17, .3, p.RoofA.Lit("AA1030", .3), (0, height, z), 10);
        return slicer;
    }

    /// <summary>A cogwheel that looks forward.</summary>
    private static Clay Wheel(Clay on, Palette p, double radius, Point at) => on.Add(new Clay()
        .Around(8, radius, (c, yaw, x, z) => c.Box(radius * .36, .16, radius * .36, p.RoofC, (x, -.08, z), .03, (0, yaw, 0)))
        .Disc(radius, .18, p.RoofC, default, default, 18).Disc(radius * .6, .24, p.Cream, default, default, 16)
        .Disc(radius * .24, .3, p.RoofA, default, default, 10), at, (0, 0, -90));

    private static Clay Roof(Clay slicer, Palette p, double foot)
    {
        slicer.Barrel(2, 1, 1.3, p.Slicing.Shaded(.9), (0, foot, .12), 90).Barrel(2.1, 1.06, .24, p.RoofC, (.62, foot, .12), 90)
            .Barrel(2.1, 1.06, .24, p.RoofC, (-.62, foot, .12), 90);
        // The clock is Wheel again, at x .8 so that it stands in front of the band at .62.
        return Wheel(slicer, p, .6, (.8, foot + .36, .12))
            .Cylinder(.1, .14, .3, p.RoofC, (0, foot + 1, .12), 8).Ball(.2, p.RoofA, (0, foot + 1.42, .12));
    }

    private static Clay Blade(Palette p, int grade)
    {
        // A centre at 1.72 and a radius of .92 bring the edge down to .8, through the table top at
        // 1.05. The pair at -.2 and .24 keeps .02, the registered point, as its middle.
        var blade = new Clay();
        // Two cut at once in the end.
        foreach (double x in grade > 2 ? new[] { -.2, .24 } : [.02])
            blade.Disc(.92, .12, "FFFFFF", (x, 1.72, .2), (90, 0, 0), 18).Disc(.3, .2, grade > 1 ? p.RoofC : p.RoofA, (x, 1.72, .2), (90, 0, 0), 12)
                .Add(Marks(p), (x, 1.72, .2), (90, 0, 0));
        return blade;
    }

    /// <summary>By them a blade is seen to turn.</summary>
    private static Clay Marks(Palette p) => new Clay().Around(3, .62, (c, _, x, z) => c.Disc(.14, .15, p.Slicing, (x, 0, z), sides: 8));

    private static Clay Pieces(Palette p, int grade)
    {
        // The large square is still whole, the small ones across the blade are cut. At 1.04 they
        // sink .01 into the table, so no gap shows.
        var pieces = new Clay().Box(1, .24, 1, p.Syrup, (1, 1.04, .2), .06);
        foreach (var (x, z) in new[] { (-.95, -.05), (-1.4, .45), (-.9, .5) }) pieces.Box(.42, .24, .42, p.Syrup, (x, 1.04, z), .06);
        return pieces;
    }
}
