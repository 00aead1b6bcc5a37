namespace Velmora.Game;

public enum Rarity
{
    Common,
    Rare,
    Epic,
    Legendary,
    Excellent,

    /// <summary>The player has not found it yet.</summary>
    Unknown,
}
