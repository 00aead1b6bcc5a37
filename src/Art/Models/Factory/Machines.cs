namespace Velmora.Art;

/// <summary>The machines of a production line. The product runs forward through oven, slicer and temperer.</summary>
internal static class Machines
{
    public static void Register()
    {
        Catalogue.Add("production/oven", Oven, new Part("door", (1.56, .56, 0), OvenDoor),
            new Part("smoke", (-.75, 4.4, -.75), _ => Props.Smoke(-.75, 4.4, -.75, .9)));
        Catalogue.Add("production/slicer", Slicer, new Part("blade", (.02, 1.72, .2), Blade), new Part("pieces", (0, 1.04, .2), Pieces));
        Catalogue.Add("production/temperer", Temperer, new Part("lid", (0, 2.8, 0), TempererLid));
        Catalogue.Add("production/grade.2", p => Grade(p, 2));
        Catalogue.Add("production/grade.3", p => Grade(p, 3));
        Catalogue.Add("production/belt", Belt, new Part("slats", (0, .5, 0), BeltSlats));
        Catalogue.Add("production/belt.full", p => Belt(p).Box(.6, .2, .6, p.Syrup, (-2.2, .52, 0), .06)
            .Box(.6, .2, .6, p.Syrup, (2.2, .52, 0), .06));
    }

    private static readonly double[] Both = [-1, 1];

    private static Clay Oven(Palette p)
    {
        var fire = new Paint("FFD23A").Even.Lit("FF7A00", .6);
        return Foot(p)
            .Box(3.1, 1.75, 3.1, p.Oven, (0, .3, 0), .26)
            .Box(3.3, .3, 3.3, p.Cream, (0, 1.95, 0), .12)
            .Dome(1.38, p.Oven.Shaded(.9), (0, 2.2, 0))
            .Cylinder(.3, .36, 1.5, p.Cream, (-.75, 2.6, -.75), 12)
            .Cylinder(.4, .4, .26, p.RoofA, (-.75, 4, -.75), 12)
            .Box(1.7, 1.16, .2, p.Cream, (0, .42, 1.56), .09)
            .Box(1.36, .86, .3, fire, (0, .56, 1.56), .08)
            .Box(.2, 1.16, 1.7, p.Cream, (1.56, .42, 0), .09)
            .Box(.24, .8, 1.3, fire.Lit("FF3A00", .5), (1.54, .59, 0), .05);
    }

    private static Clay OvenDoor(Palette p) => new Clay()
        .Box(.3, .86, 1.36, new Paint("FFD23A").Even.Lit("FF7A00", .6), (1.56, .56, 0), .08);

    private static Clay Slicer(Palette p) => Foot(p)
        .Box(3.3, .66, 2, p.Metal, (0, .3, .2), .1)
        .Box(3.35, .1, 1.5, "6C5A80", (0, .95, .2), .04)
        .Box(1.1, 2.5, .62, p.Slicing, (0, .3, -1.2), .16)
        .Box(1.1, 2.5, .62, p.Slicing, (0, .3, 1.45), .16)
        .Box(1.3, .75, 3.4, p.Slicing, (0, 2.35, .12), .22)
        .Box(1.36, .18, 3.46, p.Cream, (0, 2.62, .12), .07)
        .Cylinder(.16, .16, .34, p.RoofC.Lit("AA5500"), (0, 3.1, .9), 10);

    private static Clay Blade(Palette p) => new Clay()
        .Disc(.92, .12, "FFFFFF", (.02, 1.72, .2), (90, 0, 0), 18)
        .Disc(.3, .2, p.RoofA, (.02, 1.72, .2), (90, 0, 0), 12);

    private static Clay Pieces(Palette p)
    {
        var pieces = new Clay().Box(1, .24, 1, p.Syrup, (1, 1.04, .2), .06);
        foreach (var (x, z) in new[] { (-.95, -.05), (-1.4, .45), (-.9, .5) }) pieces.Box(.42, .24, .42, p.Syrup, (x, 1.04, z), .06);
        return pieces;
    }

    private static Clay Temperer(Palette p)
    {
        var machine = Foot(p)
            .Box(3.1, 1.3, 3.1, p.Tempering, (0, .3, 0), .26)
            .Box(3.3, .26, 3.3, p.Cream, (0, 1.5, 0), .1)
            .Cylinder(1.25, 1.35, 1.15, p.Glass, (0, 1.74, 0), 16)
            .Box(1.5, .8, .2, p.Cream, (0, .46, 1.55), .08)
            .Box(.2, .8, 1.5, p.Cream, (1.55, .46, 0), .08);
        for (int i = 0; i < 3; i++)
            machine.Box(1.14, .12, .26, p.Dark, (0, .6 + i * .2, 1.58), .04).Box(.26, .12, 1.14, p.Dark, (1.58, .6 + i * .2, 0), .04);
        return machine;
    }

    private static Clay TempererLid(Palette p) => new Clay()
        .Cylinder(1.42, 1.42, .24, p.Cream, (0, 2.8, 0), 16)
        .Dome(1.3, p.Tempering.Shaded(.9), (0, 3, 0))
        .Ball(.24, p.RoofC, (0, 4.35, 0));

    private static Clay Belt(Palette p)
    {
        var belt = new Clay().Box(11, .5, 1, p.Belt, default, .08);
        foreach (double side in Both) belt.Box(11.1, .12, .22, p.Cream, (0, .46, side * .48), .04);
        return belt;
    }

    private static Clay BeltSlats(Palette p)
    {
        var slats = new Clay();
        for (int i = 0; i < 15; i++) slats.Box(.1, .03, .74, p.Belt.Shaded(1.2, 1.25), ((i - 7) * .7, .5, 0), 0);
        return slats;
    }

    /// <summary>Stands around a machine that was improved: golden posts, then pennants on them. Fits the machines of every place.</summary>
    private static Clay Grade(Palette p, int grade)
    {
        var posts = new Clay();
        foreach (double x in new[] { -1.85, 1.85 })
            foreach (double z in new[] { -1.85, 1.85 })
            {
                double height = grade > 2 ? 1.9 : .9;
                posts.Cylinder(.09, .13, height, p.RoofC, (x, 0, z), 8).Ball(.2, p.RoofC.Lit("AA5500", .3), (x, height + .1, z));
                if (grade > 2) posts.Extrude([(0, 0), (.75, .25), (0, .5)], .02, 0, p.RoofA, (x, height - .6, z), (0, 45, 0));
            }
        return posts;
    }

    private static Clay Foot(Palette p) => new Clay().Box(3.6, .3, 3.6, p.Cream, default, .1);
}
