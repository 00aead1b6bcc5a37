namespace Velmora.Game;

public sealed partial class EquipmentPanelView : ILayout
{
    public void Build(Area area)
    {
        _highlight = ListRow.Frame(area);
        var card = area.ListRow(out _row).Inset();
        _card = card.AsButton();
        _level = _row.Tile.HudTag("").At(0, -Gap.Tight, from: Corner.Bottom);
        _badge = card.Badge();
        BuyButton = card.Price<SoftMoneyButton>(textSize: 42, iconSize: 58).Sized(256).Named("buy");
        _boughtIcon = card.Icon("sign/tick", 92);
        _lockedIcon = card.Icon("sign/lock", 88);
    }
}
