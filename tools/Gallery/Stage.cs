using System.Numerics;
using Velmora.Engine;

namespace Velmora.Gallery;

/// <summary>What an entry is built on. Everything below <see cref="Root"/> ends with the entry.</summary>
internal sealed class Stage
{
    private SceneObject? canvas;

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
    public SceneObject Canvas => canvas ??= NewCanvas();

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
