using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A two-pole filter that parts a sound in three and stays stable while its frequency moves.</summary>
public struct BandFilter
{
    private double _g, _k, _a, _first, _second;

    public double Low { get; private set; }
    public double Band { get; private set; }
    public double High { get; private set; }

    public BandFilter(double hertz, double q) => Tune(hertz, q);

    public void Tune(double hertz, double q)
    {
        _g = Math.Tan(Math.PI * Math.Min(hertz, SoundTake.Rate * .45) / SoundTake.Rate);
        _k = 1 / q;
        _a = 1 / (1 + _g * (_g + _k));
    }

    public void Feed(double input)
    {
        Band = _a * (_first + _g * (input - _second));
        Low = _second + _g * Band;
        High = input - _k * Band - Low;
        _first = 2 * Band - _first;
        _second = 2 * Low - _second;
    }
}
