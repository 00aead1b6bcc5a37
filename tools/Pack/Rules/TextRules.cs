/*
 * Holds every text, in each language of CurrentLanguage, to three demands: it is filled, it has
 * the numbered gaps of its English text, and in French and Russian no plain space lets a line
 * break part a sign from its word. After that, each hint must name an existing text by its DataID.
 * Broken demands go to the Inspector, so one pass covers them all.
 */
using System.Text.RegularExpressions;
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Texts: complete in every language, with the same gaps to fill.</summary>
internal static partial class TextRules
{
    public static void Check(Inspector tables, LocalizationData[] texts)
    {
        foreach (var text in texts)
            foreach (var language in Enum.GetValues<CurrentLanguage>())
            {
                tables.Expect(text[language].Length > 0, text, $"{language}", "This text is missing.");
                tables.Expect(GapsOf(text[language]) == GapsOf(text.EnText), text, $"{language}", "It must have the same gaps as the English text.");
                bool isLoose = language switch
                {
                    CurrentLanguage.French => LooseMark().IsMatch(text[language]),
                    CurrentLanguage.Russian => text[language].Contains(" —", StringComparison.Ordinal),
                    _ => false,
                };
                tables.Expect(!isLoose, text, $"{language}", "A sign apart from its word needs a no-break space, or it begins the next line.");
            }
        foreach (var hint in tables.All<HintsData>())
            tables.Expect(texts.Any(text => text.DataID == hint.IdLocHints), hint, nameof(hint.IdLocHints), "There is no such text.");
    }

    /// <summary>
    /// Order and repetition do not count, nor does what follows the number: "{1} of {0:N0}, {1}"
    /// gives "{0{1", the same as "{0} of {1}".
    /// </summary>
    private static string GapsOf(string text) => string.Concat(Gap().Matches(text).Select(static gap => gap.Value).Distinct().Order());

    [GeneratedRegex(@"\{\d+")]
    private static partial Regex Gap();

    [GeneratedRegex("« | [!?:;»%]")]
    private static partial Regex LooseMark();
}
