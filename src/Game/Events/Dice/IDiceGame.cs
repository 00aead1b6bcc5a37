namespace Velmora.Game;

/// <summary>The dice game, as others see it.</summary>
public interface IDiceGame
{
    /// <summary>Leads the player out of it.</summary>
    void HideGame();

    void CollectGameMoves(int moves);
}
