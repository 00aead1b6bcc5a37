namespace Velmora.Game;

/// <summary>What the managers window shows of a manager.</summary>
/// <param name="Level">Empty for who is not found yet.</param>
/// <param name="Effect">What the manager does, or where to find one.</param>
public sealed record ManagerItem(Rarity Rarity, string Portrait, string Name, string Level, string Effect)
{
    public int CardsCollected { get; init; }
    public int UpgradeCardCost { get; init; }
    public bool CanBeUpgraded => Level.Length > 0 && CardsCollected >= UpgradeCardCost;
}
