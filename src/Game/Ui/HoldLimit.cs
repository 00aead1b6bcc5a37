namespace Velmora.Game;

/// <summary>
/// How far a held price goes on: until half of the money is gone, or earlier, when the price has more than doubled and is no trifle any
/// more. So ten cheap levels come at once, and nobody is surprised by what the last one took.
/// </summary>
/// <param name="Money">What the player had when he pressed.</param>
/// <param name="FirstPrice">What he then saw.</param>
public readonly record struct HoldLimit(double Money, double FirstPrice)
{
    /// <summary>A price jumps when it grows by this factor.</summary>
    public const double Jump = 2;

    /// <summary>Shares of the money.</summary>
    private const double Kept = .5, Trifle = .02;

    /// <param name="price">Of the next step.</param>
    /// <param name="left">The money before it.</param>
    public bool Allows(double price, double left) =>
        left - price >= Kept * Money && (price <= Trifle * Money || price <= Jump * FirstPrice);
}
