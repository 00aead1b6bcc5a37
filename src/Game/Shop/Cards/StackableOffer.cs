using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of an offer that the player can hold. A held one has no price but a button that uses it.</summary>
public abstract class StackableOffer : OfferTile
{
    private Sign _collectedSticker = null!, _attention = null!;

    public int CollectedAmount { get; private set; }

    /// <summary>Where a lesson points: at its price while the player holds none.</summary>
    public UiRect UseButtonRect => UseButton.Object.ActiveSelf ? UseButton.Rect : Prices.Rect;

    protected Button UseButton { get; private set; } = null!;

    /// <summary>It is never sold.</summary>
    protected bool OnlyStackable { get; set; }

    /// <summary>It can only be won, and has no place in the shop while the player holds none.</summary>
    public bool IsPrize { get; set; }

    protected abstract Phrase UseText { get; }

    /// <summary>Using one now would bring something. Otherwise it can neither be bought nor used.</summary>
    protected virtual bool IsOfUse => true;

    public override void Build(Area area)
    {
        base.Build(area);
        UseButton = AddFoot("held").Button(UseText, Tint.Teal).Inset().Named("use").Hidden();
        _attention = UseButton.Badge();
        _collectedSticker = AddSticker(Tint.Red, Corner.TopLeft);
    }

    public void SetCollectedAmount(int collected)
    {
        CollectedAmount = Math.Max(0, collected);
        bool isHeld = CollectedAmount > 0;
        UseButton.Object.SetActive((isHeld || OnlyStackable) && IsOfUse);
        UseButton.Interactable = isHeld;
        _attention.Object.SetActive(isHeld);
        Prices.Object.SetActive(!isHeld && !OnlyStackable && IsOfUse);
        _collectedSticker.Text = isHeld ? $"×{CollectedAmount}" : "";
        if (IsPrize) SetVisible(isHeld);
    }
}
