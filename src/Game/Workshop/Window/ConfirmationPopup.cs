using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Asks whether the player really gives up the workshop's order.</summary>
[Window]
public sealed class ConfirmationPopup : PanelBase, ILayout
{
    private Button _acceptButton = null!, _declineButton = null!;

    public ConfirmationPopup() => ReplaceOthers = false;

    public void Build(Area area)
    {
        var content = area.Dialog("head.cancel.workshop").Content;
        content.Stage(Backdrop.Blue, height: 320).Hero("sign/delete");
        var body = content.Body(edge: Gap.Wide);
        body.Message("desc.cancel.workshop");
        var buttons = body.EqualRow().Sized(height: 108);
        _declineButton = buttons.Button("keep.order.workshop", Tint.Green).Named("decline");
        _acceptButton = buttons.Button("cancel.order.workshop", Tint.Red).Named("accept");
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _declineButton.Clicked.Add(Close);
        _acceptButton.Clicked.Add(Close);
    }

    public void SetOnAccept(Action callback) => _acceptButton.Clicked.Add(callback);
}
