namespace Velmora.Game;

/// <summary>A combination of dice and the throws that make it.</summary>
public sealed class DiceGameCombinationData : IGDDDataTypeString
{
    public string Combination = "";
    public float CombinationChance;
    public DiceGameVariationData[] Items = [];

    public string ID => Combination;
}

/// <summary>One throw.</summary>
public sealed class DiceGameVariationData
{
    /// <summary>Both dice.</summary>
    public ObjectArray<int> Variation = new();
    public float VariationChance;

    /// <summary>Sectors to move.</summary>
    public int Steps;
}

/// <summary>The board of one event: sixteen sectors.</summary>
public sealed class DiceGameRewardsData : IGDDDataTypeString
{
    public string EventId = "";
    public DiceGameRewardDataItem[] Items = [];

    public string ID => EventId;
}
