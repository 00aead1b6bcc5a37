namespace Velmora.Bench;

/// <summary>One thing, measured many times.</summary>
internal sealed class Samples(IEnumerable<double> values)
{
    private readonly double[] sorted = [.. values.Order()];

    public double Usual => sorted[sorted.Length / 2];

    public double Mean => sorted.Average();

    public double WorstInTwenty => sorted[sorted.Length * 19 / 20];

    public double Worst => sorted[^1];
}
