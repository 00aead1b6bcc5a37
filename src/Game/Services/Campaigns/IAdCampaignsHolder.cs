namespace Velmora.Game;

/// <summary>Finds the advert campaign of a location.</summary>
public interface IAdCampaignsHolder
{
    IAdCampaign? AdCampaignAt(GameLocation location);
}
