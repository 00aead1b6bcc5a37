namespace Velmora.Art;

/// <summary>The ring of fields on which dice send a car round, and the chest that two keys open.</summary>
internal static class Games
{
    /// <summary>Distance of a field's middle from that of the board.</summary>
    private const double Ring = 9.2;
    private const int Fields = 16;

    public static void Register()
    {
        Catalogue.Add("dice/board", Board);
        Catalogue.Add("dice/die", _ => Die());
        Catalogue.Add("chest/chest", Chest, new Part("lid", (0, 3.9, -2), ChestLid));
        Catalogue.Add("chest/key", _ => Key());
        Catalogue.Add("chest/box", p => Box(p));
        Catalogue.Add("chest/belt", ChestBelt);
    }

    private static Clay Board(Palette p)
    {
        var board = new Clay()
            .Plate(Curve.Round(0, 0, 12.6, 44, .05, 1), 2, 1.2, p.Grass.Shaded(.9), .3)
            .Plate(Curve.Round(0, 0, 12.1, 44, .08, 2), 1, 1, p.Lawn.Shaded(.8), .3)
            .Cylinder(11.3, 11.3, .4, p.Furrow, (0, 1.9, 0), 48)
            .Cylinder(7, 7, .6, p.Kerb, (0, 2.04, 0), 44)
            .Cylinder(6.7, 6.7, .5, p.Floor.Even, (0, 2.22, 0), 44)
            .Cylinder(4.6, 4.6, .4, p.Tile.Even, (0, 2.36, 0), 40)
            .Ring(5.6, .12, new Paint("8FF3FF").Lit("20C8FF", .8), (0, 2.74, 0), steps: 44);
        Paint[] colours = ["FF6FB0", "FFC93C", "45C8F6", "8F7BFF"];
        for (int i = 0; i < Fields; i++)
        {
            double from = -(i + 1) * Math.Tau / Fields + .025, to = -i * Math.Tau / Fields - .025, middle = (from + to) / 2;
            (double, double) P(double radius, int step)
            {
                var (sin, cos) = Math.SinCos(from + (to - from) * step / 5);
                return (cos * radius, sin * radius);
            }
            var outline = Enumerable.Range(0, 6).Select(k => P(11, k)).Concat(Enumerable.Range(0, 6).Select(k => P(7.35, 5 - k))).ToArray();
            board.Plate(outline, 2.92, .7, i % 8 == 0 ? "FFFFFF" : colours[i % 4], .08)
                .Ball(.15, new Paint("FFF6C0").Lit("FFC030", .8), (Math.Cos(middle) * 10.62, 2.98, Math.Sin(middle) * 10.62));
        }
        return board;
    }

    /// <summary>Opposite sides add up to seven; the one is red.</summary>
    private static Clay Die()
    {
        const double Size = 2.5;
        var die = new Clay().Box(Size, Size, Size, new Paint("FFFFFF").Shaded(.92), (0, -Size / 2, 0), Size * .17);
        (int X, int Y)[][] pips = [[(0, 0)], [(-1, -1), (1, 1)], [(-1, -1), (0, 0), (1, 1)], [(-1, -1), (1, -1), (-1, 1), (1, 1)],
            [(-1, -1), (1, -1), (-1, 1), (1, 1), (0, 0)], [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)]];
        Point[] turns = [(90, 0, 0), (0, 0, 90), default, (180, 0, 0), (0, 0, -90), (-90, 0, 0)];
        for (int side = 0; side < 6; side++)
        {
            var face = new Clay();
            foreach (var (x, y) in pips[side])
                face.Disc(Size * .095, .04, new Paint(side == 0 ? "F0507F" : "4A2A6C").Even, (x * Size / 4, Size / 2, y * Size / 4));
            die.Add(face, default, turns[side]);
        }
        return new Clay().Add(die, 0, Size / 2, 0);
    }

    private static readonly Paint Lilac = "A67BFF", Violet = "7E4FE0", Gold = "FFC83E";
    private static readonly int[] Sides = [-1, 1];

    private static Clay Chest(Palette p)
    {
        var chest = new Clay()
            .Box(8.4, .7, 4.6, Violet, (0, 0, -2.2), .16)
            .Box(7.8, 3.6, 4.2, Lilac.Shaded(.86), (0, .5, -2.2), .3)
            .Box(8, .5, 4.4, Gold, (0, .5, -2.2), .12)
            .Box(8, .46, 4.4, Gold, (0, 3.4, -2.2), .12);
        foreach (int side in Sides)
        {
            chest.Box(.7, 3.7, 4.36, Gold, (side * 3.2, .3, -2.2), .12);
            chest.Disc(1.02, .3, Gold, (side * 1.45, 2.15, -.02), (90, 0, 0), 28)
                .Disc(.8, .36, "4A2A6C", (side * 1.45, 2.15, 0), (90, 0, 0), 28)
                .Disc(.2, .3, "2A1648", (side * 1.45, 2.3, .08), (90, 0, 0)).Box(.2, .62, .3, "2A1648", (side * 1.45, 1.68, .08), .05);
        }
        return chest;
    }

    private static Clay ChestLid(Palette p)
    {
        var lid = new Clay().Barrel(7.8, 2.5, 4.5, Lilac, (0, 3.9, -2.2));
        foreach (double z in new[] { -4.1, -.25 }) lid.Barrel(8, 2.64, .5, Gold, (0, 3.88, z));
        lid.Disc(.98, .24, Gold, (0, 4.9, .18), (90, 0, 0), 30).Disc(.78, .3, "FFE9A0", (0, 4.9, .2), (90, 0, 0), 30);
        foreach (var (x, y) in new[] { (-.24, .16), (.24, .16), (0, .2), (-.13, -.1), (.13, -.1), (0, -.32) })
            lid.Ball(.21, p.Berry, (x, 4.84 + y, .37));
        foreach (int side in Sides) lid.Ball(.14, "4DB23F", (side * .14, 5.32, .37)).Ball(.2, Gold, (side * 2.6, 4.35, .16), 2);
        return lid;
    }

    private static Clay Key() => new Clay()
        .Ring(.26, .1, "FFE27A", (0, 1.07, 0), (90, 0, 0), 16)
        .Box(.15, .85, .16, "FFE27A", (0, 0, 0), .04)
        .Box(.34, .14, .16, "FFE27A", (.16, .05, 0), .03)
        .Box(.28, .14, .16, "FFE27A", (.14, .29, 0), .03);

    private static Clay Box(Palette p) => new Clay()
        .Box(2, 1.5, 2, "F0507F", default, .16).Box(.5, 1.52, 2.06, Gold, default, .05).Box(2.06, 1.52, .5, Gold, default, .05)
        .Box(2.2, .5, 2.2, "FF86A6", (0, 1.4, 0), .14).Box(.55, .54, 2.26, Gold, (0, 1.38, 0), .05)
        .Box(2.26, .54, .55, Gold, (0, 1.38, 0), .05)
        .Add(Rewards.Bow(Gold), 0, 1.95, 0, scale: .75);

    private static Clay ChestBelt(Palette p)
    {
        var belt = new Clay().Box(26, .8, 3.4, p.Belt, default, 0).Box(26, .2, .4, p.Cream, (0, .74, 1.6), 0)
            .Box(26, .2, .4, p.Cream, (0, .74, -1.6), 0);
        for (int i = 0; i < 18; i++) belt.Box(.16, .06, 2.7, "9A88AE", (-12 + i * 1.4, .78, 0), .02);
        return belt;
    }
}
