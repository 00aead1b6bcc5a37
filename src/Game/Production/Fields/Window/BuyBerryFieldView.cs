/*
 * Switches one card between three faces: bought, for sale and locked. Each of their methods hands
 * the private Show the control that belongs at the end of the row, and that choice decides which
 * other parts are visible. The yellow of a payable field lies on top of this and is renewed by
 * ShowAdvice.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a field: how its trees grow and which they are, or what it costs.</summary>
public sealed partial class BuyBerryFieldView : Component
{
    private Area _card = null!, _showcase = null!, _growth = null!, _offer = null!, _lockedButton = null!;
    private Image _fieldIcon = null!;
    private TextLabel _currentTreeText = null!, _growthTime = null!, _growing = null!, _condition = null!;
    private Bar _ripe = null!;
    private int _id;
    private bool _isAdvised;

    public SoftMoneyButton BuyButton { get; private set; } = null!;

    public Button ChooseBushMenuButton { get; private set; } = null!;

    /// <summary>
    /// A hidden button does not count, so bought and locked fields never stand out.
    /// </summary>
    public bool IsBuyable => BuyButton.Object.ActiveSelf && BuyButton.CanPress;

    public void ShowBought(FieldState field)
    {
        Show(ChooseBushMenuButton, Tint.White, BerryGenerationTreesTab.PatchOf(field.Tree));
        _currentTreeText.Say($"name.{field.Tree.TreeID}");
        _ripe.Show((float)field.Ripe / field.Bushes);
        _ripe.Label.Say("ready.trees.field", field.Ripe, field.Bushes);
        _growthTime.Say("growth.time.field", Phrase.Time(field.GrowthTime));
        _growing.Say("not.ready.trees.field", field.Growing);
    }

    public void ShowForSale(double price)
    {
        BuyButton.SetPrice(price);
        Show(BuyButton, Tint.White, Meadow);
        // Has to follow Show, which activates the button that IsBuyable looks at and paints the
        // card white.
        ShowAdvice();
    }

    /// <summary>A field for sale stands out as soon as it can be paid.</summary>
    public void ShowAdvice()
    {
        if (IsBuyable == _isAdvised) return;
        _isAdvised = IsBuyable;
        _card.Recolour(IsBuyable ? Tint.Yellow : Tint.White);
    }

    /// <summary>The field before it has to be bought first.</summary>
    public void ShowLocked()
    {
        Show(_lockedButton, Tint.Grey, Meadow);
        // The id counts from 0, so it equals the number of the field before: the card with id 3 is
        // headed 4 and asks for field 3.
        _condition.Say("unavailable.field.field", _id);
    }

    private void Show(Component end, Tint tint, string picture)
    {
        bool isBought = end == ChooseBushMenuButton, isLocked = end == _lockedButton;
        foreach (var part in (ReadOnlySpan<Component>)[ChooseBushMenuButton, BuyButton, _lockedButton]) part.Object.SetActive(part == end);
        foreach (var part in (ReadOnlySpan<Component>)[_currentTreeText, _ripe, _growth]) part.Object.SetActive(isBought);
        _offer.Object.SetActive(!isBought);
        _condition.Object.SetActive(isLocked);
        _card.Recolour(tint);
        // The recolouring above has wiped any yellow, so the flag falls with it; otherwise
        // ShowAdvice would see no change and leave a payable field white.
        _isAdvised = false;
        _showcase.Recolour(isLocked ? Tint.Grey : Tint.Blue);
        _fieldIcon.Sprite = _card.Theme.Sprite(picture);
        _fieldIcon.SetGrayscale(isLocked);
    }
}
