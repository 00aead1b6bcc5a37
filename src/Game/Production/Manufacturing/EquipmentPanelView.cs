using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A machine: to buy, bought, or out of reach for now.</summary>
public sealed partial class EquipmentPanelView : Component
{
    private ListRow _row = null!;
    private Image _boughtIcon = null!, _lockedIcon = null!;

    public Button BuyButton { get; private set; } = null!;

    public void Show(EquipmentItem item)
    {
        _row.Show(item.Icon, item.Name, item.Description);
        _row.Recolour(item.IsLocked ? Tint.Grey : item.IsAdvised ? Tint.Yellow : Tint.White);
        (BuyButton.Get<ButtonLook>()!.Label.Text, BuyButton.Interactable) = (item.Price, item.IsAffordable);
        BuyButton.Object.SetActive(item.Price.Length > 0);
        _boughtIcon.Object.SetActive(item.IsBought);
        _lockedIcon.Object.SetActive(item.IsLocked);
    }
}
