namespace Velmora.Game;

/// <summary>One level of special deliveries: how many cases it takes, and its reward.</summary>
public sealed class SpecialDeliveryData : IGDDDataTypeInt
{
    public int LevelSpecialDelivery, MaxOpen;
    public string LevelReward = "";
    public int ValueReward;

    public int ID => LevelSpecialDelivery;
}

/// <summary>What a case may hold, and how likely that is at each level.</summary>
public sealed class SpecialDeliveryPoolData : IGDDDataTypeString
{
    public string RewardID = "", Value = "";
    public SerializableDictionary<int, float> LevelData = new();

    public string ID => RewardID;
}
