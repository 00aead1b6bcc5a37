namespace Velmora.Art;

/// <summary>The three houses of the factory.</summary>
internal static class Buildings
{
    public static void Register()
    {
        Catalogue.Add("warehouse/hall", p => Goods(Warehouse(p), p));
        Catalogue.Add("warehouse/hall.empty", Warehouse);
        Catalogue.Add("workshop/hall", Workshop, new Part("load", (-.4, 4.8, 2.9), p => new Clay()
            .Box(.06, 1.2, .06, p.Dark, (-.4, 3.6, 2.9), .01)
            .Box(.5, .5, .5, p.RoofA, (-.4, 3.1, 2.9), .08)));
        Catalogue.Add("office/house", Office);
    }

    /// <summary>A round roof over a width, its ridge running sideways.</summary>
    public static Clay Barrel(this Clay clay, double length, double height, double width, Paint paint, Point at, double yaw = 0)
    {
        var outline = Enumerable.Range(0, 11).Select(i => (Math.Cos(Math.PI * i / 10) * length / 2, Math.Sin(Math.PI * i / 10) * height));
        return clay.Extrude([.. outline, (-length / 2, -.25), (length / 2, -.25)], width, .06, paint, at, (0, yaw, 0));
    }

    /// <summary>A window in a frame, looking to the right, or forward when turned by 90 degrees.</summary>
    public static Clay Window(this Clay clay, double width, double height, Palette p, Point at, double yaw = 0) => clay
        .Box(width + .16, height + .16, .12, p.Cream, at, .05, (0, yaw, 0))
        .Box(width, height, .16, p.Glass.Shaded(.85, 1.1), at with { Y = at.Y + .08 }, .05, (0, yaw, 0));

    private static readonly double[] ThreeDoors = [-2.1, 0, 2.1];

    private static Clay Warehouse(Palette p)
    {
        var hall = new Clay()
            .Box(8.4, .4, 8.4, p.Cream, default, .12)
            .Box(7, 3.3, 7, p.Cream.Shaded(.86), (0, .4, 0), .16)
            .Box(7.1, .5, 7.1, p.RoofB, (0, .5, 0), .1);
        foreach (double x in new[] { -1.75, 1.75 })
        {
            hall.Barrel(3.7, 1.5, 7.4, p.RoofB, (x, 3.7, 0));
            foreach (double z in new[] { -2.4, 0, 2.4 }) hall.Barrel(3.84, 1.57, .34, p.Cream, (x, 3.72, z));
        }
        foreach (double at in ThreeDoors)
        {
            hall.Box(1.75, 2.1, .2, p.Dark, (at, .45, 3.48), .05).Box(1.5, 1.9, .26, p.RoofC, (at, .45, 3.48), .05);
            for (int i = 0; i < 3; i++) hall.Box(1.5, .07, .3, "D98A10", (at, .85 + i * .45, 3.48), .02);
            hall.Box(.2, 2.1, 1.75, p.Dark, (3.48, .45, at), .05).Box(.26, 1.9, 1.5, p.Glass, (3.48, .45, at), .05);
        }
        return hall;
    }

    private static Clay Goods(Clay hall, Palette p)
    {
        foreach (var (i, colour) in new[] { p.Oven, p.Slicing, p.Tempering }.Index())
            for (int k = 0; k < 3 - i % 2; k++) hall.Box(.9, .62, .9, colour, (-2.1 + i * 2.1, .4 + k * .64, 4.15), .08);
        return hall;
    }

    private static Clay Workshop(Palette p)
    {
        var hall = new Clay()
            .Box(6.8, .4, 6.8, p.Cream, default, .12)
            .Box(5.6, 2.7, 5.6, p.RoofC.Shaded(.88), (0, .4, 0), .16)
            .Box(5.75, .4, 5.75, p.Cream, (0, 2.95, 0), .1)
            .Box(2.6, 2, .2, p.Cream, (0, .45, 2.78), .07)
            .Box(2.2, 1.74, .3, p.Dark, (0, .45, 2.78), .07)
            .Box(1.2, .5, .3, p.Syrup, (-.3, .5, 2.95), .07)
            .Cylinder(.18, .18, 4.6, p.RoofB, (-3, .3, 2.9), 8)
            .Box(3.4, .3, .3, p.RoofB, (-1.8, 4.8, 2.9), .06);
        foreach (double z in new[] { -1.75, 0, 1.75 })
            hall.Extrude([(-.9, 0), (.9, 0), (-.9, 1.25)], 5.5, .05, p.RoofA.Shaded(.88), (0, 3.3, z), (0, -90, 0));
        foreach (double z in new[] { -1.3, 0, 1.3 }) hall.Window(.9, .9, p, (2.8, 1.2, z), 90);
        return hall;
    }

    private static Clay Office(Palette p)
    {
        var house = new Clay()
            .Box(5, .4, 5, p.Cream, default, .12)
            .Box(3.9, 5.2, 3.9, new Paint("FFDDA6").Shaded(.9), (0, .4, 0), .2)
            .Box(4.4, .4, 4.4, p.RoofA, (0, 5.5, 0), .14)
            .Box(2.3, 1.1, 2.3, p.Cream, (0, 5.9, 0), .12)
            .Cone(1.9, 1.5, p.RoofA.Shaded(.9), (0, 6.95, 0), 4, (0, 45, 0))
            .Box(1, 1.5, .3, p.RoofB, (0, .4, 1.95), .08)
            .Box(1.7, .24, .9, p.RoofC, (0, 2.05, 2.3), .08);
        for (int floor = 0; floor < 3; floor++)
            foreach (double at in new[] { -1.05, 0, 1.05 })
            {
                double y = 1.2 + floor * 1.45;
                if (floor > 0 || at != 0) house.Window(.7, .8, p, (at, y, 1.95));
                house.Window(.7, .8, p, (1.95, y, at), 90);
            }
        return house;
    }
}
