namespace Velmora.Game;

/// <summary>A paid game as it lies in the save, from its payment until the prize is given.</summary>
/// <param name="Games">How many were paid at once.</param>
public sealed record ChestRound(ChestRoll Roll, int Games, bool ByHard)
{
    /// <summary>Those turned over, in their order; each has taken the next item of the roll.</summary>
    public List<int> Cubes { get; } = [];
}
