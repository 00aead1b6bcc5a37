namespace Velmora.Game;

/// <summary>Shows a load of materials for the workshop.</summary>
[Window]
public sealed partial class WorkshopCampaignOfferWindow : TimedOfferWindow
{
    public void Show(string offerId, IReadOnlyList<Prize> prizes, bool isExpress)
    {
        _buyButton.SetOfferId(offerId);
        _rewards.Show(prizes);
        _express.Object.SetActive(isExpress);
    }
}
