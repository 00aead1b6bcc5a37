using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a box.</summary>
public sealed class LootboxOffer : StackableOffer
{
    private static readonly AdInfo Advert = new(AdInfo.AdType.Rewarded, "shop lootbox", "lootbox shop", "free");

    internal new const float Height = OfferTile.Height + LineHeight;

    private const float LineHeight = 36;

    private Cooldown _cooldown = null!;
    private Area _frame = null!;
    private TextLabel _contents = null!;
    private Phrase _cards;

    /// <summary>The player holds one, or can get one here.</summary>
    public bool IsWithinReach => IsShown && (!OnlyStackable || CollectedAmount > 0);

    /// <summary>The player was led to it.</summary>
    public bool IsSought => _frame.Object.ActiveSelf;

    protected override Phrase UseText => "open.shop";

    public override void Build(Area area)
    {
        _frame = ListRow.Frame(area);
        base.Build(area);
        area.Sized(Width, Height);
        _contents = AddLine(LineHeight);
    }

    /// <summary>Until it is given a price, only boxes that the player holds can be opened.</summary>
    public void Show(UnifiedLootboxData box, Action open)
    {
        OnlyStackable = true;
        ShowHeap(box.Icon, box.Ground);
        NameText.Size = TextSize.Medium;
        NameText.Wrap = true;
        NameText.Say(box.Name);
        _contents.Say(_cards = box.Contents);
        Card.InfoDot(box.Description);
        UseButton.Clicked.Add(open);
        Refusal.Over(AddFoot("none"), "none.box.shop", () => OnlyStackable && CollectedAmount == 0);
    }

    /// <param name="whose">Whose cards the player looks for; nothing for those of a whole group.</param>
    public void Mark(bool isSought, Phrase whose = default)
    {
        _frame.Object.SetActive(isSought);
        Card.Recolour(isSought ? Tint.Yellow : Tint.White);
        _contents.Say(whose.IsEmpty ? _cards : Phrase.Of("in.wanted.shop", whose));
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

    /// <summary>What the same box costs elsewhere.</summary>
    public void ShowOtherPrice(string price) => Caption.Say("or.price.shop", price);

    /// <summary>For the box that adverts bring.</summary>
    public void Show(AdvertTurn turn)
    {
        _cooldown.SetEndTime(turn.NextAt);
        Caption.Say(turn.IsFree ? default : turn.Count);
    }
}
