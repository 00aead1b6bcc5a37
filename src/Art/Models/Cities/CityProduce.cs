using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What the event cities make: as large as the factory's panels and slices, but cut as crystals, clouds, blossoms and starfish.</summary>
internal static class CityProduce
{
    private const double PanelHeight = .62, SliceHeight = .155;

    /// <summary>How many corners or lobes the outline has, in how many steps each is drawn, and how deep it is notched between them.</summary>
    private static readonly (string Theme, int Lobes, int Steps, double Notch)[] Cuts =
        [("space", 6, 1, 0), ("sky", 4, 5, .3), ("asia", 8, 3, .16), ("water", 5, 4, .42)];

    public static void Register()
    {
        foreach (var (theme, lobes, steps, notch) in Cuts)
        {
            (double, double)[] Outline(double radius) => [.. Enumerable.Range(0, lobes * steps).Select(i =>
            {
                var (sin, cos) = Math.SinCos(i * Math.Tau / (lobes * steps));
                double reach = radius * (1 - notch + notch * Math.Abs(Math.Cos(i * Math.PI / steps)));
                return (cos * reach, sin * reach);
            })];

            Clay Piece(Paint colour, double height) => new Clay()
                .Plate(Outline(.52), height - .02, height - .02, colour, .04).Plate(Outline(.32), height, .02, Light(colour, .38f).Even, 0);

            Clay Glazed(Paint colour) => Piece(colour.Shining(.12), SliceHeight)
                .Dome(.2, Light(colour, .7f).Shining(.3), (0, .12, 0), 0, 90, 8, (1, .8, 1));

            Catalogue.Replace(theme, "produce/panel", p => Piece(p.Oven, PanelHeight));
            Catalogue.Replace(theme, "produce/slice", p => Piece(p.Slicing, SliceHeight));
            Catalogue.Replace(theme, "produce/tempered", p => Glazed(p.Tempering));
            Catalogue.Replace(theme, "produce/slice.plain", _ => Piece("E4E4E4", SliceHeight));
            Catalogue.Replace(theme, "produce/tempered.plain", _ => Glazed("E4E4E4"));
        }
    }

    /// <summary>Where the factory shows a drawn slab, a city shows the thing itself.</summary>
    public static void RegisterPictures()
    {
        foreach (var cut in Cuts)
            foreach (string product in (string[])["panel", "slice", "tempered"])
                IconTable.Add($"product/{product}@{cut.Theme}", new ModelPicture($"produce/{product}@{cut.Theme}"));
    }

    private static Paint Light(Paint colour, float share) => new(Colour.Mix(colour.Colour, Colour.White, share));
}
