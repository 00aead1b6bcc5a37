namespace Velmora.Game;

public sealed partial class EquipmentPanelView : ILayout
{
    public void Build(Area area)
    {
        var card = area.ListRow(out _row).Inset();
        BuyButton = card.Price<SoftMoneyButton>(textSize: 42, iconSize: 58).Sized(256).Named("buy");
        _boughtIcon = card.Icon("sign/tick", 92);
        _lockedIcon = card.Icon("sign/lock", 88);
    }
}
