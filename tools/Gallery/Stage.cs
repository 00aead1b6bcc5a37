using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What an entry is built on. Everything below <see cref="Root"/> ends with the entry.</summary>
internal sealed class Stage
{
    private const int AmpleCrystals = 100_000;

    private Area? _area;

    public Stage(View view)
    {
        View = view;
        Theme = new Theme(view.Theme);
        Root = new SceneObject("entry");
        Scenes.Enter(Scenes.Active, Root);
        RealMoneyButton.OnPriceSourceReady(new SampleSeller());
        HardMoneyButton.OnHardCurrencyChanged(AmpleCrystals);
    }

    public View View { get; }

    /// <summary>That of the view, unless an entry belongs to one place and says so before it builds.</summary>
    public Theme Theme { get; set; }

    /// <summary>The world's.</summary>
    public SceneObject Root { get; }

    /// <summary>The interface over it, made when it is first asked for.</summary>
    public Area Area => _area ??= Area.On(NewCanvas(), Theme);

    /// <summary>Fills an area with the plain ground that parts of the interface are shown on.</summary>
    public static void AddGround(Area under)
    {
        var ground = new Sprite("ground", new(100), new Plate(new PlateLayer("CDB8DC", "B9A2CC")));
        SceneObject.Ui("ground", under.Object).Add(new Image { Sprite = ground }).Inset();
    }

    /// <summary>The factory with the HUD over it.</summary>
    public void ShowHud() => Show(MainCanvas.Build(Theme, []));

    /// <summary>Opens a window over the dimmed factory, as the game does; behind it waits a button that opens it again.</summary>
    /// <param name="others">Further windows that the entry needs; no others are built, which keeps the layout test quick.</param>
    public T Open<T>(params Type[] others) where T : PanelBase, ILayout, new()
    {
        var canvas = MainCanvas.Build(Theme, others.Prepend(typeof(T)).Distinct());
        var again = canvas.Get<Area>()!.Button("Open").At(0, 0, from: Corner.Middle);
        again.Object.PlaceFirst();
        var window = (T)canvas.Get<PanelHolder>()!.Panels[0];
        Show(canvas);

        again.Clicked.Add(window.Activate);
        window.Activate();
        return window;
    }

    /// <summary>The location's own camera: it looks at a point of the ground and shows so much of the world from left to right.</summary>
    public Camera Look(Vector3 at, float width, float pitch = 42)
    {
        var eye = new SceneObject("camera", Root);
        eye.Pose.LocalRotation = Turn.FromAngles(pitch, 212.76f, 0);
        eye.Pose.LocalPosition = at - eye.Pose.Forward * 400;
        return Billboard.Camera = eye.Add(new Camera { Size = width / Screen.Width * Screen.Height / 2 });
    }

    private SceneObject NewCanvas()
    {
        var made = SceneObject.Ui("canvas", Root);
        made.Add(new Canvas());
        made.Add<FixCanvasScaler>();
        return made;
    }

    private void Show(SceneObject canvas)
    {
        Places.AddFactory(this);
        canvas.SetParent(Root);
        HudSample.Fill();
    }
}
