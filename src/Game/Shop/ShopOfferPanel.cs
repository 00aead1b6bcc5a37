using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An offer of the shop: what the player gets, and the button that pays for it.</summary>
public sealed partial class ShopOfferPanel : Component
{
    private TextLabel _nameText = null!;
    private Button _buyButton = null!;

    public Button BuyButton => _buyButton;

    public void Show(ShopOffer offer)
    {
        _nameText.Text = offer.Name;
        ShowPicture(offer);
        ShowPrice(offer.PriceType, offer.Price);
    }
}
