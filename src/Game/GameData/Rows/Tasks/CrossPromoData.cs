namespace Velmora.Game;

/// <summary>Another game that this one promotes.</summary>
public sealed class CrossPromoData : IGDDDataTypeString
{
    public string GameID = "", EventToken = "", LinkID = "", Campaign = "";

    /// <summary>By the player's country; "all" serves every other one.</summary>
    public Dictionary<string, int> RewardByCountry = [];

    public string ID => GameID;
}
