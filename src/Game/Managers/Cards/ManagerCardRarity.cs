namespace Velmora.Game;

public enum ManagerCardRarity
{
    Rare,
    Epic,
    Legendary,
}

public static class ManagerCardRarities
{
    /// <summary>The frame that the kit draws for it.</summary>
    public static Rarity Look(this ManagerCardRarity rarity) => rarity switch
    {
        ManagerCardRarity.Rare => Rarity.Rare,
        ManagerCardRarity.Epic => Rarity.Epic,
        _ => Rarity.Legendary,
    };
}
