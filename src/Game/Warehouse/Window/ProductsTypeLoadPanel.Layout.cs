/*
 * Places the icon, count and name of one product on a small card at fixed positions, with
 * placeholders until real values are set.
 */
namespace Velmora.Game;

public sealed partial class ProductsTypeLoadPanel : ILayout
{
    public void Build(Area area)
    {
        var card = area.Card(small: true).Inset();
        _icon = card.Icon("product/panel", 96).At(12, 8);
        _countTxt = card.Heading("0", 44).At(118, 14, 180, 50);
        _nameText = card.Description("panels.SnO", 28).At(118, 64, 180, 34).Get<TextLocalizationComponent>()!;
    }
}
