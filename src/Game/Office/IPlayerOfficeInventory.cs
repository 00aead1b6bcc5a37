namespace Velmora.Game;

/// <summary>Collects things for the office.</summary>
public interface IPlayerOfficeInventory
{
    void ActivateInventoryWindow(bool force);

    bool IsInit { get; }

    /// <summary>Adds any module of a rarity, and tells which; null while there is no office.</summary>
    string? CollectRandomModuleItem(PlayerOfficeItemRarity rarity, int amount);
}
