using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class AdvertScreen
{
    /// <summary>Over all windows, below the loading screen.</summary>
    private const int Order = 400;

    [SceneData] private Button _closeButton = null!;
    [SceneData] private Sign _countdown = null!;

    private static AdvertScreen Build(string icon, string text)
    {
        var root = SceneObject.Ui("advert");
        root.Add(new Canvas { Order = Order });
        root.Add<FixCanvasScaler>();
        var area = Area.On(root, Theme.Factory);
        area.Plate("loading/sky").Inset().Get<Image>()!.TakesHits = true;
        area.Icon("rays", 3400).At(0, -860, from: Corner.Top).Colour = Colour.White.WithAlpha(.34f);
        area.RaisedIcon(icon, 760).At(0, 460, from: Corner.Top);
        var words = area.Text("title", text, 68);
        words.Wrap = true;
        words.At(0, 1290, 920, 360, Corner.Top);
        return root.Add(new AdvertScreen
        {
            _countdown = area.Tag("", textSize: 56).Sized(height: 92).At(40, 40),
            _closeButton = area.IconButton("line/close").At(40, 40, from: Corner.TopRight),
        });
    }
}
