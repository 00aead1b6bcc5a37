namespace Velmora.Engine;

/// <summary>How a change runs: its speed at the start and at the end, as multiples of its mean speed.</summary>
public class Ease(double start, double end)
{
    public static readonly Ease Linear = new(1, 1), InQuad = new(0, 2), OutQuad = new(2, 0), OutCubic = new(3, 0), InOut = new(0, 0);

    /// <summary>Overshoots by a tenth and comes back.</summary>
    public static readonly Ease OutBack = new(4.7, 0);

    public static readonly Ease InOutQuart = new Quart();

    public double Start { get; } = start;
    public double End { get; } = end;

    /// <summary>The share of the way behind it when a share of the time has passed.</summary>
    public virtual float At(double time) => (float)Curve.Bend(time, 0, Start, 1, End);

    private sealed class Quart() : Ease(0, 0)
    {
        public override float At(double time) => (float)(time < .5 ? 8 * Math.Pow(time, 4) : 1 - 8 * Math.Pow(1 - time, 4));
    }
}
