using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds what hovers over a place in the town and faces the camera. A tap on it counts as one on its place.</summary>
internal static class TownSign
{
    /// <summary>World units for one of the interface.</summary>
    private const float Scale = .065f;

    /// <param name="size">What taps find, around its middle.</param>
    /// <param name="fill">Puts the sign into an area, and makes the component that shows it.</param>
    public static T Build<T>(SceneObject place, float height, Vector2 size, Func<Area, T> fill) where T : Component
    {
        var canvas = Canvas.InWorld("sign", place, Scale);
        canvas.Rect.LocalPosition = new(0, height, 0);
        canvas.Pose.Angles = MainCameraView.Angles;
        var area = Area.On(canvas, Theme.Factory).Box(typeof(T).Name).At(0, 0, size.X, size.Y, Corner.Middle);
        var sign = area.Object.Add(fill(area));
        foreach (var graphic in area.Object.GetAllBelow<Graphic>(inactiveToo: true)) graphic.TakesHits = false;
        area.Object.Layer = place.Layer;
        area.Object.Add(new BoxCollider { Size = new(size, 10) });
        return sign.Hidden();
    }
}
