namespace Velmora.Art;

/// <summary>
/// Cranes, each in five pieces: rails that stand still, a bridge that rides on them, a trolley on the bridge, a piston that is stretched
/// (one step of 10/3 long, along its own forward), and a grabber. Every piece has its origin where it hangs.
/// </summary>
internal static class Cranes
{
    public static void Register()
    {
        // Over a machine: it fetches one product from the machine before.
        Add("production/crane", 6, 3.4, 3.9, .5);
        // Over the boxes beside a field or in the depot.
        Add("field/crane", 9, 5.6, 4.6, .8);
    }

    private static void Add(string name, double length, double width, double height, double claw)
    {
        Catalogue.Add(name + ".rails", p => Rails(p, length, width, height));
        Catalogue.AddHanging(name + ".bridge", p => new Clay().Box(.3, .3, width, p.RoofB, (0, -.15, 0), .06)
            .Box(.5, .4, .36, p.Dark, (0, -.2, width / 2), .06)
            .Box(.5, .4, .36, p.Dark, (0, -.2, -width / 2), .06));
        Catalogue.AddHanging(name + ".trolley", p => new Clay().Box(.66, .34, .66, p.RoofC, (0, -.17, 0), .1)
            .Cylinder(.14, .14, .16, p.Dark, (0, .17, 0), 10));
        Catalogue.AddHanging(name + ".piston", p => new Clay().Disc(.07, 1, p.Metal, (.5, 0, 0), (0, 0, 90), 8));
        Catalogue.AddHanging(name + ".grabber", p => Grabber(p, claw));
    }

    private static Clay Rails(Palette p, double length, double width, double height)
    {
        var rails = new Clay();
        foreach (int side in CityKit.Sides)
        {
            rails.Box(length, .22, .26, p.RoofA, (0, height, side * width / 2), .05);
            foreach (int end in CityKit.Sides)
                rails.Box(.24, height, .24, p.RoofA, (end * (length / 2 - .2), 0, side * width / 2), .05)
                    .Box(.5, .14, .5, p.Dark, (end * (length / 2 - .2), 0, side * width / 2), .04);
        }
        return rails;
    }

    private static Clay Grabber(Palette p, double claw)
    {
        var grabber = new Clay().Box(claw, .14, claw, p.Dark, (0, -.14, 0), .04);
        foreach (int side in CityKit.Sides) grabber.Box(.08, .4, claw * .7, p.Metal, (side * claw * .56, -.5, 0), .02);
        return grabber;
    }
}
