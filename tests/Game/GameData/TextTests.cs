using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TextTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_fonts_have_every_letter_of_every_text()
    {
        var texts = GameDataBase.Load<LocalizationGameData>(GameDataBase.LocalizationDataID)._localizationData;
        string all = string.Concat(Enum.GetValues<CurrentLanguage>().SelectMany(language => texts.Select(text => text[language])));
        Assert.DoesNotContain(all.EnumerateRunes().Distinct(), static rune => Fonts.Table.FontOf(rune.Value, FontWeight.Black) is null);
    }
}
