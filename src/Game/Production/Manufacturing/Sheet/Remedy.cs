namespace Velmora.Game;

/// <summary>What money can buy for a step of the production that is too slow.</summary>
/// <param name="Improves">What is there gets better; else one more comes.</param>
public readonly record struct Remedy(double Price, bool Improves = false)
{
    /// <summary>The first of the two if they cost the same; null when there is neither.</summary>
    public static Remedy? Cheaper(Remedy? first, Remedy? second) => second is null || first?.Price <= second.Value.Price ? first : second;
}
