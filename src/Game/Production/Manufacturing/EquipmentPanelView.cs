using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A machine: to buy, bought, or out of reach for now.</summary>
public sealed partial class EquipmentPanelView : Component
{
    private const float LockedAlpha = .55f;

    private Area _card = null!, _tile = null!;
    private Image _iconImage = null!, _boughtIcon = null!, _lockedIcon = null!;
    private TextLabel _nameText = null!, _descriptionText = null!;

    public Button BuyButton { get; private set; } = null!;

    public void Show(EquipmentItem item)
    {
        _card.Recolour(item.IsLocked ? Tint.Grey : item.IsAdvised ? Tint.Yellow : Tint.White);
        _tile.Recolour(item.IsLocked ? Tint.Grey : Tint.White);
        _iconImage.Sprite = Sprites.Get(item.Icon);
        _iconImage.SetGrayscale(item.IsLocked);
        _iconImage.SetTintAlpha(item.IsLocked ? LockedAlpha : 1);
        (_nameText.Text, _descriptionText.Text) = (item.Name, item.Description);
        (BuyButton.Get<ButtonLook>()!.Label.Text, BuyButton.Interactable) = (item.Price, item.IsAffordable);
        BuyButton.Object.SetActive(item.Price.Length > 0);
        _boughtIcon.Object.SetActive(item.IsBought);
        _lockedIcon.Object.SetActive(item.IsLocked);
    }
}
