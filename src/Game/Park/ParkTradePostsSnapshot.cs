namespace Velmora.Game;

/// <summary>What is saved of the park and its trade posts.</summary>
public sealed class ParkTradePostsSnapshot : BaseSnapshots<ParkTradePostSnapshot, string>
{
    public bool IsUnlocked;
    public GameTimestamp? LastVisit, AdCampaignEndTime;

    /// <summary>The park's advert campaign was running.</summary>
    public bool AdState;
}

/// <summary>One trade post.</summary>
public sealed class ParkTradePostSnapshot : BaseSnapshot<string>
{
    public bool IsUnlocked;
    public int Level;
    public GameTimestamp? CycleEndTime;
}
