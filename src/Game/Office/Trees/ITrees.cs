namespace Velmora.Game;

/// <summary>Knows the player's trees and what they add. The city of an event has none.</summary>
public interface ITrees
{
    /// <summary>The player has bought a level.</summary>
    event Action? OnUpgrade;

    bool IsAnyTreeUpgradable { get; }

    void CollectCards(string? treeId, int amount);

    /// <summary>Gives cards to any tree of a rarity, and tells to which.</summary>
    string RandomTreeCollectCards(TreeRarity rarity, int amount);

    /// <summary>Costs nothing.</summary>
    void UpgradeLevel(string treeId);

    /// <summary>False at the top level, and for what is no tree of this city.</summary>
    bool CanDropTreeCards(string treeId);

    /// <summary>The share of the next level's cards that is still missing; 0 at the top level, and for what is no tree of this city.</summary>
    float GetCardRatio(string treeId);

    float GetTreeEffectById(string id);

    /// <summary>What a tree does for something: a factor, or an amount of material.</summary>
    float GetTreeEffect(string entity, TreeEffectType effect);

    /// <summary>The tree that does this; null when none does.</summary>
    string? GetTreeIdByEffect(string entity, TreeEffectType effect);

    /// <summary>Whether the player can plant a tree, has at least seen it, or knows nothing of it.</summary>
    BushUIViewState GetBushUIViewState(string treeId);

    /// <summary>What its card shows; the level is 0 until the player has it.</summary>
    (string Icon, Rarity Rarity, int Level) GetTreeLook(string id);

    /// <summary>Nothing happens for a tree of which the player has never found a card.</summary>
    void OpenTreePopup(string treeId);
}
