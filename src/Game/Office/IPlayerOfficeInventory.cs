namespace Velmora.Game;

/// <summary>Collects things for the office.</summary>
public interface IPlayerOfficeInventory
{
    void ActivateInventoryWindow(bool force);

    bool IsInit { get; }

    /// <summary>Adds any module of a rarity, and tells which; null while there is no office.</summary>
    string? CollectRandomModuleItem(PlayerOfficeItemRarity rarity, int amount);

    void CollectPlayerOfficeModuleItem(string source, string moduleId, int amount);

    void ClaimPlayerOfficeReward(string rewardType, int amount, List<(double Amount, string Type)> rewards);
}
