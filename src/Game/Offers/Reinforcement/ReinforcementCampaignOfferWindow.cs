/*
 * Fills the controls made by Build with one ReinforcementOffer. Show can be called again for
 * another variation, as it sets or hides each of the manager cards anew.
 */
namespace Velmora.Game;

/// <summary>Shows the two managers of the reinforcements, and the gifts that come with their cards.</summary>
[Window]
public sealed partial class ReinforcementCampaignOfferWindow : TimedOfferWindow
{
    public void Show(string offerId, ReinforcementOffer offer)
    {
        _buyButton.SetOfferId(offerId);
        _stage.Backdrop = offer.IsOdd ? Backdrop.Gold : Backdrop.Teal;
        _gifts.Show(offer.Gifts);
        for (int i = 0; i < _managers.Length; i++)
        {
            var (card, count) = _managers[i];
            card.Object.SetActive(i < offer.Managers.Count);
            count.Object.SetActive(i < offer.Managers.Count);
            // With one manager the second card is hidden and skipped, since index 1 is not in the
            // list. Managers beyond the number of cards are not shown.
            if (i >= offer.Managers.Count) continue;
            var (manager, cards) = offer.Managers[i];
            card.Rarity = cards.Rarity;
            card.Portrait.Sprite = _stage.Area.Theme.Sprite(cards.Icon);
            card.Name.Say(manager.NameID);
            count.Text = cards.Amount;
        }
    }
}
