namespace Velmora.Art;

/// <summary>What lies under and around the board of the dice game in each city.</summary>
internal static class DiceLands
{
    /// <summary>The height of the ground around the ring.</summary>
    private const double Ground = -.3;

    /// <summary>The height of the garden around the square.</summary>
    private const double Garden = Ground - .38;

    /// <summary>How far the land reaches below the ring.</summary>
    private const double LandDepth = 1.5;

    /// <summary>Beyond the corners of the widest window.</summary>
    private const double Horizon = 80;

    private static readonly string[] Crowd = ["people/worker", "people/worker.teal", "people/worker.violet", "people/worker"];
    private static readonly (double Right, double Near)[] CrowdPlaces = [(-11.2, 5.4), (11.3, 5.2), (-10.6, -6.2), (10.9, -5.6)];
    private static readonly (double Right, double Near)[] PlantPlaces = [(-11.8, 2.6), (11.9, 2.2), (-9.4, 8.2), (9.6, 8), (-8.3, -9), (8.8, -8.6)];

    /// <summary>The land is flat, so that shadows fall on it; all that stands is among the sights.</summary>
    public static void Register()
    {
        Catalogue.Add("stage/dice.land", p => new Clay().Add(Land(p)
            .Plate(Round(11.3), 0, .4, p.Theme == "sky" ? p.Road : p.Furrow, .08)
            .Cylinder(7, 7, .2, p.Kerb, default, 56).Add(DiceBoard.Plate(p), 0, .18, 0), 0, LandDepth, 0));
        Catalogue.Add("stage/dice.sights", p => p.Theme switch
        {
            "space" => Space(p).Surround(p, 1.5, "space/crystal", "space/crystal.pink", "space/crystal.gold"),
            "sky" => Sky(p).Surround(p, .8, "place/tree", "place/tree.light"),
            "asia" => Asia(p).Surround(p, 1, "asia/lantern"),
            "water" => Water(p).Surround(p, 1, "water/coral", "water/coral.gold"),
            _ => new Clay().Surround(p, 1, "place/tree"),
        });
    }

    private static Clay Land(Palette p) => p.Theme switch
    {
        "sky" => new Clay().Plate(Round(13), Ground - .1, .9, p.RoofC, .2).Plate(Round(12.7), Ground, .4, p.Floor, .1),
        "asia" => Petals(p)
            .Plate(Round(Horizon), Garden, .1, p.Grass.Even, .02)
            .Plate(Round(13), Ground - .05, .5, p.RoofA, .1).Plate(Round(12.7), Ground, .3, p.Plaza, .05),
        "water" => Ripples()
            .Plate(Round(Horizon), Ground - .5, .1, p.Lawn.Even, .02)
            .Plate(Round(15.6, .05, 1), Ground - .45, .1, new Paint("6FE3DC").Even, .02)
            .Plate(Round(14.2, .04, 2), Ground - .4, .1, new Paint("DDFBFF").Even, .02)
            .Plate(Round(13.6, .04, 2), Ground, .5, p.Plaza, .25)
            .Plate(Curve.Round(-2.8, -17, 3.4, 28, .08, 1), Ground, .5, p.Plaza, .25),
        _ => (p.Theme == "space" ? Stars() : new Clay()).Plate(Round(12.6, .05), Ground, 1.1, p.Grass.Shaded(.9), .3),
    };

    private static Clay Stars()
    {
        string[] colours = ["FFFFFF", "FFE9A8", "A8F3FF"];
        return Strew(420, (land, i, x, z) => land.Ball(i % 7 == 0 ? .12 : .06, new Paint(colours[i % 3]).Even.Shining(.6), (x, Ground, z), 0));
    }

    private static Clay Ripples() =>
        Strew(150, static (land, i, x, z) => land.Box(.9 + i % 3 * .5, .02, .14, new Paint("A5F0F2").Even, (x, Ground - .5, z), 0, (0, 45, 0)));

    private static Clay Petals(Palette p) =>
        Strew(360, (land, i, x, z) => land.Cylinder(.13, .13, .02, (i % 3 == 0 ? p.Cream : p.LightLeaf).Even, (x, Garden, z), 6));

    /// <summary>Along a spiral, which spreads things evenly from beside the board to the corners of the window.</summary>
    private static Clay Strew(int count, Action<Clay, int, double, double> add)
    {
        const double GoldenAngle = 2.39996, Nearest = 15, Farthest = 52;
        var land = new Clay();
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = Math.SinCos(i * GoldenAngle + i * 7919 % 13 * .03);
            double away = Math.Sqrt(double.Lerp(Nearest * Nearest, Farthest * Farthest, i / (double)count));
            add(land, i, cos * away, sin * away);
        }
        return land;
    }

    /// <summary>A rock among the stars.</summary>
    private static Clay Space(Palette p) => new Clay()
        .Plate(Round(12.1, .08, 1), -1.3, 2, new Paint("7B63D6").Shaded(.8), .4)
        .Plate(Round(9, .1, 2), -3, 2, new Paint("6650BE").Shaded(.8), .5)
        .Plate(Round(5, .1, 3), -4.8, 1.6, new Paint("7B63D6").Shaded(.8), .5)
        .Put(p, "space/saucer", -9.2, -14.5, 1.2, height: 3).Put(p, "space/saucer.teal", 9.8, -13.5, 1.1, height: 3)
        .Put(p, "space/planet", 33, -21, 1.4, height: -12);

    /// <summary>A terrace on a cloud.</summary>
    private static Clay Sky(Palette p) => new Clay()
        .Around(18, 12, (land, yaw, x, z) => land.Add(p.Make("sky/cloud"), x, -4.6, z, yaw * 7, 2 + (int)yaw % 3 * .2))
        .Put(p, "sky/balloon", -10.4, -12.2, 1.2, height: 1).Put(p, "sky/airship", 9.4, -14.6, 1.1, height: 2, yaw: 45)
        .Put(p, "sky/cloud", -18, 18, 2.4, height: -4).Put(p, "sky/cloud", 17, 20, 1.8, height: -4);

    /// <summary>A square in a garden of blossoms.</summary>
    private static Clay Asia(Palette p)
    {
        var land = new Clay()
            .Put(p, "asia/pagoda", 10.2, -13.6, .72, Garden).Put(p, "asia/tea_house", -9.8, -13.8, .9, Garden)
            .Put(p, "asia/bamboo", -5, -15, 1.2, Garden).Put(p, "asia/bamboo", 5.2, -15.4, 1.2, Garden);
        (double, double)[] trees = [(-12.4, 13), (12.2, 13.4), (-13, 21), (13, 22), (-13.6, -10), (14, -9)];
        foreach (var (i, (right, near)) in trees.Index())
            land.Put(p, i % 3 == 0 ? "place/tree.light" : "place/tree", right, near, 1.3, Garden, i * 50);
        return land;
    }

    /// <summary>A bank of sand in the sea.</summary>
    private static Clay Water(Palette p) => new Clay()
        .Put(p, "water/lighthouse", 10, -14, .8).Put(p, "water/ship", -9.8, -14.4, .8, height: -.8, yaw: 45)
        .Put(p, "water/palm", -5.6, -11.6, 1.1).Put(p, "water/palm", 5.6, -11.8, 1, yaw: 120)
        .Put(p, "water/whale", -10.9, 13.8, 1.1, height: -.9, yaw: 30).Put(p, "water/submarine", 11, 14, 1, height: -.9, yaw: 200);

    /// <summary>Adds the plants and the people around the ring.</summary>
    private static Clay Surround(this Clay land, Palette p, double plantScale, params string[] plants)
    {
        foreach (var (i, (right, near)) in PlantPlaces.Index()) land.Put(p, plants[i % plants.Length], right, near, plantScale, yaw: i * 57);
        foreach (var (i, (right, near)) in CrowdPlaces.Index()) land.Put(p, Crowd[i], right, near, 1.35, yaw: -45 - Math.Sign(right) * 25);
        return land;
    }

    private static (double X, double Z)[] Round(double radius, double wander = 0, double kind = 0) => Curve.Round(0, 0, radius, 64, wander, kind);

    /// <summary>At a place as the player sees it: so far to the right of the board's middle, and so much nearer.</summary>
    private static Clay Put(this Clay land, Palette p, string model, double right, double near, double scale,
        double height = Ground, double yaw = 0) =>
        land.Add(p.Make(model), (near + right) / Math.Sqrt(2), height, (near - right) / Math.Sqrt(2), yaw, scale);
}
