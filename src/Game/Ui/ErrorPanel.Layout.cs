using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ErrorPanel
{
    [SceneData] private TextLabel _content = null!;
    [SceneData] private Button _acceptButton = null!;

    public void Build(Area area)
    {
        var content = area.Plate("window/frame").At(0, 0, 860, 560, Corner.Middle).Plate("window/content").Inset(22, 22, 22, 38);
        _content = content.Description("", 46, TextAlign.Middle).Inset(50, 40, 50, 200);
        _acceptButton = content.Button("", size: ButtonSize.Large).At(0, 40, 420, from: Corner.Bottom);
    }
}
