namespace Velmora.Game;

/// <summary>Writes the factors by which an income is multiplied.</summary>
public static class Multiplier
{
    /// <summary>Stands for a factor that adds nothing.</summary>
    public const string None = "--";

    private const double LargestInFull = 1000, LargestWithDecimals = 10;

    /// <summary>As cards have it: what adds nothing is quiet.</summary>
    public static string OnCard(string mod) => mod == None ? $"<color=grey>{None}</color>" : mod;

    /// <summary>With at most two decimals, for the small factors of posts, office, trees and the club's managers.</summary>
    public static string Exact(double mod) => mod > 1 ? $"×{mod:#.##}" : None;

    /// <summary>For the factors of managers, which grow large: a short number once the decimals no longer matter.</summary>
    public static string Short(double mod) => mod > 1 ? Always(mod) : None;

    /// <summary>A factor of any size, also ×1: with decimals while they matter, then as a short number.</summary>
    public static string Always(double mod) =>
        mod < LargestWithDecimals ? $"×{mod:0.##}" : "×" + Utils.ShortString(mod > LargestInFull ? Math.Floor(mod) : mod);

    /// <summary>Exact while it is small, short from there on.</summary>
    public static string Total(double mod) => mod > LargestInFull ? Short(mod) : Exact(mod);
}
