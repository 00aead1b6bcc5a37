using System.Text.RegularExpressions;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed partial class TextTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_text_is_there_in_all_languages_with_the_same_gaps_to_fill()
    {
        var languages = Enum.GetValues<CurrentLanguage>();
        foreach (var text in GameDataBase.Load<LocalizationGameData>(GameDataBase.LocalizationDataID)._localizationData)
        {
            string[] gaps = [.. languages.Select(language => string.Concat(Gap().Matches(text[language]).Select(gap => gap.Value).Order()))];
            Assert.True(gaps.Distinct().Count() == 1 && languages.All(language => text[language].Trim().Length > 0), text.ID);
            Assert.All(languages, language => Assert.DoesNotContain(text[language].EnumerateRunes(), rune => Fonts.Table.FontOf(rune.Value, FontWeight.Black) is null));
        }
    }

    [GeneratedRegex(@"\{\d+")]
    private static partial Regex Gap();
}
