namespace Velmora.Game;

/// <summary>Knows the player's trees and what they add.</summary>
public interface ITrees
{
    event Action? OnUpgrade;

    /// <summary>What a tree does for something; incomes are factors. Cities of events know no trees.</summary>
    float GetTreeEffect(string entity, TreeEffectType effect);

    float GetTreeEffectById(string id);

    /// <summary>What its card shows; the level is 0 until the player has it.</summary>
    (string Icon, Rarity Rarity, int Level) GetTreeLook(string id);

    /// <summary>The tree that does this; null when none does.</summary>
    string? GetTreeIdByEffect(string entity, TreeEffectType effect);

    /// <summary>Whether the player can plant a tree, has at least seen it, or knows nothing of it.</summary>
    BushUIViewState GetBushUIViewState(string treeId);

    bool IsAnyTreeUpgradable { get; }

    /// <summary>Gives cards to any tree of a rarity, and tells to which; null when there is none.</summary>
    string? RandomTreeCollectCards(TreeRarity rarity, int amount);

    bool CanDropTreeCards(string treeId);

    void CollectCards(string treeId, int amount);
}
