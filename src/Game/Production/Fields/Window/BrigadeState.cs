namespace Velmora.Game;

/// <summary>What the window of the fields shows of the pickers, or of the waterers.</summary>
/// <param name="UpgradePrice">None at the highest level.</param>
/// <param name="Income">What each of them earns in a minute of work.</param>
/// <param name="Seconds">For one bush.</param>
public readonly record struct BrigadeState(
    int Count, int Limit, double HirePrice, int Level, double? UpgradePrice, double Income, float Seconds)
{
    /// <summary>What all of them will earn more in a minute, once they have learned more.</summary>
    public double UpgradeGain { get; init; }

    /// <summary>For one bush, once they have learned more.</summary>
    public float NextSeconds { get; init; }

    public bool CanImprove => Count < Limit || UpgradePrice is not null;

    /// <summary>
    /// One more of them makes all quicker for each coin than learning does. While only one of the two can be paid, the cheaper one is better.
    /// </summary>
    public bool IsHireBetter(Func<double, bool> canPay)
    {
        if (UpgradePrice is not { } price || Count == 0) return true;
        if (Count >= Limit) return false;
        return canPay(Math.Max(HirePrice, price)) ? price >= Count * HirePrice * (Seconds / NextSeconds - 1) : HirePrice <= price;
    }
}
