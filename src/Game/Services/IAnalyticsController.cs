namespace Velmora.Game;

/// <summary>Reports what happens in the game.</summary>
public interface IAnalyticsController
{
    /// <summary>Called first, before any report.</summary>
    void Initialize();

    void OnGameLaunch();

    /// <summary>The first launch ever, or the first after a prestige.</summary>
    void OnFirstOpen(bool isOnPrestige);

    void OnNewSession();
}
