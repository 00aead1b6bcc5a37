namespace Velmora.Game;

/// <summary>Money that is given away, and measured by what the factory earns.</summary>
internal static class IncomeGift
{
    /// <summary>Forgives what calculating adds to a round sum.</summary>
    private const double Slack = 1e-6;

    /// <summary>What an open offer goes on telling: a sum that rises all the time would only call for waiting.</summary>
    /// <param name="leap">So many times as much must it be worth before the player is told so.</param>
    public static double Retell(double told, double coins, double leap) => coins < leap * told ? told : Round(coins);

    /// <summary>Up to whole coins and two figures, so that it reads like a sum that somebody has chosen.</summary>
    public static double Round(double coins)
    {
        double step = Math.Max(1, Math.Pow(10, Math.Floor(Math.Log10(coins)) - 1));
        return Math.Ceiling(coins / step - Slack) * step;
    }
}
