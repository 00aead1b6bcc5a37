using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TaskIconButton
{
    public void Build(Area area)
    {
        var card = area.Plate("hud/card").Inset();
        _icon = card.Plate("tile/white").At(15, 12, 92, 92).Icon("sign/look", 92).At(0, 0, from: Corner.Middle);
        _descriptionText = card.Heading("", 34).At(124, 17, 326, 38);
        _progressBar = card.Bar(height: 42, textSize: 30).At(124, 62, 326);
        _progressButton = card.Button("go.tasks", size: ButtonSize.Small, textSize: 40).At(16, 15, 118, from: Corner.TopRight);
        _rewardText = card.HudTag("").At(6, -30, from: Corner.TopRight);
    }
}
