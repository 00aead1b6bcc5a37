using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells a player without dice where he gets more.</summary>
[Window]
public sealed class InsufficientGameMovesPopup : PanelBase, ILayout
{
    private TextLabel _message = null!;

    public Listeners ToShop { get; private set; } = null!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    /// <param name="hasFreeRoll">He may go on at once, without any dice.</param>
    public void Activate(bool hasFreeRoll)
    {
        _message.Say(hasFreeRoll ? "free.nomoves.dicegame" : "desc.nomoves.dicegame");
        Activate();
    }

    public void Build(Area area)
    {
        var content = area.Dialog("head.nomoves.dicegame").Content;
        var stage = content.Stage(Backdrop.Violet, 400);
        stage.Hero("dice/move");
        stage.Prop("event/tasks", -300, 60, 170, -10);
        stage.Prop("menu/shop", 300, 60, 170, 10);
        var body = content.Body(edge: Gap.Wide);
        _message = body.Message();
        ToShop = body.Button("toshop.shop", Tint.Blue, "menu/shop", ButtonSize.Large).Named("shop").Clicked;
    }
}
