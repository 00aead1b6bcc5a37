using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a pack of dice. The one for adverts is free the first time.</summary>
public sealed class DiceGameMovePackOffer : OfferTile
{
    private static readonly AdInfo Advert = new(AdInfo.AdType.Rewarded, "dice roll", "dice roll", "2 rolls");

    private Cooldown _cooldown = null!;
    private RewardAdButton _adButton = null!;

    /// <summary>Null for a pack that costs money.</summary>
    public Button? FreeButton { get; private set; }

    public void Show(ShopOfferData offer, Action take)
    {
        NameText.Text = $"×{offer.Amount}";
        if (offer.PriceType != PriceTypes.Advert)
        {
            ShowHeap("dice/move", Tint.Teal, 2 * offer.ItemID.ExtractInt());
            ShowPrice(offer, take);
            return;
        }
        ShowHeap("dice/move", Tint.Teal);
        _cooldown = Prices.Add<Cooldown>();
        _cooldown.Button = _adButton = AddAdButton(Advert, take);
        FreeButton = AddFreeButton(take);
    }

    public void Show(AdvertTurn turn)
    {
        _cooldown.SetEndTime(turn.NextAt);
        if (turn.IsFree) _adButton.Hidden();
        FreeButton!.Object.SetActive(turn.IsFree);
        Caption.Say(turn.Count);
    }
}
