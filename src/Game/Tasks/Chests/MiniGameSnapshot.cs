namespace Velmora.Game;

/// <summary>What is saved of the chest game.</summary>
public sealed class MiniGameSnapshot
{
    public int SessionCount;
}
