namespace Velmora.Game;

/// <summary>Writes amounts of any size as short texts, such as 12.3k or 4aa, in the device's own numbers.</summary>
public static partial class Utils
{
    /// <summary>The last part keeps a tiny loss from being written as -0.</summary>
    private const string Whole = "0;;0", OneDecimal = "0.0;;0.0", TwoDecimals = "0.00;;0.00";

    /// <summary>Between these a remainder is worth a decimal.</summary>
    private const double LeastRemainder = .0499999, MostRemainder = .9500001;

    /// <summary>Powers of ten as multiplying gives them: the borders between the suffixes lie there.</summary>
    private static readonly double[] Powers = [.. PowersOfTen()];

    /// <summary>One for every three zeros: k, m, b, t, then aa, ab and so on to dt.</summary>
    private static readonly string[] Suffixes =
        ["", "k", "m", "b", "t", .. Enumerable.Range(0, 98).Select(static i => $"{(char)('a' + i / 26)}{(char)('a' + i % 26)}")];

    /// <summary>With one decimal where it says something.</summary>
    public static string ShortString(double number) => FormatShortString(number, roundString: false);

    /// <summary>Whole numbers only.</summary>
    public static string ShortStringWithDot(double number) => FormatShortString(number);

    public static string ShortStringFloor(double number) => FormatShortString(Math.Floor(number));

    /// <summary>Below 1000 whole and never more than there is, as balances are shown.</summary>
    public static string ShortStringRound(double number) => number < 1000 ? Math.Floor(number).ToString() : ShortString(number);

    /// <summary>Writes numbers below a limit of at least 1000 in full, and shortens larger ones.</summary>
    public static string ShorStringAfter(double number, long minValue, (int, int) roundIndex = default) =>
        FormatShortString(number, minValue, roundIndex, roundString: false);

    public static string ShortStringTwoDigitsAfterComma(double number) => number.ToString(TwoDecimals);

    /// <param name="minValueToFormat">Smaller numbers are written in full; at least 1000.</param>
    /// <param name="roundIndex">Unless it is zero, numbers in full below its second part never show more than there is.</param>
    /// <param name="roundString">Whole numbers only.</param>
    public static string FormatShortString(double number, double minValueToFormat = 1000, (int, int Exact) roundIndex = default, bool roundString = true)
    {
        if (number < minValueToFormat)
        {
            if (roundString || !HasDecimalPart(number)) return number.ToString(Whole);
            return (roundIndex == default || number >= roundIndex.Exact ? number : Cut(number)).ToString(OneDecimal);
        }
        if (double.IsNaN(number)) return "NaN";
        if (double.IsPositiveInfinity(number)) return "+INF";

        int thousands = 0;
        while (TenPower(3 * thousands + 3) <= number) thousands++;
        double shown = number / TenPower(3 * thousands);
        string text = roundString ? Math.Round(Math.Round(shown, 1)).ToString()
            : HasDecimalPart(shown) ? shown.ToString(OneDecimal)
            : Math.Round(shown).ToString();
        return text + Suffixes[thousands];
    }

    public static bool HasDecimalPart(double number) => number % 1 is > LeastRemainder and < MostRemainder;

    public static double TenPower(int power) => Powers[Math.Max(power, 0)];

    private static double Cut(double number)
    {
        int precision = number < 10 ? 1000 : 100;
        return Math.Truncate(precision * number) / precision;
    }

    private static IEnumerable<double> PowersOfTen()
    {
        for (double power = 1; ; power *= 10)
        {
            yield return power;
            if (double.IsInfinity(power)) yield break;
        }
    }
}
