using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a box.</summary>
public sealed class LootboxOffer : StackableOffer
{
    private static readonly AdInfo Advert = new(AdInfo.AdType.Rewarded, "shop lootbox", "lootbox shop", "free");

    private Cooldown _cooldown = null!;

    /// <summary>The player holds one, or can get one here.</summary>
    public bool IsWithinReach => IsShown && (!OnlyStackable || CollectedAmount > 0);

    protected override Phrase UseText => "open.shop";

    /// <summary>Until it is given a price, only boxes that the player holds can be opened.</summary>
    public void Show(UnifiedLootboxData box, Action open)
    {
        OnlyStackable = true;
        ShowHeap(box.Icon, box.Ground);
        NameText.Size = TextSize.Medium;
        NameText.Wrap = true;
        NameText.Say(box.Name);
        Card.InfoDot(box.Description);
        UseButton.Clicked.Add(open);
        Refusal.Over(AddFoot("none"), "none.box.shop", () => OnlyStackable && CollectedAmount == 0);
    }

    /// <summary>A price in crystals can always be pressed: it only leads to the choice of how many.</summary>
    public void SetPrice(ShopOfferData offer, Action buy)
    {
        OnlyStackable = false;
        if (offer.PriceType == PriceTypes.Advert)
        {
            _cooldown = Prices.Add<Cooldown>();
            _cooldown.Button = AddAdButton(Advert, buy);
            return;
        }
        ShowPrice(offer, buy);
        (BuyButton as HardMoneyButton)?.SetIgnoreInsufficientBalance(true);
    }

    /// <summary>For the box that adverts bring.</summary>
    public void Show(AdvertTurn turn)
    {
        _cooldown.SetEndTime(turn.NextAt);
        Caption.Say(turn.IsFree ? default : turn.Count);
    }
}
