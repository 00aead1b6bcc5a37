namespace Velmora.Game;

/// <summary>Sells a trade post with its manager.</summary>
[Pending]
public sealed class ParkCampaignFamily : OfferFamily
{
    public void Show() { }

    public void TryShowWindow() { }
}
