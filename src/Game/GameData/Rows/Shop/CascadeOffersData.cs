namespace Velmora.Game;

/// <summary>The steps of a cascade of offers.</summary>
public sealed class CascadeOffersData : IGDDDataTypeString
{
    public string OfferId = "";
    public CascadeOfferRewardsData[] RewardsData = [];

    public string ID => OfferId;
}

/// <summary>One step: rewards, how many of each, and how it is paid.</summary>
public abstract class CascadeOfferRewardsDataBase
{
    public int Number;
    public ObjectArray<string> RewardTypes = new();
    public ObjectArray<int> RewardValues = new();

    /// <summary>"Free" or "Real".</summary>
    public string TypeCost = "";
}

/// <summary>One step of a cascade.</summary>
public sealed class CascadeOfferRewardsData : CascadeOfferRewardsDataBase;

/// <summary>When a cascade of offers appears, and for how long.</summary>
public sealed class CascadeOffersBasicGameData : IGDDDataTypeString
{
    public string OfferId = "";
    public int PrestigeRequired, OfferDuration, OfferTimeout;

    public string ID => OfferId;
}
