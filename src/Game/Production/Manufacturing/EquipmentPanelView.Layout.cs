namespace Velmora.Game;

public sealed partial class EquipmentPanelView : ILayout
{
    public const float Height = 174;

    public void Build(Area area)
    {
        _card = area.Card().Inset().AsRow(20, new(184, 24, 0, 6));
        _tile = _card.Plate("tile/white").At(16, 15);
        _iconImage = _tile.Icon("production/oven", 138).At(0, 0, from: Corner.Middle);
        var texts = _card.Column(7).Fill();
        _nameText = texts.Heading(size: 42);
        _descriptionText = texts.Description();
        BuyButton = _card.Price("", textSize: 42, iconSize: 58).Sized(256);
        _boughtIcon = _card.Icon("sign/tick", 92);
        _lockedIcon = _card.Icon("sign/lock", 88);
    }
}
