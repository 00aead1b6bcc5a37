using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class LoadCanvas
{
    /// <summary>Over everything else.</summary>
    private const int Order = 500;

    /// <summary>How far the island sinks while no question needs its place, and how fast it moves.</summary>
    private const float Low = 330, Speed = 7;

    /// <summary>The point of the truck's picture that touches the upper edge of the bar.</summary>
    private static readonly Vector2 TruckWheels = new(.5f, .2f);

    [SceneData] private CanvasGroup _canvasGroup = null!;
    [SceneData] private ProgressBar _progressBar = null!;
    [SceneData] private TextLabel _hint = null!;
    [SceneData] private UiRect _picture = null!;
    [SceneData] private Area _postcard = null!;
    [SceneData] private Image _island = null!, _backdrop = null!, _view = null!;
    [SceneData] private ChooseLanguageWindow _languageWindow = null!;
    [SceneData] private PrivacyWindowView _privacyWindowView = null!;
    [SceneData] private LoadBundlesWindowView _loadBundlesWindowView = null!;
    [SceneData] private ConnectionPopUpError _internenPopUpError = null!;
    [SceneData] private Component[] _notices = [];

    public static SceneObject Build()
    {
        var root = SceneObject.Ui("LoadCanvas");
        root.Add(new Canvas { Order = Order });
        root.Add<FixCanvasScaler>();
        var (canvas, area) = (new LoadCanvas { _canvasGroup = root.Add(new CanvasGroup()) }, Area.On(root, Theme.Factory));
        canvas._picture = canvas.AddPicture(area);
        canvas.AddProgress(area.Box("progress").Across(0, 0, 0, 300, Corner.Bottom));
        canvas._languageWindow = area.AddWindow<ChooseLanguageWindow>().At(0, 390, from: Corner.Middle);
        canvas._languageWindow.Title.AtLoader("language2.settings");
        canvas._languageWindow.Done.AtLoader("button.accept.UI");
        canvas._privacyWindowView = area.AddNotice<PrivacyWindowView>();
        canvas._loadBundlesWindowView = area.AddNotice<LoadBundlesWindowView>();
        canvas._internenPopUpError = area.AddNotice<ConnectionPopUpError>();
        canvas._notices = [canvas._privacyWindowView, canvas._loadBundlesWindowView, canvas._internenPopUpError];
        root.Add(canvas);
        return root;
    }

    /// <summary>The game on its island, or the city where the player is going, between sky and berries.</summary>
    private UiRect AddPicture(Area area)
    {
        const float BeyondAnyWindow = -1000;
        area.Plate("loading/sky").Inset().Get<Image>()!.TakesHits = true;
        var scene = area.Box("scene").Across(0, 0, 0, Screen.Height, Corner.Middle);
        scene.Rays(0, 640, .34f, Corner.Top);
        AddClouds(scene, (-330, 330, 420), (480, 250, 300), (-1180, 190, 360), (1250, 420, 460), (-1960, 440, 480), (2050, 160, 380));
        var picture = scene.Box("picture").Inset();
        AddClouds(picture, (520, 720, 520), (-500, 790, 460), (-1060, 850, 560), (1130, 800, 640),
            (-1640, 780, 620), (1740, 860, 520), (-2240, 850, 560), (2330, 790, 620));
        _island = picture.Icon("loading/island", 1080).At(0, 222, 1080, 860, Corner.Top);
        _postcard = picture.Card().At(0, 330, 940, 620, Corner.Top).Hidden();
        // Its picture comes with the first journey: to draw one now would take a second of the first start.
        var backdrop = _postcard.Plate("loading/sky").Inset(20, 20, 20, 28);
        (_backdrop, _view) = (backdrop.Get<Image>()!, backdrop.Plate("loading/sky").Inset().Get<Image>()!);
        AddClouds(picture, (-390, 900, 420), (370, 890, 520));
        picture.Plate("loading/mist").Across(0, 980, 0);
        picture.Plate("loading/ground").Inset(top: 1138, bottom: BeyondAnyWindow);

        scene.Text("loading/title.drop", "Velmora").At(0, 60, from: Corner.Top);
        scene.Text("loading/title", "Velmora").At(0, 48, from: Corner.Top);
        var slogan = scene.Plate("loading/slogan").AsRow(0, new Padding(44, 44, 0, 8), TextAlign.Middle).At(0, 250, from: Corner.Top);
        slogan.Object.Add(new SizeFitter { Width = true });
        slogan.Text("title", "", 40).AtLoader("slogan.loader.UI");
        return picture.Rect;
    }

    private static void AddClouds(Area area, params ReadOnlySpan<(float X, float Y, float Width)> clouds)
    {
        foreach (var (x, y, width) in clouds) area.Icon("loading/cloud", width).At(x, y, width, width / 2, Corner.Top);
    }

    private void AddProgress(Area area)
    {
        var bar = area.Bar(0, "", Tint.Yellow, 84, 44).At(0, 86, 940, from: Corner.Top);
        bar.Get<Image>()!.Sprite = Sprites.Get("loading/track");
        var truck = bar.Get<Area>()!.Icon("transport/truck.full", 140);
        bar.Glides = false;
        truck.Rect.Pivot = TruckWheels;
        truck.Object.Add(new BarRider { Bar = bar });
        _hint = area.Text("loading/hint", "").Across(40, 50, 40, 54, Corner.Bottom);
        _progressBar = area.Object.Add(new ProgressBar { Bar = bar });
    }
}
