using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The dice game, as others see it.</summary>
public interface IDiceGame
{
    /// <summary>Leads the player to the board.</summary>
    void ShowGame();

    /// <summary>Leads the player out of it.</summary>
    void HideGame();

    /// <summary>As the button that rolls does.</summary>
    void MakeMove();

    void CollectGameMoves(int moves);

    /// <summary>From now on the text tells how many moves the player has.</summary>
    void AddGameMovesCounterText(TextLabel text, bool withSprite);
}
