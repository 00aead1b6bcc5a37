namespace Velmora.Game;

/// <summary>What a special offer, a stage of a campaign or a set of an event holds.</summary>
public sealed class SpecialOfferData : IGDDDataTypeString
{
    public string SpecialOfferStageID = "";
    public SpecialOfferStageContent[] StageContentData = [];

    public string ID => SpecialOfferStageID;
}

/// <summary>One reward.</summary>
public sealed class SpecialOfferStageContent
{
    public string RewardType = "";
    public int RewardCount;
}
