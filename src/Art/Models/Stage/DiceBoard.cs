using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What moves in the dice game: the sectors of its ring, the plate in their middle, the dice and the car.</summary>
internal static class DiceBoard
{
    /// <summary>Distance of a sector's middle from that of the board.</summary>
    private const double Ring = 9.2;

    private const int Sectors = 16;

    private static readonly (string Name, Paint Paint)[] Colours =
        [("white", "FFFFFF"), ("pink", "FF6FB0"), ("yellow", "FFC93C"), ("blue", "45C8F6"), ("violet", "8F7BFF")];

    public static void Register()
    {
        foreach (var (name, paint) in Colours) Models.Add("dice/sector." + name, () => Sector(paint).ToMesh());
        Catalogue.AddHanging("dice/plate", Plate);
        Catalogue.AddHanging("dice/plate.super", _ => SuperPlate());
        foreach (int face in Enumerable.Range(1, 6)) Models.Add($"dice/die.{face}", () => Die(face).ToMesh(underside: true));
        Catalogue.Add("dice/car", p => new Clay().Add(p.Make("transport/truck.full"), 0, 0, 0, scale: 1.05));
        DiceLands.Register();
    }

    /// <summary>Its usual side.</summary>
    public static Clay Plate(Palette p) => Plate(p.Kerb, p.Floor, p.Tile, new Paint("8FF3FF").Lit("20C8FF", .8));

    /// <summary>Forward is away from the middle of the board. Most of it is sunk into the board, so that it can rise.</summary>
    private static Clay Sector(Paint paint)
    {
        const double Half = Math.PI / Sectors - .025;
        (double, double) At(double radius, int step)
        {
            var (sin, cos) = Math.SinCos(Half * (step - 2.5) / 2.5);
            return (cos * radius - Ring, sin * radius);
        }
        var steps = Enumerable.Range(0, 6);
        return new Clay()
            .Plate([.. steps.Select(step => At(11, step)), .. steps.Select(step => At(7.35, 5 - step))], 2, 2, paint.Shaded(.7), .1)
            .Ball(.15, new Paint("FFF6C0").Lit("FFC030", .8), (10.62 - Ring, 2.12, 0));
    }

    /// <summary>One of its two sides.</summary>
    private static Clay Plate(Paint rim, Paint floor, Paint middle, Paint glow) => new Clay()
        .Cylinder(7, 7, .14, rim, default, 56)
        .Cylinder(6.7, 6.7, .21, floor.Even, default, 56)
        .Cylinder(4.6, 4.6, .25, middle.Even, default, 48)
        .Ring(5.6, .12, glow, (0, .28, 0), steps: 56);

    private static Clay SuperPlate()
    {
        (double, double)[] star = [.. Enumerable.Range(0, 10).Select(static point =>
        {
            var (sin, cos) = Math.SinCos((point * 36 + 225) * Math.PI / 180);
            double reach = point % 2 == 0 ? 4.2 : 2;
            return (cos * reach, sin * reach);
        })];
        return Plate("FFF3C4", "FFC83E", "FF9F2E", new Paint("FFFFFF").Lit("FFC030", .9)).Plate(star, .29, .1, new Paint("FFE88A").Even, .02);
    }

    /// <summary>Opposite sides add up to seven; the one is red.</summary>
    private static Clay Die(int faceUp)
    {
        const double Size = 2.5;
        var die = new Clay().Box(Size, Size, Size, new Paint("FFFFFF").Even.Lit("FFFFFF", .06), (0, -Size / 2, 0), Size * .17);
        (int X, int Y)[][] pips = [[(0, 0)], [(-1, -1), (1, 1)], [(-1, -1), (0, 0), (1, 1)], [(-1, -1), (1, -1), (-1, 1), (1, 1)],
            [(-1, -1), (1, -1), (-1, 1), (1, 1), (0, 0)], [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)]];
        Point[] turns = [default, (0, 0, -90), (90, 0, 0), (-90, 0, 0), (0, 0, 90), (180, 0, 0)];
        for (int side = 0; side < 6; side++)
        {
            var face = new Clay();
            foreach (var (x, y) in pips[side])
                face.Disc(Size * (side == 0 ? .14 : .095), .04,
                    new Paint(side == 0 ? "F0507F" : "4A2A6C").Even, (x * Size * .23, Size / 2, y * Size * .23));
            die.Add(face, default, turns[side]);
        }
        var up = turns[faceUp - 1];
        return new Clay().Add(die, (0, Size / 2, 0), (-up.X, 0, -up.Z));
    }
}
