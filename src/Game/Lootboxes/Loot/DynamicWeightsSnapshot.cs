namespace Velmora.Game;

/// <summary>What is saved of the chances of lootboxes: what has not come for long comes sooner.</summary>
public sealed class DynamicWeightsSnapshot : BaseSnapshots<DynamicWeightItemSnapshot, string>;

/// <summary>One thing that may lie in a box.</summary>
public sealed class DynamicWeightItemSnapshot : BaseSnapshot<string>
{
    public float Weight;

    /// <summary>Openings in a row without it and with it.</summary>
    public int MissedRollsCount, LootboxCount;
}
