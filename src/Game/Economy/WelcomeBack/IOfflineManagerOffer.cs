namespace Velmora.Game;

/// <summary>Hires the manager who works while the player is away.</summary>
public interface IOfflineManagerOffer
{
    bool IsManagerActive { get; }

    void EnableManager();

    void CancelManager();

    void UpdateManagerBoughtUI();
}
