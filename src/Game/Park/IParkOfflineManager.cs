namespace Velmora.Game;

/// <summary>Hires the manager who works in the park while the player is away.</summary>
public interface IParkOfflineManager
{
    void UpdateManagerBoughtUI();

    bool IsManagerActive { get; }

    void EnableManager();
}
