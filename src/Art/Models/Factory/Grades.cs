namespace Velmora.Art;

/// <summary>What the three grades of every machine have in common: each stands on a wider foot and carries more brass and copper.</summary>
internal static class Grades
{
    public static readonly Paint Copper = new Paint("E88452").Shaded(.86, 1.08);

    /// <summary>Registers the first grade for every theme, and the finer ones of the factory as "name.2" and "name.3".</summary>
    public static void Add(string name, Func<Palette, int, Clay> body, params (string Name, Point Seat, Func<Palette, int, Clay> Build)[] parts)
    {
        Part[] PartsOf(int grade) => [.. parts.Select(part => new Part(part.Name, part.Seat, p => part.Build(p, grade)))];
        Catalogue.Add(name, p => body(p, 1), PartsOf(1));
        for (int i = 2; i <= 3; i++)
        {
            int grade = i;
            Catalogue.AddOnly("factory", $"{name}.{grade}", p => body(p, grade), PartsOf(grade));
        }
    }

    public static Clay Foot(Palette p, int grade)
    {
        double side = 3.44 + grade * .16;
        var foot = new Clay().Box(side, .3, side, p.Cream, default, .1);
        return grade > 1 ? foot.Box(side + .06, .1, side + .06, p.RoofC, (0, .04, 0), .03) : foot;
    }

    /// <summary>A roof with a rim, its top in small pieces, so that what stands on it shades only the places next to it.</summary>
    public static Clay FlatRoof(this Clay machine, double side, double height, double foot, Paint paint)
    {
        const int Parts = 8;
        double inner = side - .24, width = inner / Parts;
        machine.Box(side, height, side, paint, (0, foot, 0), .1);
        for (int i = 0; i < Parts; i++)
            machine.Ribbon(new Curve([(-inner / 2, 0), (inner / 2, 0)]), width, foot + height + .01, paint, (i - (Parts - 1) / 2.0) * width);
        return machine;
    }

    /// <summary>Posts with golden balls at the corners of a square.</summary>
    public static Clay Posts(this Clay machine, double aside, double height, Paint paint, Paint ball)
    {
        foreach (int x in CityKit.Sides)
            foreach (int z in CityKit.Sides)
                machine.Cylinder(.13, .15, height, paint, (x * aside, .3, z * aside), 10).Ball(.21, ball, (x * aside, height + .42, z * aside));
        return machine;
    }

    /// <summary>A dial with a needle, looking forward, or to the right when turned by 90 degrees.</summary>
    public static Clay Dial(this Clay machine, double radius, Palette p, Point at, double yaw = 0) => machine.Add(new Clay()
        .Disc(radius, .12, p.RoofC, default, (0, 0, 90), 16).Disc(radius * .78, .16, "FFFFFF", default, (0, 0, 90), 16)
        .Box(.2, radius * .7, radius * .16, p.RoofA, default, 0, (34, 0, 0)), at, (0, yaw, 0));
}
