namespace Velmora.Game;

/// <summary>Begins the game anew.</summary>
public interface IResetProgress
{
    /// <summary>Forgets everything that the player has reached, here and in the cloud.</summary>
    void ResetPlayerProgress();
}
