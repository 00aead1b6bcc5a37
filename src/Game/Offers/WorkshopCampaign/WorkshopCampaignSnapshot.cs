namespace Velmora.Game;

/// <summary>What is saved of the offer of materials for the workshop.</summary>
public sealed class WorkshopCampaignSnapshot
{
    public string? CurrentOfferID;
    public bool Activated;
    public GameTimestamp? EndTime, CooldownTime;
    public bool IsExpress;

    public bool IsOnCooldown => CooldownTime?.IsAfter(GameTime.Now) == true;
}
