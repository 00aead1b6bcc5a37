/*
 * Builds the widgets of a fleet's row; they have to exist before Init runs, which already sets the
 * button, icon and highlight.
 */
namespace Velmora.Game;

public sealed partial class TransportParametersView : ILayout
{
    public void Build(Area area)
    {
        _fxHighlight = area.Plate("chosen").Inset(-8, -8, -8, -8);
        var card = area.ListRow(out _row).Inset();
        _levelText = _row.Tile.HudTag("").At(0, -8, from: Corner.Bottom);
        BuyButton = card.Price<AutoTapSoftMoneyButton>(textSize: 42, iconSize: 58).Sized(256);
        _boughtIcon = card.Icon("sign/tick", 92);
    }
}
