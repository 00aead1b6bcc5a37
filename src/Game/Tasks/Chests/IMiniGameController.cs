namespace Velmora.Game;

/// <summary>The game of chests, as others see it.</summary>
public interface IMiniGameController
{
    /// <summary>Games that the player has finished.</summary>
    int SessionCount { get; }

    /// <summary>The set and the result, from 1, that the next game must play; (-1, -1) when chance decides.</summary>
    (int Set, int Result) GetForcedRollResults();

    /// <summary>Hears of every finished game.</summary>
    void AddOnSessionEndCallback(Action callback);

    /// <summary>Does nothing where the player has no such game.</summary>
    void OpenMiniGame();

    /// <summary>Leads the player out of it. A running game waits for the next visit.</summary>
    void CloseMiniGame();

    /// <summary>A single game for one ticket.</summary>
    void StartSimpleGame();
}
