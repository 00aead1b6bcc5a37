/*
 * Ranks trees in three steps, numbered 0 to 2.
 */
namespace Velmora.Game;

public enum TreeRarity
{
    Common,
    Rare,
    Epic,
}
