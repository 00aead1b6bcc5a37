using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ErrorPanel
{
    [SceneData] private Image _picture = null!;
    [SceneData] private TextLabel _content = null!;
    [SceneData] private Button _acceptButton = null!;

    public void Build(Area area)
    {
        const float Edge = 44;
        var frame = area.Window("head.error", 880, 830).At(0, 0, from: Corner.Middle);
        frame.CloseButton.Object.SetActive(false);
        var showcase = frame.Content.Showcase(Tint.Yellow).At(0, 54, 400, 250, Corner.Top);
        _picture = showcase.RaisedIcon("reward/unknown", 190).At(0, 0, from: Corner.Middle);
        _content = frame.Content.Description("", 40, TextAlign.Middle).Across(Edge, 324, Edge, 200);
        _acceptButton = frame.Content.Button("", Tint.Blue, size: ButtonSize.Large).At(0, 40, 480, from: Corner.Bottom);
    }
}
