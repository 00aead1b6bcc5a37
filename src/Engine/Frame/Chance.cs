namespace Velmora.Engine;

/// <summary>The shared source of randomness: real numbers with both ends included, whole numbers without the upper end.</summary>
public sealed class Chance(int seed)
{
    private readonly Random random = new(seed);

    /// <summary>The one that everything draws from that owns none of its own; tests start it with a fixed seed.</summary>
    public static Chance Shared { get; internal set; } = new(Environment.TickCount);

    /// <summary>From <paramref name="low"/> to <paramref name="high"/>, both included.</summary>
    public float Range(float low, float high) => low + (high - low) * (random.Next(int.MaxValue) / (float)(int.MaxValue - 1));

    /// <summary>From <paramref name="low"/> up to but without <paramref name="high"/>; equal ends give that number.</summary>
    public int Range(int low, int high) => low == high ? low : random.Next(Math.Min(low, high), Math.Max(low, high));

    /// <summary>From 0 to 1, both included.</summary>
    public float Value => Range(0f, 1f);
}
