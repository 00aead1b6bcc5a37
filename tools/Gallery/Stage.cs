using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What an entry is built on. Everything below <see cref="Root"/> ends with the entry.</summary>
internal sealed class Stage
{
    private Area? area;

    public Stage(View view)
    {
        View = view;
        Root = new SceneObject("entry");
        Scenes.Enter(Scenes.Active, Root);
    }

    public View View { get; }

    /// <summary>The world's.</summary>
    public SceneObject Root { get; }

    /// <summary>The interface over it, made when it is first asked for.</summary>
    public Area Area => area ??= Area.On(NewCanvas(), new Theme(View.Theme));

    /// <summary>Opens a window over the dimmed factory.</summary>
    public T Open<T>() where T : PanelBase, ILayout, new()
    {
        Places.AddFactory(this);
        Area.HudButton("menu/settings").At(36, 30, from: Corner.TopRight);
        var dim = Area.Plate("window/dim").Inset();
        dim.Get<Image>()!.TakesHits = true;
        var money = Area.Box("money").At(0, 34, 1080, 80, Corner.Top);
        money.Pill("currency/soft", "48.6M").At(42, 0);
        money.Pill("currency/hard", "1,240").At(452, 0, 350);
        money.HudButton("line/down", 46).At(838, -4);

        var window = Area.AddWindow<T>();
        Area.Object.Add(new PanelHolder { Panels = { window }, DarkBackground = dim.Object.Add(new Button()) });
        window.Activate();
        return window;
    }

    private SceneObject NewCanvas()
    {
        var made = SceneObject.Ui("canvas", Root);
        made.Add(new Canvas());
        return made;
    }

    /// <summary>The location's own camera: it looks at a point of the ground and shows so much of the world from left to right.</summary>
    public Camera Look(Vector3 at, float width, float pitch = 42)
    {
        var eye = new SceneObject("camera", Root);
        eye.Pose.LocalRotation = Turn.FromAngles(pitch, 212.76f, 0);
        eye.Pose.LocalPosition = at - eye.Pose.Forward * 400;
        return eye.Add(new Camera { Size = width / Screen.Width * Screen.Height / 2 });
    }
}
