using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The land around the asia city: hills, rice fields, ponds and villages, and who lives there.</summary>
internal static class AsiaCountry
{
    public static readonly Paint Water = new Paint("5CCBE8").Even, LightWater = new Paint("7FDDF2").Even, Bank = new Paint("F0DDB0").Even;

    private static readonly Paint Rice = "6FBF4A", Stone = "C4BECB", Fur = "3B2F45";

    public static void Register()
    {
        Catalogue.AddOnly("asia", "asia/terrace", Terrace);
        Catalogue.AddOnly("asia", "asia/tea_hill", TeaHill);
        Catalogue.AddOnly("asia", "asia/pagoda_hill", p => Hill(p, 7, 5.3).Add(p.Make("asia/pagoda"), -.2, 1.95, -.2, scale: .95));
        Catalogue.AddOnly("asia", "asia/hill", p => Hill(p, 5.6, 3.7).Add(p.Make("place/tree"), -1.2, 1.95, .4, 0, 1.2)
            .Add(p.Make("place/tree.light"), .9, 1.95, -1.3, 70).Add(StoneLamp(p), 1.2, 1.95, 1.3));
        Catalogue.AddOnly("asia", "asia/pond", Pond);
        Catalogue.AddOnly("asia", "asia/paddy", Paddy);
        Catalogue.AddOnly("asia", "asia/house", p => House(p, p.RoofB));
        Catalogue.AddOnly("asia", "asia/house.red", p => House(p, p.RoofA));
        Catalogue.AddOnly("asia", "asia/stone_lamp", StoneLamp);
        Catalogue.AddOnly("asia", "asia/grove", _ => Grove());
        Catalogue.AddOnly("asia", "asia/panda", _ => Panda());
        Catalogue.AddOnly("asia", "asia/peddler", Peddler);
    }

    private static Clay Hill(Palette p, params double[] radii)
    {
        var hill = new Clay();
        foreach (var (step, radius) in radii.Index())
            hill.Plate(Curve.Round(-step * .2, -step * .2, radius, 44, .05, step),
                step * .95 + 1, 1.05, (step % 2 > 0 ? p.Lawn : "C9E07E").Shaded(.72), .12);
        return hill;
    }

    private static Clay Terrace(Palette p) => Hill(p, 6.6, 5, 3.3);

    /// <summary>A row of bushes on the near side of each step, and a tea house on top.</summary>
    private static Clay TeaHill(Palette p)
    {
        var hill = Terrace(p).Add(p.Make("asia/tea_house"), -.7, 2.9, -.7, scale: .78);
        foreach (var (step, (radius, count)) in new[] { (5.75, 12), (4.1, 9), (2.5, 6) }.Index())
            for (int i = 0; i < count; i++)
            {
                var (sin, cos) = Math.SinCos(-.7 + 3.0 * i / (count - 1));
                hill.Add(Bush(p), cos * radius - step * .2, step * .95 + 1, sin * radius - step * .2, i * 50);
            }
        return hill;
    }

    private static Clay Bush(Palette p) => new Clay().Ball(.56, p.Leaf, (0, .4, 0))
        .Around(4, .42, (c, _, x, z) => c.Ball(.12, p.Berry, (x, .72, z), 0, smooth: true)).Ball(.12, p.Berry, (0, .94, 0), 0, smooth: true);

    private static Clay Pond(Palette p)
    {
        var pond = new Clay().Plate(Curve.Round(0, 0, 3.5, 32, .14, 2), .1, .1, Bank, .04)
            .Plate(Curve.Round(0, 0, 3.05, 32, .14, 2), .13, 0, Water, 0);
        foreach (var (x, z, yaw) in new[] { (-.4, .9, 20), (.7, -.6, 115), (1.2, 1, 230) }) pond.Add(p.Make("asia/koi"), x, .04, z, yaw);
        foreach (var (x, z) in new[] { (-1.6, .6), (-.8, -1.2), (1.9, -.2) }) pond.Add(p.Make("asia/lily"), x, .12, z);
        return pond.Add(p.Make("asia/bamboo"), -2.4, 0, -2.3);
    }

    /// <summary>Young rice in rows, in water between low dykes.</summary>
    private static Clay Paddy(Palette p)
    {
        var paddy = new Clay().Slab(0, 0, 6.4, 5.2, .2, "C9E07E", .08).Slab(0, 0, 5.7, 4.5, .21, "8FDCD0", 0, .02);
        for (int i = 0; i < 30; i++)
            foreach (int lean in Sides)
                paddy.Cone(.11, .62, Rice, ((i % 6 - 2.5) * .9 + lean * .08, .18, (i / 6 - 2) * .85), 4, (0, 0, lean * -14));
        return paddy;
    }

    private static Clay House(Palette p, Paint roof)
    {
        var house = new Clay().Box(3.6, .3, 3.6, Stone, default, .08).Box(2.8, 1.8, 2.8, p.Cream.Shaded(.86), (0, .3, 0), .06)
            .Box(.8, 1.3, .14, p.Wood, (0, .3, 1.4), .03).Disc(.46, .14, p.Lamp, (1.4, 1.25, 0), (0, 0, 90), 12)
            .Tent(4, 1.15, roof, p.RoofC, (0, 2.15, 0), .12).Ball(.22, p.RoofC, (0, 3.4, 0));
        return house.Around(4, 1.98, (c, _, x, z) => c.Cylinder(.13, .13, 1.8, p.RoofA, (x, .3, z), 6), 45);
    }

    private static Clay StoneLamp(Palette p) => new Clay()
        .Cylinder(.16, .3, .6, Stone, default, 6).Cylinder(.36, .26, .12, Stone, (0, .6, 0), 6)
        .Cylinder(.22, .22, .3, p.Lamp, (0, .72, 0), 6).Cone(.5, .36, Stone, (0, 1.02, 0), 6);

    private static Clay Grove()
    {
        var grove = new Clay();
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            double reach = .36 * Math.Sqrt(i), height = 3.4 - i % 3 * .5;
            grove.Cylinder(.07, .09, height, i % 2 > 0 ? Rice : "8FCF4F", (cos * reach, 0, sin * reach), 5);
            foreach (int side in Sides)
                grove.Cone(.16, .85, "4FB35A", (cos * reach + side * .26, height - .7 + side * .2, sin * reach), 3, (0, i * 25, side * -50));
        }
        return grove;
    }

    /// <summary>Sits and looks forward.</summary>
    private static Clay Panda()
    {
        var panda = new Clay().Ball(.55, "FFFFFF", (0, .5, 0), 2).Ball(.42, "FFFFFF", (.1, 1.2, 0), 2).Ball(.07, Fur, (.52, 1.14, 0), 0);
        foreach (int side in Sides)
            panda.Ball(.14, Fur, (0, 1.56, side * .28)).Ball(.11, Fur, (.43, 1.26, side * .17))
                .Ball(.24, Fur, (.48, .22, side * .34)).Ball(.2, Fur, (.3, .76, side * .42));
        return panda;
    }

    /// <summary>A farmer with two baskets on a yoke.</summary>
    private static Clay Peddler(Palette p)
    {
        var peddler = p.Make("people/worker").Pipe((.1, 1, -.85), (.1, 1, .85), .04, p.Trunk, 5);
        foreach (int side in Sides)
            peddler.Cylinder(.24, .18, .26, p.Wood, (.1, .36, side * .8), 8).Ball(.2, p.Berry, (.1, .64, side * .8))
                .Pipe((.1, .6, side * .8), (.1, 1, side * .8), .02, p.Trunk, 4);
        return peddler;
    }
}
