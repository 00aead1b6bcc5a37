namespace Velmora.Game;

/// <summary>What money can buy for a step of the production that is too slow.</summary>
/// <param name="Level">The one that it brings; 0 for somebody or something more.</param>
public readonly record struct Remedy(double Price, int Level = 0)
{
    /// <summary>The first of the two if they cost the same; null when there is neither.</summary>
    public static Remedy? Cheaper(Remedy? first, Remedy? second) => second is null || first?.Price <= second.Value.Price ? first : second;
}
