/*
 * Offers the way to the shop when the dice have run out. Build makes the dialog and exposes the
 * presses of its button as ToShop, which the owner listens to; the popup itself doesn't open the
 * shop.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells a player without dice where to get more.</summary>
[Window]
public sealed class InsufficientGameMovesPopup : PanelBase, ILayout
{
    /// <summary>
    /// Null until Build has made the button, so listeners can be added only after that.
    /// </summary>
    public Listeners ToShop { get; private set; } = null!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Build(Area area)
    {
        var content = area.Dialog("head.nomoves.dicegame").Content;
        var stage = content.Stage(Backdrop.Violet, 400);
        stage.Hero("dice/move");
        stage.Prop("event/tasks", -300, 60, 170, -10);
        stage.Prop("menu/shop", 300, 60, 170, 10);
        var body = content.Body(edge: Gap.Wide);
        body.Message("desc.nomoves.dicegame");
        ToShop = body.Button("toshop.shop", Tint.Blue, "menu/shop", ButtonSize.Large).Named("shop").Clicked;
    }
}
