namespace Velmora.Game;

/// <summary>Saves the managers when one joins.</summary>
public interface IManagersSaveOnUnlocked
{
    void SaveOnUnlocked();

    /// <summary>
    /// Counts one step for a manager who joins after so many. The last one is saved, and reported for a manager who is hired already.
    /// </summary>
    void CountTowardsUnlock(IManager? manager);
}
