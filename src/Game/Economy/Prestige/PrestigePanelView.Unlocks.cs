namespace Velmora.Game;

public sealed partial class PrestigePanelView
{
    /// <summary>Something that a tier unlocks.</summary>
    /// <param name="IsNew">The player has none yet.</param>
    /// <param name="AddName">Which blueprint it is.</param>
    public sealed record PrestigeRewardItemData(PrestigeRewardType Type, bool IsNew, int Count, string AddName = "")
    {
        /// <summary>Everything that comes with a tier of the factory, in the order in which it is shown.</summary>
        public static IReadOnlyList<PrestigeRewardItemData> MakeUnlocks(int tier, PrestigeDataContainer data)
        {
            var unlocks = new List<PrestigeRewardItemData>();
            // The machines of other cities have a dot in their names.
            var machines = data.TierData.Values.Where(row => row.RequiredPrestige == tier && !row.Id.Contains('.'));
            foreach (var kind in machines.GroupBy(static row => MachinePlan.KindOf(row.Id)))
                unlocks.Add(new((PrestigeRewardType)kind.Key, kind.First().Id.ExtractInt() < 2, kind.Count()));

            var workshop = data.BasicGameData[0].WorkshopUnlockData;
            if (tier == workshop.Stage1PrestigeRequirement) unlocks.Add(new(PrestigeRewardType.Workshop1, true, 1));
            else if (tier == workshop.Stage2PrestigeRequirement) unlocks.Add(new(PrestigeRewardType.Workshop2, true, 1));

            var rewards = data.Locations[tier].Rewards.Objects;
            if (rewards.FirstOrDefault(static id => Reward.Parse(id) is WholeBlueprintReward) is { } blueprint)
                unlocks.Add(new(PrestigeRewardType.Blueprint, true, 1, blueprint));
            if (rewards.FirstOrDefault(static id => id.Contains("Tree")) is { } tree) unlocks.Add(new(Enum.Parse<PrestigeRewardType>(tree), true, 1));
            return unlocks;
        }
    }
}
