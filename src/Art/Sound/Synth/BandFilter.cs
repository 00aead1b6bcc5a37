using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A two-pole filter that parts a sound in three and stays stable while its frequency moves.</summary>
public struct BandFilter
{
    private double g, k, a, first, second;

    public double Low { get; private set; }
    public double Band { get; private set; }
    public double High { get; private set; }

    public BandFilter(double hertz, double q) => Tune(hertz, q);

    public void Tune(double hertz, double q)
    {
        g = Math.Tan(Math.PI * Math.Min(hertz, SoundTake.Rate * .45) / SoundTake.Rate);
        k = 1 / q;
        a = 1 / (1 + g * (g + k));
    }

    public void Feed(double input)
    {
        Band = a * (first + g * (input - second));
        Low = second + g * Band;
        High = input - k * Band - Low;
        first = 2 * Band - first;
        second = 2 * Low - second;
    }
}
