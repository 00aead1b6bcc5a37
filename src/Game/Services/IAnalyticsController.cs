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

    /// <param name="by">What the player gave for it.</param>
    void OnGoldAction(GoldAction action, string actionGroup, string actionName, string objectName, int amount, string by = "");

    /// <param name="action">"get" or "spent", as in the reports below.</param>
    void OnManagerPoints(string action, string actionGroup, string actionName, string objectName, int amount, string by);

    void OnPrestigeMedals(string action, string actionGroup, string actionName, string objectName, int amount);

    void OnParkCreditsAction(GoldAction action, string actionGroup, string actionName, string objectName, int amount);

    void OnMiniGameTickets(string action, string actionGroup, string actionName, string by, int count);

    void OnLootboxAction(string actionGroup, string actionName, string objectName, string name, int count, string actionBy);

    /// <param name="sendEvent">The player has just bought one; so in the following.</param>
    void OnFieldPurchase(int number, bool sendEvent);

    void OnManufacturePurchase(int item, string objectId, bool sendEvent);

    void OnManufacturerUpgrade(string id, int level, int optimizationLevel);

    /// <summary>The last machine of the last line can grow no further.</summary>
    void OnTemperingMaxLevel();

    void OnManagerAction(string id, string analyticsId, int level);

    /// <summary>Tells which tier all further reports belong to.</summary>
    /// <param name="sendEvent">The player has just reached it.</param>
    void OnPrestige(int prestige, bool sendEvent);
}
