namespace Velmora.Game;

/// <summary>The game of chests, as others see it.</summary>
public interface IMiniGameController
{
    /// <summary>Leads the player out of it.</summary>
    void CloseMiniGame();

    /// <summary>Games that the player has finished.</summary>
    int SessionCount { get; }

    void OpenMiniGame();
}
