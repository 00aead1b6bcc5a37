using System.Globalization;

namespace Velmora.Game;

public static partial class Extensions
{
    /// <summary>The digits of a text read as one number; 0 when that is none.</summary>
    public static int ExtractInt(this string text) =>
        int.TryParse(string.Concat(text.Where(char.IsDigit)), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>Makes the first word that contains the given one bold.</summary>
    public static string BoldWord(this string text, string word)
    {
        string[] words = WordsOf(text);
        int at = IndexOf(words, word);
        if (at < 0) return text;
        words[at] = "<b>" + BoldCommaCheck(words[at]);
        return string.Join(' ', words);
    }

    /// <summary>Makes everything bold from one word to another. Of the first, only what was asked for stays.</summary>
    public static string BoldBetween(this string text, string startWord, string endWord)
    {
        string[] words = WordsOf(text);
        int start = IndexOf(words, startWord), end = IndexOf(words, endWord);
        if (start < 0 || end < 0) return text;
        words[start] = "<b>" + startWord;
        words[end] = BoldCommaCheck(words[end]);
        return string.Join(' ', words);
    }

    /// <summary>Ends bold text behind a word, but before its comma.</summary>
    public static string BoldCommaCheck(this string word) => word.EndsWith(',') ? word.Insert(word.Length - 1, "</b>") : word + "</b>";

    /// <summary>Cuts off what a description says of the next level when there is none.</summary>
    public static string EndingCutoffCondition(this string text, double ifThisNumberIsZero)
    {
        int end = ifThisNumberIsZero == 0 ? text.IndexOf("<s", StringComparison.OrdinalIgnoreCase) : -1;
        return end < 0 ? text : text[..end] + "</b>";
    }

    private static string[] WordsOf(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    private static int IndexOf(string[] words, string part) => Array.FindIndex(words, word => word.Contains(part, StringComparison.Ordinal));
}
