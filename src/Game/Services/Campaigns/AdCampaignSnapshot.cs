namespace Velmora.Game;

/// <summary>What is saved of a campaign of adverts. Times are ticks of the network's clock; -1 for none.</summary>
public sealed class AdCampaignSnapshot
{
    public long ActiveTimeStart = -1, ActiveTimeEnd = -1, RewardCooldownEndTime = -1;
    public GameTimestamp? LootboxCooldownEndTime;

    /// <summary>Adverts watched.</summary>
    public int PressedCount;
    public bool IsCampaignActive;
}
