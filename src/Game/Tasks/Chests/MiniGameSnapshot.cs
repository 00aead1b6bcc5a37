namespace Velmora.Game;

/// <summary>What is saved of the chest game.</summary>
public sealed class MiniGameSnapshot
{
    public int SessionCount;

    /// <summary>Waits for the player, whatever has interrupted it; null between two games.</summary>
    public ChestRound? Round;
}
