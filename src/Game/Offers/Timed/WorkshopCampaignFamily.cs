namespace Velmora.Game;

/// <summary>Sells materials for the workshop for a while.</summary>
[Pending]
public sealed class WorkshopCampaignFamily : OfferFamily
{
    public void Show(bool isBig) { }
}
