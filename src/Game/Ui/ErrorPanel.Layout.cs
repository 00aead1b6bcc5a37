/*
 * Builds the error dialog and keeps its picture, message and button for Show to fill in, so Build
 * has to run before Initialize and ActivateWithType.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ErrorPanel
{
    [SceneData] private Image _picture = null!;
    [SceneData] private TextLabel _content = null!;
    [SceneData] private Button _acceptButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("head.error").WithoutCloseButton().Content;
        _picture = content.Stage(Backdrop.Blue, 340).Hero("reward/unknown");
        var body = content.Body(Gap.Wide, Gap.Wide);
        // Empty until Show sets the text for the error type.
        _content = body.Message(size: TextSize.Large);
        _acceptButton = body.Centred().Button("", Tint.Blue, size: ButtonSize.Large).Sized(480);
    }
}
