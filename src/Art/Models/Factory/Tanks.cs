/*
 * Builds the syrup tank by grade, with the syrup and the valve as separate parts that Register
 * ties to it. Tank makes the plain vessel first and returns it for grade 1, then adds rings, a
 * dial and one DownPipe, and from grade 3 a second pipe, ribs and studs. Both parts are drawn in
 * the tank's coordinates and must follow its heights.
 */
namespace Velmora.Art;

/// <summary>Where syrup is cooked: a tank with a window, later with copper pipes and golden ribs.</summary>
internal static class Tanks
{
    public static void Register() => Grades.Add("production/tank", Tank, ("syrup", (0, 1.65, 0), Syrup), ("valve", (0, 6.6, 0), Valve));

    private static Clay Tank(Palette p, int grade)
    {
        // The lower dome runs from 90 to 159 degrees, the underside of a ball. It ends near y
        // -.09, hidden inside the foot, so its open end is not seen.
        var tank = new Clay().Cylinder(2, 2.15, .35, p.Cream, default, 24)
            .Around(4, 1.5, (c, _, x, z) => c.Cylinder(.14, .14, 1, grade > 1 ? Grades.Copper : p.Dark, (x, .3, z), 8), 45)
            .Dome(1.7, grade > 1 ? Grades.Copper : p.Metal, (0, 1.5, 0), 90, 159, 20)
            .Cylinder(1.78, 1.78, .3, p.Cream, (0, 1.4, 0), 24)
            .Cylinder(1.62, 1.62, 2.65, p.Glass, (0, 1.65, 0), 24)
            .Cylinder(1.8, 1.8, .3, p.Cream, (0, 4.25, 0), 24)
            .Dome(1.7, p.Cream.Shaded(.86), (0, 4.5, 0), sides: 20)
            .Cylinder(.34, .34, .45, p.RoofA, (0, 6.05, 0), 12);
        if (grade == 1) return tank;

        tank.Ring(1.8, .11, p.RoofC, (0, 1.55, 0)).Ring(1.82, .11, p.RoofC, (0, 4.4, 0)).Ring(.9, .1, p.RoofC, (0, 5.96, 0))
            .Dial(.44, p, (1.66, 5.04, .34), -12);
        DownPipe(tank, 1.18, -1.58);
        if (grade == 2) return tank;

        // The ribs stand from 1.72 to 4.22, just between the two collars. Starting at 22.5, half
        // of the 45 degree step, turns them off the axes.
        DownPipe(tank, -1.58, 1.18);
        return tank.Cylinder(2.2, 2.25, .12, p.RoofC, (0, .06, 0), 24)
            .Around(8, 1.71, (c, yaw, x, z) => c.Box(.16, 2.5, .14, p.RoofC, (x, 1.72, z), .04, (0, yaw, 0)), 22.5)
            .Around(8, 1.3, (c, _, x, z) => c.Ball(.15, p.RoofA, (x, 5.58, z), 1), 22.5);
    }

    /// <summary>Leads from the dome to the ground.</summary>
    private static void DownPipe(Clay tank, double x, double z) => tank
        .Pipe((x * .62, 5.2, z * .62), (x, 5.2, z), .15, Grades.Copper).Ball(.2, Grades.Copper, (x, 5.2, z), 2)
        .Pipe((x, 5.2, z), (x, .3, z), .15, Grades.Copper).Cylinder(.26, .26, .16, "FFC03A", (x, 2.9, z), 10);

    private static Clay Syrup(Palette p, int grade)
    {
        // With 1.66 against the glass's 1.62 the syrup lies just outside the pane. The bubbles sit
        // about 1.69 from the axis, so they bulge half out of it, and shrink from .16 to .085.
        var syrup = new Clay().Cylinder(1.66, 1.66, 2, p.Syrup.Shaded(.86, 1.12).Shining(.16), (0, 1.65, 0), 24);
        if (grade == 1) syrup.Box(.14, .6, .5, p.Cream, (1.7, 2.2, 0), .04);
        var bubbles = new Point[] { (.5, 2.2, 1.62), (-.3, 2.9, 1.66), (1.5, 2.6, .75), (.1, 1.95, 1.68) };
        foreach (var (i, at) in bubbles.Index()) syrup.Ball(.16 - i * .025, "FFC2DA", at);
        return syrup;
    }

    private static Clay Valve(Palette p, int grade) => new Clay().Ring(.42, .1, p.RoofC, (0, 6.6, 0), steps: 14)
        .Box(.8, .1, .1, p.RoofC, (0, 6.55, 0), .02).Box(.1, .1, .8, p.RoofC, (0, 6.55, 0), .02);
}
