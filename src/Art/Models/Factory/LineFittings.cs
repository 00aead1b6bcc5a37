namespace Velmora.Art;

/// <summary>What stands beside the machines of a production line: trays for capsules and products, the belt, and the crane's rail.</summary>
internal static class LineFittings
{
    public static void Register()
    {
        Catalogue.Add("production/tray", p => Tray(p, 1.95));
        Catalogue.Add("production/tray.rack", Rack);
        Catalogue.Add("production/feeder", Belt);
        Catalogue.Add("production/crane.rail", Rail);
    }

    private static Clay Tray(Palette p, double length) => new Clay()
        .Box(length, .16, 1.16, p.Wood, default, .04)
        .Box(length - .14, .05, 1.02, p.Cream, (0, .16, 0), .02);

    private static Clay Rack(Palette p)
    {
        var rack = Tray(p, 1.72);
        foreach (int end in CityKit.Sides) rack.Box(.08, .72, .8, p.Wood, (end * .82, .16, 0), .03);
        return rack;
    }

    /// <summary>It runs to the left, into the machine.</summary>
    private static Clay Belt(Palette p)
    {
        var belt = new Clay().Box(.9, .5, 1.7, p.Metal, (0, 0, -.3), .06).Box(.98, .14, 1.8, p.Dark, (0, .5, -.3), .05);
        foreach (int side in CityKit.Sides) belt.Box(.08, .2, 1.84, p.RoofC, (side * .53, .5, -.3), .03);
        return belt;
    }

    /// <summary>It hangs from two posts, one on either side of the loaders' track, and reaches from the stack behind to the belt.</summary>
    private static Clay Rail(Palette p)
    {
        const double Height = 3.72, Back = -7.25, Front = -.4, Aside = .72;
        var rail = new Clay().Box(Front - Back, .2, .22, p.RoofC, ((Front + Back) / 2, Height, 0), .06);
        foreach (double x in new[] { -5.42, -2.0 })
            rail.Box(.2, Height + .36, .2, p.RoofB, (x, 0, Aside), .06)
                .Box(.36, .26, .36, p.Cream, (x, 0, Aside), .06)
                .Box(.22, .2, Aside + .3, p.RoofB, (x, Height + .18, Aside / 2), .06);
        return rail;
    }
}
