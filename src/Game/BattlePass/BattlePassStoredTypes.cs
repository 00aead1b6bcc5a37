/*
 * Lists the types in which the pass's tasks and rewards are saved, each with its name in files.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the battle pass lies in files.</summary>
internal static class BattlePassStoredTypes
{
    /// <summary>
    /// Members stand in one string, parted by spaces. ID is inherited by the reward snapshot, and
    /// TaskTypesBP, an enum, goes by name alone.
    /// </summary>
    public static readonly StoredType[] All =
    [
        StoredType.Of<BattlePassTaskSnapshots>("Controllers.BattlePassTaskSnapshots", "Snapshots"),
        StoredType.Of<BattlePassTaskSnapshot>("Controllers.BattlePassTaskSnapshot",
            "Type CurrentProgress Progression Reward NumberRepeat CurrentNumberRepeat ID"),
        StoredType.Of<TaskTypesBP>("Controllers.TaskTypesBP"),
        StoredType.Of<BattlePassRewardSnapshots>("Controllers.BattlePassRewardSnapshots", "Snapshots"),
        StoredType.Of<BattlePassRewardSnapshot>("Controllers.BattlePassRewardSnapshot", "Level TakenFree TakenPremium ID"),
    ];
}
