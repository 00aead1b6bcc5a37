namespace Velmora.Game;

/// <summary>What raises the income of a machine: a manager, a trade post, a tree, a thing in the office.</summary>
/// <param name="Id">What a click on it names.</param>
public sealed record HelperCard(string Id, string Icon, Rarity Rarity = Rarity.Rare)
{
    public Phrase Name { get; init; }

    /// <summary>0 shows none.</summary>
    public int Level { get; init; }

    /// <summary>The player does not have it yet.</summary>
    public bool IsLocked { get; init; }

    /// <summary>It could be upgraded now.</summary>
    public bool HasSticker { get; init; }

    /// <summary>Its factor, as <see cref="Multiplier"/> writes it.</summary>
    public string Mod { get; init; } = Multiplier.None;

    /// <summary>A manager's cards, and how many the next level takes: 0 at the last level.</summary>
    public (int Collected, int Needed) Cards { get; init; }

    public static HelperCard Of(IManager manager) => new(manager.ID, manager.IconID, manager.CardRarity.Look())
    {
        Name = manager.NameID,
        Level = manager.Level,
        IsLocked = manager.Level == 0,
        HasSticker = ManagerPanel.CallsForAttention(manager),
        Cards = (manager.CardsCollected, manager.UpgradeCardCost),
    };
}
