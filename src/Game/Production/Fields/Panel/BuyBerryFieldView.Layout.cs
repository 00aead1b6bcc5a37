/*
 * Builds the row of one field: the tile with icon and texts on one side, and at its end a buy
 * button, a lock and a column with the tree's button and name.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BuyBerryFieldView : ILayout
{
    internal const float Height = 236;

    public void Build(Area area)
    {
        const float End = 256;
        // This has to come first, as it sets _row, which the next lines use.
        var card = area.ListRow(out _row).Inset();
        _row.Tile.At(16, -4, from: Corner.Left);
        _row.Show("sign/field", "", "");
        BuyButton = card.Price<SoftMoneyButton>(textSize: 42, iconSize: 58).Sized(End);
        _lockedButton = card.Icon("sign/lock", 92);
        _tree = card.Column(6).Sized(End);
        ChooseBushMenuButton = _tree.Button("tree.field", Tint.Teal, "sign/refresh").Sized(End);
        _currentTreeText = _tree.Description("", 28, TextAlign.Middle).Sized(End, 40);
    }
}
