namespace Velmora.Art;

/// <summary>
/// Cranes, each in five pieces: rails that stand still, a bridge that rides on them, a trolley on the bridge, a piston that is stretched
/// (one step of 10/3 long, along its own forward), and a grabber. Every piece has its origin where it hangs.
/// </summary>
internal static class Cranes
{
    public static void Register()
    {
        // At a machine it fetches one product from the machine before, along a single rail.
        AddHoist("production/crane", .3, .8);
        // Over the boxes beside a field or in the depot.
        Add("field/crane", 7, 5.7, 3.3, .46, .8);
    }

    /// <param name="height">Of the legs.</param>
    /// <param name="beam">How thick legs, rails and bridge are.</param>
    private static void Add(string name, double length, double width, double height, double beam, double claw)
    {
        Catalogue.Add(name + ".rails", p => Rails(p, length, width, height, Thickness(p, beam)));
        Catalogue.AddHanging(name + ".bridge", p => Bridge(p, width, Thickness(p, beam)));
        AddHoist(name, beam, claw);
    }

    /// <summary>Those of the event cities are slimmer, and leave the view to the landmarks.</summary>
    private static double Thickness(Palette p, double beam) => p == Palettes.Factory ? beam : beam * .55;

    private static void AddHoist(string name, double beam, double claw)
    {
        Catalogue.AddHanging(name + ".trolley", p => new Clay().Box(beam * 2.1, beam * 1.7, beam * 2.1, p.RoofA, (0, -.17, 0), .14)
            .Cylinder(.16, .2, .2, p.Lamp, (0, beam * 1.7 - .17, 0), 10));
        Catalogue.AddHanging(name + ".piston", p => new Clay().Disc(.1, 1, p.Metal, (.5, 0, 0), (0, 0, 90), 8));
        Catalogue.AddHanging(name + ".grabber", p => Grabber(p, claw));
    }

    private static Clay Rails(Palette p, double length, double width, double height, double beam)
    {
        var rails = new Clay();
        foreach (int side in CityKit.Sides)
        {
            double z = side * width / 2;
            rails.Box(length + beam, beam, beam * 1.1, p.Crane, (0, height, z), .1);
            foreach (int end in CityKit.Sides)
            {
                double x = end * (length - beam) / 2;
                rails.Box(beam * 1.2, height, beam * .9, p.Crane, (x, 0, z), .08).Box(beam * 2, beam * 1.3, beam * 1.3, p.Cream, (x, 0, z), .1)
                    .Pipe((x, height - 1, z), (x - end, height + .1, z), beam * .3, p.Cream, 6);
            }
        }
        return rails;
    }

    /// <summary>A carriage at either end rides on a rail.</summary>
    private static Clay Bridge(Palette p, double width, double beam)
    {
        var bridge = new Clay().Box(beam * 1.3, beam, width, p.Girder, (0, -beam / 2, 0), .1);
        foreach (int side in CityKit.Sides) bridge.Box(beam * 2.4, beam * 1.3, beam * 1.4, p.Girder, (0, -beam * .6, side * width / 2), .12);
        return bridge;
    }

    private static Clay Grabber(Palette p, double claw)
    {
        var grabber = new Clay().Box(claw, .14, claw, p.Dark, (0, -.14, 0), .04);
        foreach (int side in CityKit.Sides) grabber.Box(.08, .4, claw * .7, p.Metal, (side * claw * .56, -.5, 0), .02);
        return grabber;
    }
}
