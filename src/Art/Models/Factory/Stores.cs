namespace Velmora.Art;

/// <summary>Where berries and capsules wait: the depot of boxes, the syrup tank and the capsule pit.</summary>
internal static class Stores
{
    public static void Register()
    {
        Catalogue.Add("production/depot", p => Depot(p, true));
        Catalogue.Add("production/depot.empty", p => Depot(p, false));
        Catalogue.Add("production/tank", Tank, new Part("syrup", (0, 1.65, 0), Syrup),
            new Part("valve", (0, 6.6, 0), p => new Clay().Ring(.42, .1, p.RoofC, (0, 6.6, 0), steps: 14)));
        Catalogue.Add("production/pit", p => Capsules(Pit(p), p));
        Catalogue.Add("production/pit.empty", Pit);
    }

    private static Clay Depot(Palette p, bool full)
    {
        var depot = new Clay().Box(6, .35, 5, p.Cream, default, .1);
        foreach (double x in new[] { -2.5, 2.5 })
            foreach (double z in new[] { -2.0, 2 }) depot.Box(.3, 2.6, .3, p.Wood, (x, .3, z), .06);
        for (int i = 0; full && i < 15; i++)
        {
            double x = -2 + i % 5, z = -1.2 + i / 5 * 1.15;
            depot.Add(Produce.Box(p), x, .35, z);
            if (i < 10) depot.Add(Produce.Box(p), x, 1.02, z);
        }
        return depot.Extrude([(2.95, -.28), (2.95, 0), (0, 1.5), (-2.95, 0), (-2.95, -.28)], 5.3, .08, p.RoofA, (0, 3.1, 0), (0, 90, 0));
    }

    private static Clay Tank(Palette p)
    {
        var tank = new Clay().Cylinder(2, 2.15, .35, p.Cream, default, 24);
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = Math.SinCos((i + .5) * Math.PI / 2);
            tank.Cylinder(.14, .14, 1, p.Dark, (cos * 1.5, .3, sin * 1.5), 8);
        }
        return tank
            .Dome(1.7, p.Metal, (0, 1.5, 0), 90, 159, 20)
            .Cylinder(1.78, 1.78, .3, p.Cream, (0, 1.4, 0), 24)
            .Cylinder(1.62, 1.62, 2.65, p.Glass, (0, 1.65, 0), 24)
            .Cylinder(1.8, 1.8, .3, p.Cream, (0, 4.25, 0), 24)
            .Dome(1.7, p.Cream.Shaded(.86), (0, 4.5, 0), sides: 20)
            .Cylinder(.34, .34, .45, p.RoofA, (0, 6.05, 0), 12);
    }

    private static Clay Syrup(Palette p)
    {
        var syrup = new Clay().Cylinder(1.66, 1.66, 2, p.Syrup.Shaded(.86, 1.12).Shining(.16), (0, 1.65, 0), 24)
            .Box(.14, .6, .5, p.Cream, (1.7, 2.2, 0), .04);
        var bubbles = new Point[] { (.5, 2.2, 1.62), (-.3, 2.9, 1.66), (1.5, 2.6, .75), (.1, 1.95, 1.68) };
        foreach (var (i, at) in bubbles.Index()) syrup.Ball(.16 - i * .025, "FFC2DA", at);
        return syrup;
    }

    private static Clay Pit(Palette p) => new Clay()
        .Cylinder(2.3, 2.4, .5, p.Cream, default, 26)
        .Cylinder(1.95, 1.95, .1, "6A3F73", (0, .46, 0), 26);

    private static Clay Capsules(Clay pit, Palette p)
    {
        for (int i = 0; i < 22; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            double radius = .36 * Math.Sqrt(i);
            pit.Add(Produce.Capsule(i % 3 > 0 ? p.Syrup : "FF8FBC"), cos * radius, i < 8 ? .66 : .42, sin * radius, i * 137.5);
        }
        return pit;
    }
}
