namespace Velmora.Game;

/// <summary>Writes amounts of any size as short texts, such as 12.3k or 4aa, in the device's own numbers.</summary>
public static class Utils
{
    /// <summary>The last part keeps a tiny loss from being written as -0.</summary>
    private const string Whole = "0;;0", OneDecimal = "0.0;;0.0";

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
    public static string ShortStringWithDot(double number) => FormatShortString(number, roundString: true);

    /// <summary>Below 1000 whole, and never more than there is.</summary>
    public static string ShortStringRound(double number) => number < 1000 ? Math.Floor(number).ToString() : ShortString(number);

    /// <summary>What the player owns: 1.5k is enough for a price of 1.5k.</summary>
    public static string ShortBalance(double number) => ShortStringRound(RoundDown(number));

    /// <summary>What something costs, and no less.</summary>
    public static string ShortPrice(double number) => ShortString(-RoundDown(-number));

    /// <summary>How far something has come. Both numbers are alike only when it is done.</summary>
    public static string ShortProgress(double number, double goal) => $"{ShortBalance(number)}/{ShortPrice(goal)}";

    /// <summary>Down to what a short text can write, for what the player owns.</summary>
    public static double RoundDown(double number)
    {
        const double Slack = 1e-6;
        if (!double.IsFinite(number)) return number;
        double least = Powers[3 * ThousandsIn(Math.Abs(number))] / 10;
        return Math.Floor(number / least + Slack) * least;
    }

    private static string FormatShortString(double number, bool roundString)
    {
        if (number < 1000) return number.ToString(roundString || !HasDecimalPart(number) ? Whole : OneDecimal);
        if (double.IsNaN(number)) return "NaN";
        if (double.IsPositiveInfinity(number)) return "+INF";

        int thousands = ThousandsIn(number);
        double shown = number / Powers[3 * thousands];
        string text = roundString ? Math.Round(Math.Round(shown, 1)).ToString()
            : HasDecimalPart(shown) ? shown.ToString(OneDecimal)
            : Math.Round(shown).ToString();
        return text + Suffixes[thousands];
    }

    private static int ThousandsIn(double number)
    {
        int thousands = 0;
        while (Powers[3 * thousands + 3] <= number) thousands++;
        return thousands;
    }

    private static bool HasDecimalPart(double number) => number % 1 is > LeastRemainder and < MostRemainder;

    private static IEnumerable<double> PowersOfTen()
    {
        for (double power = 1; ; power *= 10)
        {
            yield return power;
            if (double.IsInfinity(power)) yield break;
        }
    }
}
