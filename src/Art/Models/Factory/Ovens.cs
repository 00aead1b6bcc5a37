namespace Velmora.Art;

/// <summary>The machine that bakes: with each grade it gets one more chimney, and in the end a second floor.</summary>
internal static class Ovens
{
    public static void Register() => Grades.Add("production/oven", Oven, ("door", (1.56, .56, 0), Door), ("smoke", (-.75, 4.4, -.75), Smoke));

    private static readonly Paint Fire = new Paint("FFD23A").Even.Lit("FF7A00", .6);

    /// <summary>Forward, up to the rim, and to the right.</summary>
    private static readonly Point[][] Chimneys =
    [
        [(-.75, 4.26, -.75)],
        [(-1.15, 4.6, .15), (.15, 4.9, -1.15)],
        [(-1.2, 4.9, .35), (-.95, 5.6, -.95), (.35, 4.9, -1.2)],
    ];

    private static Clay Oven(Palette p, int grade)
    {
        double top = 1.95 + (grade - 1) * .2;
        var oven = Grades.Foot(p, grade)
            .Box(3.1, top - .2, 3.1, p.Oven, (0, .3, 0), .26)
            .FlatRoof(3.3, .3, top, p.Cream)
            .Box(1.7, 1.16, .2, p.Cream, (0, .42, 1.56), .09)
            .Box(1.36, .86, .3, Fire, (0, .56, 1.56), .08)
            .Box(.2, 1.16, 1.7, p.Cream, (1.56, .42, 0), .09)
            .Box(.24, .8, 1.3, Fire.Lit("FF3A00", .5), (1.54, .59, 0), .05);
        foreach (var (x, rim, z) in Chimneys[grade - 1])
        {
            oven.Cylinder(.3, .36, rim - .26 - top, p.Cream, (x, top, z), 12).Cylinder(.4, .4, .26, p.RoofA, (x, rim - .26, z), 12);
            if (grade > 1) oven.Cylinder(.34, .35, .16, p.RoofA, (x, rim - .75, z), 12);
        }
        if (grade == 1) return oven.Dome(1.38, p.Oven.Shaded(.9), (0, top + .25, 0));
        oven.Posts(1.56, top + .05, p.RoofC, p.RoofC).Ring(1.4, .11, p.RoofC, (0, top + .36, 0));
        return grade == 2
            ? oven.Dome(1.38, p.Oven.Shaded(.9), (0, top + .3, 0)).Ball(.2, p.RoofC, (0, top + 1.75, 0))
            : SecondFloor(oven, p, top + .3);
    }

    private static Clay SecondFloor(Clay oven, Palette p, double foot)
    {
        oven.Cylinder(1.22, 1.3, .8, p.Cream, (0, foot, 0), 18)
            .Around(10, 1.25, (c, yaw, x, z) => c.Box(.12, .44, .34, Fire, (x, foot + .2, z), .05, (0, yaw, 0)))
            .Ring(1.26, .1, Grades.Copper, (0, foot + .82, 0))
            .Dome(1.2, p.Oven.Shaded(.9), (0, foot + .8, 0));
        return oven.Cylinder(.26, .3, .3, p.Cream, (0, foot + 1.9, 0), 12).Dome(.34, p.RoofC, (0, foot + 2.2, 0), sides: 12)
            .Ball(.13, p.RoofC, (0, foot + 2.6, 0));
    }

    private static Clay Door(Palette p, int grade)
    {
        var door = new Clay().Box(.3, .86, 1.36, Fire, (1.56, .56, 0), .08);
        return grade > 1 ? door.Box(.1, .1, .8, Grades.Copper, (1.74, 1.1, 0), .04) : door;
    }

    private static Clay Smoke(Palette p, int grade) =>
        Chimneys[grade - 1].Aggregate(new Clay(), static (smoke, at) => smoke.Add(Props.Smoke(at.X, at.Y + .14, at.Z, .9)));
}
