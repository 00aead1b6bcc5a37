using SkiaSharp;
using Velmora.Engine;

namespace Velmora.Pack;

/// <summary>Ships the fonts with their licences and the table that all texts are measured by.</summary>
internal static class Fonts
{
    private const int LastRune = 0x2FFFF;
    private const string Rounded = "@expo-google-fonts/m-plus-rounded-1c/";

    /// <summary>In order of fallback: a glyph comes from the first font of its weight that has it.</summary>
    private static readonly (string File, string Licence, FontWeight[] Weights)[] Faces =
    [
        (Rounded + "700Bold/MPLUSRounded1c_700Bold.ttf", Rounded + "LICENSE_FONT", [FontWeight.Bold]),
        (Rounded + "900Black/MPLUSRounded1c_900Black.ttf", Rounded + "LICENSE_FONT", [FontWeight.Black]),
        ("@expo-google-fonts/jua/400Regular/Jua_400Regular.ttf", "@expo-google-fonts/jua/LICENSE_FONT", [FontWeight.Bold, FontWeight.Black]),
        ("@embedpdf/fonts-kr/fonts/NotoSansKR-Bold.otf", "@embedpdf/fonts-kr/LICENSE", [FontWeight.Bold, FontWeight.Black]),
    ];

    public static void Pack(Packages packages, ContentFolder content)
    {
        var table = new FontTable { Fonts = [.. Faces.Select(face => Path.GetFileName(face.File))] };
        for (byte font = 0; font < Faces.Length; font++)
        {
            var face = Faces[font];
            content.Write($"fonts/{table.Fonts[font]}", File.ReadAllBytes(packages.PathOf(face.File)));
            content.Write($"fonts/{Path.GetFileNameWithoutExtension(face.File)}.licence.txt", File.ReadAllBytes(packages.PathOf(face.Licence)));
            foreach (var (rune, width) in Widths(packages.PathOf(face.File)))
                foreach (var weight in face.Weights)
                    if (table.FontOf(rune, weight) is null)
                        table.Add(rune, weight, font, width);
        }

        using var metrics = new MemoryStream();
        table.Write(metrics);
        content.Write("fonts/metrics.bin", metrics.ToArray());
    }

    /// <summary>Every character of a font with its width as a share of the text's size.</summary>
    private static IEnumerable<(int Rune, float Width)> Widths(string path)
    {
        using var typeface = SKTypeface.FromFile(path);
        using var font = new SKFont(typeface, 1) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        int[] runes = [.. Enumerable.Range(' ', LastRune - ' ' + 1).Where(rune => font.GetGlyph(rune) != 0)];
        return runes.Zip(font.GetGlyphWidths(font.GetGlyphs(runes)));
    }
}
