/*
 * Lays out the notice from top to bottom: a picture, the message, the address in a well of its
 * own, and the two answers; Tell fills them in and Initialize connects the buttons.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class NoticeWindow
{
    [SceneData] private Image _picture = null!;
    [SceneData] private TextLabel _message = null!, _address = null!;
    [SceneData] private Button _copyButton = null!, _acceptButton = null!;
    [SceneData] private Toast _copied = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("head.notice.settings").Content;
        _picture = content.Stage(Backdrop.Blue, 320).Hero("sign/support");
        var body = content.Body(edge: Gap.Wide);
        _message = body.Message();
        // Tell hides the well through the parent of _address, so the label has to stay directly
        // inside it.
        _address = body.Well().AsColumn(0, new Padding(Gap.Medium)).FitHeight().Description(align: TextAlign.Middle);
        _address.Raw = true;
        _address.SmallestSize = 0; // what is too long breaks
        var answers = body.EqualRow(Gap.Medium).Sized(height: 108);
        _copyButton = answers.Button("copy.settings", Tint.White);
        _copied = Area.On(_copyButton.Object, area.Theme).Toast().At(0, -130, 400, from: Corner.Top).Hidden();
        _acceptButton = answers.Button("button.accept.UI", Tint.Blue);
    }
}
