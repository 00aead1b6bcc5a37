namespace Velmora.Game;

/// <summary>Shows a trade post for the park, with its manager.</summary>
[Window]
public sealed partial class ParkCampaignOfferWindow : OfferWindow
{
    public void Show(string offerId, IReadOnlyList<Prize> prizes)
    {
        _buyButton.SetOfferId(offerId);
        _rewards.Show(prizes);
    }
}
