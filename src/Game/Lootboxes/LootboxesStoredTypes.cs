using Velmora.Records;

namespace Velmora.Game;

/// <summary>How lootboxes and the battle pass lie in files.</summary>
internal static class LootboxesStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<LootboxInstance>("Controllers.LootboxInstance", "ID LootboxID Loot"),
        StoredType.Of<LootboxesType>("Controllers.LootboxesType"),
        StoredType.Of<DynamicWeightsSnapshot>("Data.Snapshots.DynamicWeightsSnapshot", "Snapshots"),
        StoredType.Of<DynamicWeightItemSnapshot>("Data.Snapshots.DynamicWeightItemSnapshot", "Weight MissedRollsCount LootboxCount ID"),
        StoredType.Of<BattlePassTaskSnapshots>("Controllers.BattlePassTaskSnapshots", "Snapshots"),
        StoredType.Of<BattlePassTaskSnapshot>("Controllers.BattlePassTaskSnapshot",
            "Type CurrentProgress Progression Reward NumberRepeat CurrentNumberRepeat ID"),
        StoredType.Of<TaskTypesBP>("Controllers.TaskTypesBP"),
        StoredType.Of<BattlePassRewardSnapshots>("Controllers.BattlePassRewardSnapshots", "Snapshots"),
        StoredType.Of<BattlePassRewardSnapshot>("Controllers.BattlePassRewardSnapshot", "Level TakenFree TakenPremium ID"),
    ];
}
