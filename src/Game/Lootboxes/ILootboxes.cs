namespace Velmora.Game;

/// <summary>Fills and opens boxes of rewards.</summary>
public interface ILootboxes
{
    /// <summary>Raised for every box once the player has its content.</summary>
    event Action<LootboxesType>? OnLootboxGenerated;

    /// <summary>Fills a box. The player has its content at once.</summary>
    LootboxInstance Generate(string id, LootboxActionBy actionBy);

    /// <summary>Fills a box and shows what lay in it.</summary>
    void Open(string id, LootboxActionBy actionBy, Action? onCompleted, bool noAnim);

    /// <summary>Shows what lay in a box; calls back when the player has seen it.</summary>
    /// <param name="closingMuted">The show ends without a sound and leaves the screen to what follows it.</param>
    void Open(LootboxInstance loot, Action? onCompleted, bool noAnim, bool closingMuted);

    /// <summary>Fills all boxes at once, and shows them one after the other.</summary>
    void MultipleOpening(string[] ids, Action? afterEach, Action? onCompleted);

    /// <summary>Shows boxes one after the other.</summary>
    void MultipleOpening(LootboxInstance[] loot, Action? afterEach, Action? onCompleted);
}
