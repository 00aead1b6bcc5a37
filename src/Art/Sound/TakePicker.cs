using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Picks the take of an effect and swallows calls that come faster than the ear can part them.</summary>
public sealed class TakePicker(int takes, bool climbs)
{
    /// <summary>Seconds: calls that come sooner are one sound; calls that come later begin a new climb.</summary>
    private const double Soonest = .07, Together = .6;

    /// <summary>A climb ends in a hover on its last takes.</summary>
    private readonly int _top = Math.Max(0, takes - 4);
    private readonly Chance _chance = new(5);
    private double _last = double.NegativeInfinity;
    private int _take = -1;

    /// <summary>The take to play now, or -1 for none; time in seconds.</summary>
    public int Next(double now)
    {
        double since = now < _last ? double.PositiveInfinity : now - _last;
        if (since < (climbs && _take >= _top ? 2 * Soonest : Soonest)) return -1;
        _last = now;
        return _take = climbs ? Climb(since) : Shuffle();
    }

    private int Climb(double since) => since > Together ? 0 : _take < takes - 1 ? _take + 1 : _top;

    private int Shuffle() => takes == 1 ? 0 : (_take + 1 + _chance.Range(0, takes - 1)) % takes;
}
