/*
 * Holds the font table against the characters that languages, numbers and dates can need. The
 * table is read once from metrics.bin and asked which font draws a character in a given weight,
 * null meaning none. Texts go through Missing, whose empty answer is success and whose other
 * answers spell out what has no font.
 */
using System.Globalization;
using System.Text;
using Velmora.Engine;

namespace Velmora.Content.Tests;

public class FontTests
{
    /// <summary>
    /// Must stay above Table: static fields are filled in the order of the text, and Read needs
    /// this folder.
    /// </summary>
    private static readonly string Folder = Path.Combine(new HostOptions().ContentFolder, "fonts");
    private static readonly FontTable Table = Read();

    [Theory]
    [InlineData("en-US", "The quick brown fox — “jumps” … over ‘it’ • 10 × 5 − 2 ÷ 3 ≈ ∞ © ™ → ← ↑ ↓ ✓ ★")]
    [InlineData("fr-FR", "Dès Noël où un zéphyr haï me vêt de glaçons würmiens, je dîne d’œufs «ÀÇŒŸ»")]
    [InlineData("de-DE", "Zwölf Boxkämpfer jagen Viktor quer über den großen Sylter Deich „ÄÖÜẞ“")]
    [InlineData("es-ES", "El pingüino Wenceslao hizo kilómetros bajo exhaustiva lluvia ¿ÑÁ? ¡Ú! 1ª 2º")]
    [InlineData("pt-BR", "À noite, vovô Kowalsky vê o ímã cair no pé do pinguim, não? Çãõ")]
    [InlineData("ru-RU", "Съешь ещё этих мягких французских булок, да выпей чаю № ЪЫЭЮЯЁ")]
    [InlineData("ja-JP", "工場の苺を収穫して倉庫へ運ぼう！「レベル」１０％　ー〜・、。ァヴヵ")]
    [InlineData("ko-KR", "공장의 딸기를 수확하여 창고로 옮기세요! 갂 ㅋㅋ ₩")]
    public void Every_language_finds_its_letters_numbers_and_dates(string culture, string text)
    {
        var format = CultureInfo.GetCultureInfo(culture);
        // Formatting adds what the sentence may lack: the culture's separators, its minus and
        // percent signs, and its names of day and month.
        text += $" {(-1234567.8).ToString("N", format)} {.5.ToString("P", format)} {new DateTime(2026, 12, 26, 18, 0, 0).ToString("F", format)}";

        Assert.Equal("", Missing(text.EnumerateRunes()));
    }

    [Fact]
    public void Numbers_of_every_culture_can_be_drawn()
    {
        var signs = CultureInfo.GetCultures(CultureTypes.AllCultures)
            .SelectMany(culture =>
                $"{(-1234567.8).ToString("N", culture)}{.5.ToString("P", culture)}{culture.NumberFormat.PositiveSign}".EnumerateRunes())
            .Distinct();

        Assert.Equal("", Missing(signs));
    }

    /// <summary>
    /// The + 1 takes in the last syllable, which makes 11172 of them.
    /// </summary>
    [Fact]
    public void Every_Hangul_syllable_can_be_drawn() =>
        Assert.DoesNotContain(Enumerable.Range('가', '힣' - '가' + 1), rune => Table.FontOf(rune, FontWeight.Black) is null);

    [Theory]
    [InlineData('A', FontWeight.Bold, "MPLUSRounded1c_700Bold.ttf", .653)]
    [InlineData('A', FontWeight.Black, "MPLUSRounded1c_900Black.ttf", .676)]
    [InlineData('日', FontWeight.Bold, "MPLUSRounded1c_700Bold.ttf", 1)]
    [InlineData('가', FontWeight.Black, "Jua_400Regular.ttf", .83)]
    [InlineData('갂', FontWeight.Bold, "NotoSansKR-Bold.otf", .92)]
    public void A_glyph_comes_from_the_first_font_that_has_it_at_its_true_width(char letter, FontWeight weight, string font, double width)
    {
        // FontOf answers with a position in Fonts, not with a name.
        Assert.Equal(font, Table.Fonts[Table.FontOf(letter, weight)!.Value]);
        Assert.Equal(width, Table.Advance(letter, weight), .001);
    }

    [Fact]
    public void Every_font_of_the_table_is_there_with_its_licence() => Assert.All(Table.Fonts, font =>
    {
        Assert.True(File.Exists(Path.Combine(Folder, font)), font);
        Assert.Contains("SIL OPEN FONT LICENSE",
            File.ReadAllText(Path.Combine(Folder, Path.ChangeExtension(font, ".licence.txt"))), StringComparison.Ordinal);
    });

    /// <summary>
    /// A character is reported if even one weight has no font for it. A lone 갂 would give "갂 U+AC02
    /// ", so a failed comparison also shows the code of signs that cannot be seen.
    /// </summary>
    private static string Missing(IEnumerable<Rune> runes) => string.Concat(runes
        .Where(rune => Enum.GetValues<FontWeight>().Any(weight => Table.FontOf(rune.Value, weight) is null))
        .Select(rune => $"{rune} U+{rune.Value:X4} "));

    private static FontTable Read()
    {
        // The file is closed on return, so the table must have taken in all it needs by then.
        using var file = File.OpenRead(Path.Combine(Folder, "metrics.bin"));
        return FontTable.Read(file);
    }
}
