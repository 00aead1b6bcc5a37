namespace Velmora.Game;

/// <summary>What is saved of the park's offer.</summary>
public sealed class ParkCampaignSnapshot
{
    public bool IsPurchased;
}
