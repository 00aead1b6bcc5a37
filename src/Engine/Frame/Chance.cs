namespace Velmora.Engine;

/// <summary>A source of randomness: real numbers with both ends included, whole numbers without the upper end.</summary>
public class Chance(int seed)
{
    private static Random _seeds = new();
    private readonly Random _random = new(seed);

    /// <summary>The one that everything draws from that owns none of its own.</summary>
    public static Chance Shared { get; internal set; } = New();

    /// <summary>A source of one's own, which leaves the draws of all others as they are.</summary>
    public static Chance New() => new(_seeds.Next());

    /// <summary>From 0 to 1, both included.</summary>
    public virtual float Value => _random.Next(int.MaxValue) / (float)(int.MaxValue - 1);

    /// <summary>From <paramref name="low"/> to <paramref name="high"/>, both included.</summary>
    public float Range(float low, float high) => low + (high - low) * Value;

    /// <summary>From <paramref name="low"/> up to but without <paramref name="high"/>; equal ends give that number.</summary>
    public virtual int Range(int low, int high) => low == high ? low : _random.Next(Math.Min(low, high), Math.Max(low, high));

    internal static void Start(int seed)
    {
        _seeds = new Random(seed);
        Shared = New();
    }
}
