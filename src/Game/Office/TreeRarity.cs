/*
 * The numeric order matters: trees are sorted by it, and Tree casts it to Rarity.
 */
namespace Velmora.Game;

public enum TreeRarity
{
    Rare,
    Epic,
}
