/*
 * Holds the string constants that name the audio triggers for lootboxes.
 */
namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
        LootboxLandTrigger = "LootboxLand",
        LootboxOpenTrigger = "LootboxOpen",
        LootboxCardTrigger = "LootboxCard";
}
