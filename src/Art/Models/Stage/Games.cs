/*
 * Builds a round board with sixteen coloured fields and a single die, registered as two separate
 * models. Board stacks discs that narrow as they rise and then lays the fields around them, while
 * Die turns six painted faces onto one cube. The two share no state, so either can change alone.
 */
namespace Velmora.Art;

/// <summary>The ring of fields on which dice send a car round.</summary>
internal static class Games
{
    /// <summary>Distance of a field's middle from that of the board.</summary>
    private const double Ring = 9.2;
    private const int Fields = 16;

    public static void Register()
    {
        Catalogue.Add("dice/board", Board);
        Catalogue.Add("dice/die", _ => Die());
    }

    private static Clay Board(Palette p)
    {
        // The four cylinders end at 2.3, 2.64, 2.72 and 2.76, each narrower and higher than the
        // last, so each stays visible as a band around the next.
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
            // Each field gets 22.5 degrees, less .025 radians at both ends, which leaves a gap of
            // .05 between neighbours. Field 0 runs from about -.368 to -.025; the minus signs make
            // the numbers advance towards negative angles.
            double from = -(i + 1) * Math.Tau / Fields + .025, to = -i * Math.Tau / Fields - .025, middle = (from + to) / 2;
            (double, double) P(double radius, int step)
            {
                var (sin, cos) = Math.SinCos(from + (to - from) * step / 5);
                return (cos * radius, sin * radius);
            }
            // Out along radius 11, then back along 7.35 in reverse order, so that the twelve
            // points circle the field without the outline crossing itself.
            var outline = Enumerable.Range(0, 6).Select(k => P(11, k)).Concat(Enumerable.Range(0, 6).Select(k => P(7.35, 5 - k))).ToArray();
            // White takes precedence over the table: fields 0 and 8 are white, which leaves the
            // first colour to 4 and 12 only.
            board.Plate(outline, 2.92, .7, i % 8 == 0 ? "FFFFFF" : colours[i % 4], .08)
                .Ball(.15, new Paint("FFF6C0").Lit("FFC030", .8), (Math.Cos(middle) * 10.62, 2.98, Math.Sin(middle) * 10.62));
        }
        return board;
    }

    /// <summary>Opposite sides add up to seven; the one is red.</summary>
    private static Clay Die()
    {
        const double Size = 2.5;
        // Centred on the origin, so that every turn below brings a face exactly onto a side. The
        // last step lifts the die by half its size to stand on 0.
        var die = new Clay().Box(Size, Size, Size, new Paint("FFFFFF").Shaded(.92), (0, -Size / 2, 0), Size * .17);
        (int X, int Y)[][] pips = [[(0, 0)], [(-1, -1), (1, 1)], [(-1, -1), (0, 0), (1, 1)], [(-1, -1), (1, -1), (-1, 1), (1, 1)],
            [(-1, -1), (1, -1), (-1, 1), (1, 1), (0, 0)], [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)]];
        // Indexed by pips less one. Faces that sum to seven get opposite turns, such as 90 and -90
        // about x for one and six; the three is not turned and ends on top.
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
}
