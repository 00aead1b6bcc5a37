using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The banner over all other offers: a pack of rewards that is sold for a few days.</summary>
public sealed partial class ReinforcementCampaignOffer : Component
{
    private TextLabel _nameText = null!;
    private Sign _timerText = null!, _sticker = null!;
    private Button _buyButton = null!;

    public Button BuyButton => _buyButton;

    public void Show(CampaignOffer offer)
    {
        (_nameText.Text, _timerText.Text, _sticker.Text) = (offer.Name, offer.TimeLeft, offer.Sticker);
        _buyButton.Get<ButtonLook>()!.Label.Text = offer.Price;
        foreach (var (icon, amount) in offer.Rewards) AddReward(icon, amount);
    }
}
