/*
 * Builds the tempering machine by grade, with the lid as a part of its own. Temperer makes the
 * base and the glass drum, returns that for grade 1, and otherwise adds trim and calls Boiler for
 * the corners. Lid follows the same grades, and is drawn at the height where it closes the drum,
 * so the two must be changed together.
 */
namespace Velmora.Art;

/// <summary>The machine that hardens: a glass drum under a lid, later with a boiler at each corner.</summary>
internal static class Temperers
{
    public static void Register() => Grades.Add("production/temperer", Temperer, ("lid", (0, 2.8, 0), Lid));

    private static Clay Temperer(Palette p, int grade)
    {
        var machine = Grades.Foot(p, grade)
            .Box(3.1, 1.3, 3.1, p.Tempering, (0, .3, 0), .26)
            .FlatRoof(3.3, .26, 1.5, p.Cream)
            .Cylinder(1.25, 1.35, 1.15, p.Glass, (0, 1.74, 0), 16)
            .Box(1.5, .8, .2, p.Cream, (0, .46, 1.55), .08)
            .Box(.2, .8, 1.5, p.Cream, (1.55, .46, 0), .08);
        // Slats at .6, .8 and 1 lie within the panels, which reach from .46 to 1.26, and stand .06
        // out of them.
        for (int i = 0; i < 3; i++)
            machine.Box(1.14, .12, .26, p.Dark, (0, .6 + i * .2, 1.58), .04).Box(.26, .12, 1.14, p.Dark, (1.58, .6 + i * .2, 0), .04);
        if (grade == 1) return machine;

        machine.Box(3.36, .12, 3.36, p.RoofC, (0, 1.46, 0), .05).Ring(1.36, .1, p.RoofC, (0, 1.84, 0));
        foreach (int x in CityKit.Sides)
            foreach (int z in CityKit.Sides) Boiler(machine, p, grade, x * 1.42, z * 1.42);
        return machine;
    }

    private static void Boiler(Clay machine, Palette p, int grade, double x, double z)
    {
        // The pipe leaves at half height and ends at .6 of the corner's distance, about 1.2 from
        // the axis and so inside the drum. With height 1.5 it runs at 2.65, still under the lid at
        // 2.8; a much taller boiler would push it into the lid.
        double height = grade > 2 ? 1.5 : .8;
        machine.Pipe((x, 1.9 + height * .5, z), (x * .6, 1.9 + height * .5, z * .6), .09, Grades.Copper)
            .Cylinder(.34, .34, height, p.Tempering, (x, 1.7, z), 12).Cylinder(.38, .38, .12, Grades.Copper, (x, 1.6 + height * .6, z), 12)
            .Dome(.38, p.RoofC, (x, 1.7 + height, z), sides: 12);
        if (grade > 2) machine.Ball(.11, p.RoofA, (x, 2.16 + height, z));
    }

    private static Clay Lid(Palette p, int grade)
    {
        var lid = new Clay().Cylinder(1.42, 1.42, .24, p.Cream, (0, 2.8, 0), 16).Dome(1.3, p.Tempering.Shaded(.9), (0, 3, 0));
        if (grade > 1) lid.Ring(1.38, .1, p.RoofC, (0, 3.06, 0));
        if (grade < 3) return lid.Ball(.24, p.RoofC, (0, 4.35, 0));
        // The lamps lie on the dome's surface: 1.16 out and .62 above its centre is about 1.3, its
        // radius.
        return lid.Around(8, 1.16, (c, _, x, z) => c.Ball(.13, p.Lamp, (x, 3.62, z), 0))
            .Cylinder(.42, .5, .34, p.Cream, (0, 4.14, 0), 14)
            .Dome(.5, p.RoofC, (0, 4.48, 0), sides: 14, stretch: (1, 1.3, 1)).Ball(.15, p.RoofA, (0, 5.24, 0));
    }
}
