namespace Velmora.Game;

/// <summary>What a lootbox was given for; reports use these names.</summary>
public enum LootboxActionBy
{
    free,
    hard,
    cash,
    prestige,
}
