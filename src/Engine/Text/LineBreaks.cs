using System.Buffers;

namespace Velmora.Engine;

/// <summary>
/// Where a line may end: after blanks, save before a dot between two names or a mark that French sets off; after a hyphen inside a word;
/// and between the characters of Japanese and Korean, save before closing and after opening marks.
/// </summary>
internal static class LineBreaks
{
    private static readonly SearchValues<char> NeverFirst = SearchValues.Create(
        "、。，．・：；？！）］｝〕〉》」』】’”ー々〜ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ!%,.:;?)]}…");

    private static readonly SearchValues<char> NeverFirstAfterBlank = SearchValues.Create("!?:;%»·");

    private static readonly SearchValues<char> NeverLast = SearchValues.Create("（［｛〔〈《「『【‘“([{#$€£¥₩+");

    private static readonly SearchValues<char> EndOfPhrase = SearchValues.Create("、。，．・：；？！）］｝〕〉》」』】!?,:;)…-–—");

    public static bool Between(in TextPart left, in TextPart right)
    {
        if (right.IsBlank) return false;
        if (left.IsBlank) return left.Rune != TextPart.Gap && !Has(NeverFirstAfterBlank, right.Rune);
        if (left.Rune is '-' or '–' or '—') return right.Rune < char.MaxValue && char.IsLetter((char)right.Rune);
        return (IsIdeograph(left.Rune) || IsIdeograph(right.Rune)) && !Has(NeverFirst, right.Rune) && !Has(NeverLast, left.Rune);
    }

    /// <summary>
    /// Only where a reader of Japanese or Korean would pause, too: after a blank or a mark, and where the hiragana that end a word give way to
    /// the next word. An honorific before a noun is no ending.
    /// </summary>
    public static bool BetweenPhrases(in TextPart left, in TextPart right) => Between(left, right)
        && (left.IsBlank || Has(EndOfPhrase, left.Rune) || IsHiragana(left.Rune) && !IsHiragana(right.Rune) && left.Rune is not ('お' or 'ご'));

    /// <summary>Whether it is a character of Japanese or Korean.</summary>
    public static bool IsIdeograph(int rune) =>
        rune is >= 0x2E80 and <= 0x9FFF or >= 0xAC00 and <= 0xD7A3 or >= 0xF900 and <= 0xFAFF or >= 0x20000 and <= 0x3FFFF;

    private static bool IsHiragana(int rune) => rune is >= 0x3041 and <= 0x309F;

    private static bool Has(SearchValues<char> marks, int rune) => rune <= char.MaxValue && marks.Contains((char)rune);
}
