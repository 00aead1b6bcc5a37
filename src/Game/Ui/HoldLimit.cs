namespace Velmora.Game;

/// <summary>
/// How far a held price goes on: until half of the money is gone, or earlier, when the price has more than doubled and is no trifle any
/// more. The higher it has climbed, the less is a trifle. So ten cheap levels come at once, and nobody is surprised by what the last one
/// took. It does not end just before a milestone, and goes on behind one only with what costs next to nothing.
/// </summary>
/// <param name="Money">What the player had when he pressed.</param>
/// <param name="FirstPrice">What he then saw.</param>
public readonly record struct HoldLimit(double Money, double FirstPrice)
{
    /// <summary>A price jumps when it grows by this factor.</summary>
    public const double Jump = 2;

    /// <summary>Shares of the money.</summary>
    private const double Kept = .5, KeptAtMilestone = .25, Trifle = .1, TrifleFarUp = .05, NextToNothing = .002;

    /// <summary>A price that has grown by this factor is far from what the player has seen.</summary>
    private const double FarUp = 100;

    /// <summary>So many steps before a milestone nobody wants to stop.</summary>
    private const int Near = 3;

    /// <summary>It has bought what the player was after, and then so many steps more; null before that.</summary>
    public int? StepsPastMilestone { get; init; }

    /// <summary>Why it ends here; empty while it goes on.</summary>
    /// <param name="price">Of the next step.</param>
    /// <param name="left">The money before it.</param>
    /// <param name="stepsToMilestone">0 when there is none.</param>
    public Phrase ReasonToStop(double price, double left, int stepsToMilestone = 0)
    {
        if (StepsPastMilestone is { } past && price > NextToNothing * Money) return past == 0 ? "goal.hold.UI" : "more.hold.UI";
        if (stepsToMilestone is > 0 and <= Near && left - price * stepsToMilestone >= KeptAtMilestone * Money) return default;
        if (left - price < Kept * Money) return "half.hold.UI";
        return price > (price > FarUp * FirstPrice ? TrifleFarUp : Trifle) * Money && price > Jump * FirstPrice ? "dear.hold.UI" : default;
    }
}
