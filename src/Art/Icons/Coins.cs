using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The coins: one disc for all, with its own metal and emblem for each.</summary>
internal static class Coins
{
    public static void Register()
    {
        Add("currency/soft", new Metal("FFE88A", "FFB822", "D07D0A", "FFF6C8"), Berry("E8366B", "3F9E33"));
        Add("currency/park", new Metal("C9F58A", "6CC832", "3B8A1E", "EEFFCF"),
            new("M30 65C26 43 42 27 70 29c2 27-13 43-33 39l-5 7-5-3z", "FFFFFF"), Line("M36 65C44 53 52 45 62 38", "4FA526", 4.5f));
        Add("currency/manager", new Metal("A9E2FF", "3AA5F2", "1D6DB5", "E2F6FF"),
            new(DrawnShape.Circle(50, 39, 12.5f) + "M27 71c0-13 9-19 23-19s23 6 23 19z", "FFFFFF"),
            new("M46 52h8l-2 6 3 12-5 5-5-5 3-12z", "FF9A3A"));
        Add("currency/space", new Metal("D9B8FF", "9660F2", "5E33B5", "F1E4FF"),
            new(DrawnShape.Circle(50, 49, 16), "FFE27A"),
            Line("M25 60.100a27 8-22 1 1 50-20.200a27 8-22 1 1-50 20.200z", "FFFFFF", 5.5f),
            new("M35 44a16 16 0 0 1 30 0z", "FFE27A"));
        Add("currency/sky", new Metal("FFFFFF", "BFE4FF", "5EA6E6", "FFFFFF"),
            new DrawnShape("M33 63a11 11 0 0 1-1-22 15 15 0 0 1 28-4 13 13 0 0 1 8 26z", "4E9BEA"));
        Add("currency/asia", new Metal("FFB199", "E23B33", "9E1D1D", "FFE0D2"), Blossom("FFE3A6", "E8A11F"));
        Add("currency/water", new Metal("B6FFF0", "2CC9C2", "0E8587", "E4FFFA"),
            new("M50 73 26 49a25 21 0 0 1 48 0z", "FFF3D6"), Line("M50 69 35 41M50 69V36M50 69l15-28", "F0A774", 4),
            new("M46 67h8a4 4 0 0 1 0 8h-8a4 4 0 0 1 0-8z", "FFF3D6"));
        AddToCities();
    }

    /// <summary>The city of an event pays in its own. The park's credits are another currency, beside the factory's coins.</summary>
    private static void AddToCities()
    {
        foreach (string theme in Palettes.WithFactory.Except(["factory"]))
            Sprites.Add(Sprites.Get($"currency/{theme}") with { Name = "currency/soft" + Palettes.SuffixOf(theme) });
    }

    private sealed record Metal(Colour Top, Colour Bottom, Colour Edge, Colour Glint);

    private static void Add(string name, Metal metal, params DrawnShape[] emblem) => IconTable.Add(name, new Drawing(
    [
        new(DrawnShape.Circle(50, 53, 44), metal.Edge),
        Disc(48, 44, metal),
        new(DrawnShape.Circle(50, 48, 34.5f), metal.Edge.WithAlpha(.38f)),
        Disc(50, 33, metal),
        Line("M14 40A38 38 0 0 1 50 10", metal.Glint, 5),
        .. emblem,
    ]));

    private static DrawnShape Disc(float y, float radius, Metal metal) =>
        new(DrawnShape.Circle(50, y, radius), metal.Top, metal.Bottom) { From = y - radius, To = y + radius };

    private static DrawnShape Line(string path, Colour colour, float width) => new(path, colour) { Stroke = width };

    private static DrawnShape[] Berry(Colour flesh, Colour leaf) =>
    [
        new(Circles((41, 49, 9.5f), (59, 49, 9.5f), (50, 61, 9.5f), (50, 45, 9.5f), (42, 58, 8), (58, 58, 8), (50, 70, 6.5f)), flesh),
        new("M50 37c-3-7-10-9-16-7 3 6 9 9 16 7zm0 0c3-7 10-9 16-7-3 6-9 9-16 7z", leaf),
        new(Circles((38.5f, 45.5f, 2.6f), (47.5f, 41.5f, 2.6f), (56.5f, 45.5f, 2.6f), (47.5f, 57.5f, 2.4f)), Colour.White.WithAlpha(.75f)),
    ];

    private static string Circles(params (float X, float Y, float Radius)[] circles) =>
        string.Concat(circles.Select(c => DrawnShape.Circle(c.X, c.Y, c.Radius)));

    /// <summary>Five petals with a notch around a dot.</summary>
    private static DrawnShape[] Blossom(Colour petals, Colour middle) =>
    [
        new(Around.Turned("M 50 49 C 39 43 38 31 45 25 L 50 29 L 55 25 C 62 32 61 43 50 49 z", 5, 50, 49), petals),
        new(DrawnShape.Circle(50, 49, 5.5f), middle),
    ];
}
