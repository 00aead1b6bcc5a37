using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Picks the take of an effect and swallows calls that come faster than the ear can part them.</summary>
public sealed class TakePicker(int takes, bool climbs)
{
    /// <summary>Seconds: calls that come sooner are one sound; calls that come later begin a new climb.</summary>
    private const double Soonest = .07, Together = .6;

    /// <summary>A climb ends in a hover on its last takes.</summary>
    private readonly int top = Math.Max(0, takes - 4);
    private readonly Chance chance = new(5);
    private double last = double.NegativeInfinity;
    private int take = -1;

    /// <summary>The take to play now, or -1 for none; time in seconds.</summary>
    public int Next(double now)
    {
        double since = now < last ? double.PositiveInfinity : now - last;
        if (since < (climbs && take >= top ? 2 * Soonest : Soonest)) return -1;
        last = now;
        return take = climbs ? Climb(since) : Shuffle();
    }

    private int Climb(double since) => since > Together ? 0 : take < takes - 1 ? take + 1 : top;

    private int Shuffle() => takes == 1 ? 0 : (take + 1 + chance.Range(0, takes - 1)) % takes;
}
