namespace Velmora.Game;

/// <summary>The cards that a lootbox draws from.</summary>
public sealed class LootboxContentsData : IGDDDataTypeString
{
    /// <summary>The ID of the box.</summary>
    public string LoaderID = "";

    /// <summary>How much the weight of a card changes each time it is not drawn, or drawn again.</summary>
    public float WeightMod;
    public LootboxContentData[] Pool = [];

    public string ID => LoaderID;
}

/// <summary>One card.</summary>
public sealed class LootboxContentData
{
    public string PossibleContent = "";
    public float Weight;
}
