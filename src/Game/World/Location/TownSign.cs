using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds what hovers over a place in the town and faces the camera. A tap on it counts as one on its place.</summary>
internal static class TownSign
{
    /// <summary>World units for one of the interface.</summary>
    private const float Scale = .065f;

    private static readonly AnimatorPlan Hop = new AnimatorPlan().State("hop", new Clip("hop", 1.3).With(Ease.InOut).Y(0, 14, 0), loops: true);

    /// <summary>A hopping bubble that points at what lies below it.</summary>
    public static Area Bubble(Area sign, string icon)
    {
        var bubble = sign.Plate("hud/bubble").At(0, -80, from: Corner.Middle);
        bubble.Icon("hud/point", 46).At(0, -32, from: Corner.Bottom);
        bubble.In(Theme.Here).Icon(icon, 80).At(0, -2, from: Corner.Middle);
        bubble.Object.Add(new Animator { Plan = Hop });
        return bubble;
    }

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
        foreach (var words in area.Object.GetAllBelow<Sign>(inactiveToo: true)) words.Object.Add<ReadWhole>();
        foreach (var plate in area.Object.GetAllBelow<Button>(inactiveToo: true)) plate.Object.Add<ReadWhole>();
        area.Object.Layer = place.Layer;
        area.Object.Add(new BoxCollider { Size = new(size, 10) });
        return sign.Hidden();
    }
}
