using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The flat parts of the films' sets: grounds, a counter, steam, smoke and jam.</summary>
internal static class FilmScenery
{
    private static readonly Colour Jam = "D4205A", DarkJam = "A0104A";

    public static void Register()
    {
        PlateTable.Add("film/lawn", 5000, 400, new PlateLayer("A5DB66", "7CC244"));
        PlateTable.Add("film/soil", 5000, 1400, new PlateLayer("C98A5C", "8F5634"));
        PlateTable.Add("film/counter", 5000, 1400, new PlateLayer("F0507F", "A02450"),
            new PlateLayer("FFF8E8", "FFDFA8") { Lower = 1320 }, new PlateLayer("D9985C") { Upper = 80, Lower = 1306 });
        PlateTable.Add("film/road", 5000, 1800, new PlateLayer("7CC244", "4F9A2A"), new PlateLayer("A5DB66") { Lower = 1740 },
            new PlateLayer("FFF3DC") { Upper = 60, Lower = 1728 }, new PlateLayer("B9ABC9", "A396B8") { Upper = 72, Lower = 1610 });
        IconTable.Add("film/valance", Valance());
        IconTable.Add("film/splat", Splat());
        IconTable.Add("film/steam", Steam());
        IconTable.Add("film/puff", Puff());
        IconTable.Add("film/rain", Rain());
    }

    /// <summary>The cloth along the edge of a counter.</summary>
    private static Drawing Valance()
    {
        const int Scallops = 16, Width = 100;
        DrawnShape Scallop(int i) => new($"M{i * Width} 0h{Width}v44a50 50 0 0 1-{Width} 0z", i % 2 == 0 ? "FFFFFF" : "FF86A6");
        return new Drawing([.. Enumerable.Range(0, Scallops).Select(Scallop)]) { Size = new(Scallops * Width, 100) };
    }

    /// <summary>Jam on a pane of glass, some of which runs down.</summary>
    private static Drawing Splat()
    {
        const int Arms = 14;
        DrawnShape Drop(float x, float y, float radius) => new(DrawnShape.Circle(x, y, radius), Jam, DarkJam);
        var shapes = new List<DrawnShape> { Drop(50, 46, 27) };
        for (int i = 0; i < Arms; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Arms + i % 3 * .08f);
            float reach = 27 + i * 7 % 5 * 2.4f;
            shapes.Add(Drop(50 + cos * 24, 46 + sin * 22, 7 + i * 5 % 4));
            shapes.Add(new(FormattableString.Invariant($"M50 46L{50 + cos * reach} {46 + sin * reach}"), Jam, DarkJam) { Stroke = 4 + i % 3 });
            shapes.Add(Drop(50 + cos * reach, 46 + sin * reach, 3 + i * 5 % 4 * .8f));
            if (i % 2 == 0) shapes.Add(Drop(50 + cos * (reach + 7), 46 + sin * (reach + 7), 1 + i % 3 * .5f));
        }
        foreach (var (x, foot) in new[] { (34, 82), (44, 93), (59, 87), (68, 76) })
            shapes.Add(new($"M{x} 55V{foot}", Jam, DarkJam) { Stroke = 5.5f });
        foreach (string shine in new[] { "M27 42C29 32 36 26 45 24", "M51 23.5H52", "M72 58C70 62 67 65 64 67" })
            shapes.Add(new(shine, "FF8FB0") { Stroke = 2.6f });
        return new Drawing([.. shapes]);
    }

    /// <summary>Three wisps.</summary>
    private static Drawing Steam() => new([.. new[] { 20, 50, 80 }.Select(x =>
        new DrawnShape($"M{x} 92C{x - 16} 74 {x + 16} 62 {x} 44S{x + 8} 20 {x} 10", "FFFFFF") { Stroke = 8 })]);

    private static Drawing Rain() => new([.. Enumerable.Range(0, 21).Select(i =>
        new DrawnShape($"M{8 + i % 7 * 14} {4 + i / 7 * 30 + i * 3 % 7 * 3}v10", "2F8FE8") { Stroke = 2.4f })]);

    private static Drawing Puff() => new([.. new[] { (30, 60, 20), (52, 42, 26), (72, 62, 19), (50, 66, 22) }.Select(ball =>
        new DrawnShape(DrawnShape.Circle(ball.Item1, ball.Item2, ball.Item3), "FFFFFF", "CFC4DA"))]);
}
