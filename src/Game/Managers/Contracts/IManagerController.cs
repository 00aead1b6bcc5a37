namespace Velmora.Game;

/// <summary>Lets managers grow, and tells when one does.</summary>
public interface IManagerController
{
    event Action? OnUpgrade;

    /// <summary>Hires or raises a manager; when cards or coins are missing, offers them for crystals.</summary>
    void HandleUpgradeManager(string managerId);

    /// <summary>Opens the window of one manager.</summary>
    void OpenManagerWindow(string managerId);
}
