namespace Velmora.Game;

/// <summary>Hires the manager who works in the park while the player is away.</summary>
public interface IParkOfflineManager
{
    /// <summary>Where the park has none on sale, the factory's manager works here too.</summary>
    bool IsManagerActive { get; }

    void EnableManager();

    void CancelManager();

    void UpdateManagerBoughtUI();
}
