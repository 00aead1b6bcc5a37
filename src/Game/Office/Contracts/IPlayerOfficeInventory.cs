namespace Velmora.Game;

/// <summary>Collects things for the office, and opens its windows.</summary>
public interface IPlayerOfficeInventory
{
    /// <summary>The office is open to the player.</summary>
    bool IsInit { get; }

    /// <summary>A module has got something out of others.</summary>
    bool HasUpgraded { get; }

    /// <param name="force">Also during a lesson.</param>
    void ActivateInventoryWindow(bool force);

    /// <param name="source">Where it came from, for analytics.</param>
    /// <param name="itemId">Of a module or a recipe.</param>
    void CollectPlayerOfficeModuleItem(string source, string itemId, int count);

    /// <param name="rewardId">Such as "Office_Rare", "Office_Epic_set" or "Office_Legendary_recipe".</param>
    /// <param name="rewards">Learns what was drawn, by the names that reward effects know.</param>
    void ClaimPlayerOfficeReward(string rewardId, int count, List<(double Amount, string Type)>? rewards);

    /// <summary>Adds copies of any one module of a rarity, and tells which.</summary>
    string CollectRandomModuleItem(PlayerOfficeItemRarity rarity, int amount);

    void OpenModuleItemWindow(PlayerOfficeModuleItem module);

    /// <summary>Picks the module in a cell of the upgrade window as material, or puts it back.</summary>
    void UpgradeModuleWindowItemTapHandler(int mappingIndex);

    /// <summary>Takes away the copy of a module that came last.</summary>
    void DeleteItem(string itemId);

    /// <summary>The copy of a module that came last.</summary>
    PlayerOfficeModuleItem? GetItemById(string itemId);
}
