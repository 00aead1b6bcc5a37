namespace Velmora.Game;

/// <summary>Fills and opens boxes of rewards.</summary>
public interface ILootboxes
{
    /// <summary>Fills a box. The player has its content at once.</summary>
    LootboxInstance Generate(string id, LootboxActionBy actionBy);

    /// <summary>Shows what lay in a box; calls back when the player has seen it.</summary>
    void Open(LootboxInstance loot, Action onCompleted, bool noAnim, bool closingMuted);

    /// <summary>Fills a box and shows what lay in it.</summary>
    void Open(string id, LootboxActionBy actionBy, Action? onCompleted, bool noAnim);
}
