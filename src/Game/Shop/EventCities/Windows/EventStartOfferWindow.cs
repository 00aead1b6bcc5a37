namespace Velmora.Game;

/// <summary>Presents the city's own manager and the three things that come with the hire.</summary>
[Window]
public sealed partial class EventStartOfferWindow : OfferWindow
{
    public void Show(CityOffer offer, StartOfferPerks perks)
    {
        _stage.Show(offer);
        _purchaseButton.SetOfferId(offer.Id);
        _income.Show("StartOfferEvents.income", perks.IncomeFactor);
        _offline.Show("StartOfferEvents.offline", perks.OfflineHours);
        _dice.Show("StartOfferEvents.dice", perks.DiceADay);
    }
}
