namespace Velmora.Game;

/// <summary>What a machine waits for: a tier, and another machine at some level.</summary>
public sealed class TierListData : IGDDDataTypeString
{
    public string Id = "";
    public int RequiredPrestige;

    /// <summary>Shorter than two letters when none is required.</summary>
    public string RequiredBuildingId = "";
    public int RequiredBuildingLevel;

    string IGDDDataTypeString.ID => Id;
}
