namespace Velmora.Art;

/// <summary>Where berries and capsules wait: the depot of boxes and the capsule pit.</summary>
internal static class Stores
{
    public static void Register()
    {
        Catalogue.Add("production/depot", p => Depot(p, Gable(p), true));
        Catalogue.Add("production/depot.empty", p => Depot(p, Gable(p), false));
        Catalogue.Add("production/pit", p => Capsules(Pit(p), p));
        Catalogue.Add("production/pit.empty", Pit);
        Catalogue.Add("production/pit.wall", Wall);
    }

    /// <summary>Gives the depot of a city another roof, made around the middle of its eaves.</summary>
    public static void ReplaceDepot(string theme, Func<Palette, Clay> roof)
    {
        Catalogue.Replace(theme, "production/depot", p => Depot(p, roof(p), true));
        Catalogue.Replace(theme, "production/depot.empty", p => Depot(p, roof(p), false));
    }

    /// <summary>Gives a city a pit of its own, whose bottom lies as high as the factory's.</summary>
    public static void ReplacePit(string theme, Func<Palette, Clay> pit)
    {
        Catalogue.Replace(theme, "production/pit", p => Capsules(pit(p), p));
        Catalogue.Replace(theme, "production/pit.empty", pit);
    }

    private static Clay Gable(Palette p) =>
        new Clay().Extrude([(2.95, -.28), (2.95, 0), (0, 1.5), (-2.95, 0), (-2.95, -.28)], 5.3, .08, p.RoofA, default, (0, 90, 0));

    private static Clay Depot(Palette p, Clay roof, bool full)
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
        return depot.Add(roof, 0, 3.1, 0);
    }

    private static Clay Pit(Palette p) => new Clay()
        .Cylinder(2.3, 2.4, .5, p.Cream, default, 26)
        .Cylinder(1.95, 1.95, .1, "6A3F73", (0, .46, 0), 26);

    /// <summary>Rises out of the pit's rim as the heap grows.</summary>
    private static Clay Wall(Palette p) => new Clay().Lathe([(2.16, 0), (2.16, .5), (2, .5), (2, 0)], 26, p.RoofB, default);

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
