/*
 * Sorts the values once, so the figures but the mean are lookups by rank; without values each of
 * them throws.
 */
namespace Velmora.Bench;

/// <summary>One thing, measured many times.</summary>
internal sealed class Samples(IEnumerable<double> values)
{
    private readonly double[] _sorted = [.. values.Order()];

    public double Usual => _sorted[_sorted.Length / 2];

    public double Mean => _sorted.Average();

    /// <summary>
    /// Of 120 values this takes index 114, which leaves five above it.
    /// </summary>
    public double WorstInTwenty => _sorted[_sorted.Length * 19 / 20];

    public double Worst => _sorted[^1];
}
