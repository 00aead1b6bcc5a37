using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TutorialIndicatorsView : ILayout
{
    /// <summary>A share of the usual dimness: what the click is for is still to be read.</summary>
    private const float DimnessOverWindows = .55f;

    public void Build(Area area)
    {
        _dim = area.Plate("window/dim").Inset().Hidden().Get<Image>()!;
        _root = area.Box("root").Inset().Hidden();
        _ring = _root.Plate("lesson/ring");
        _echo = _root.Box("widget").Inset().Object.Add<Echo>();
        _hand = _root.RaisedIcon("sign/hand", HandApproach.Size);
        _clickButton = _root.Box("hand area").Object.Add(new Button());
        _clickButton.Object.Add(new Image { TakesHits = true });
    }
}
