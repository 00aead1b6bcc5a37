/*
 * Holds the dice combinations by key; DiceGameBasic takes its settings from the first event row,
 * which must exist.
 */
namespace Velmora.Game;

/// <summary>The data of the dice game.</summary>
public sealed class DiceGameDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<DiceGameCombinationData> CombinationsData = new([]);
    public readonly EventGameDataCommon[] EventsBasicData = [];

    public EventGameDataCommon.DiceGameBasicGameData DiceGameBasic => EventsBasicData[0].DiceGameBasicData;
}
