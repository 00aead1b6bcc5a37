namespace Velmora.Game;

/// <summary>Finds the managers of the park.</summary>
public interface IParkManagers
{
    /// <summary>One of them can be upgraded.</summary>
    bool IsParkManagersTabStickerVisible { get; }

    IParkManager? GetTradePostManager(string tradePostId);

    void TryUpgradeParkManager(string tradePostId);

    /// <summary>During a lesson: opens the window of the first post's manager.</summary>
    void ActivateManagerWindowForTutorial();
}
