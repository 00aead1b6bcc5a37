namespace Velmora.Game;

/// <summary>What is known of a tree that a field could grow.</summary>
/// <param name="Data">None for a place that is kept free.</param>
/// <param name="Condition">Says why it cannot be planted.</param>
public sealed record BushUIViewData(TreeParametersData? Data, BushUIViewState State, Phrase Condition = default)
{
    /// <summary>The ids of trees tell it.</summary>
    public Rarity Rarity => Data?.TreeID.Contains("Epic", StringComparison.Ordinal) == true ? Rarity.Epic
        : Data?.TreeID.Contains("Rare", StringComparison.Ordinal) == true ? Rarity.Rare
        : Rarity.Common;
}
