namespace Velmora.Art;

/// <summary>What stands between and around the machines of a production line. The product runs forward through oven, slicer and temperer.</summary>
internal static class Machines
{
    public static void Register()
    {
        Catalogue.Add("production/grade.2", p => Grade(p, 2));
        Catalogue.Add("production/grade.3", p => Grade(p, 3));
        Catalogue.Add("production/belt", Belt, new Part("slats", (0, .5, 0), BeltSlats));
        Catalogue.Add("production/belt.full", p => Belt(p).Box(.6, .2, .6, p.Syrup, (-2.2, .52, 0), .06)
            .Box(.6, .2, .6, p.Syrup, (2.2, .52, 0), .06));
    }

    private static readonly double[] Both = [-1, 1];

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
}
