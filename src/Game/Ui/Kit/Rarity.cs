namespace Velmora.Game;

public enum Rarity
{
    Common,
    Rare,
    Epic,
    Legendary,
    Excellent,

    /// <summary>Not found yet.</summary>
    Unknown,
}
