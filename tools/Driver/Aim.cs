using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Brings things within reach of the mouse, as scrolling and dragging would.</summary>
public static class Aim
{
    private const float RayLength = 1000;

    /// <summary>From the middle of a thing to where else it may be hit, in virtual pixels, nearest first.</summary>
    private static readonly Vector2[] Offsets =
    [
        .. (from x in Enumerable.Range(-6, 13) from y in Enumerable.Range(-6, 13) select new Vector2(x, y) * 20).OrderBy(static way => way.Length()),
    ];

    /// <summary>Moves the lists that a widget lies in, where the player can, until it is in their middle.</summary>
    public static void ScrollTo(SceneObject widget)
    {
        foreach (var thing in Sight.Upwards(widget))
        {
            if (thing.Get<ScrollView>() is not { Locked: false, Viewport: { } viewport } list) continue;
            var origin = viewport.ToScreen(Vector2.Zero);
            var pixelsPerUnit = viewport.ToScreen(Vector2.One) - origin;
            var way = (TestHost.PointOf(viewport.Object) - TestHost.PointOf(widget)) / pixelsPerUnit;
            if (float.IsFinite(way.Length())) list.Position += way * new Vector2(list.Horizontal ? 1 : 0, list.Vertical ? 1 : 0);
        }
    }

    /// <summary>Leads the camera as near to a thing in the world as it may go.</summary>
    public static void LookAt(SceneObject thing)
    {
        var view = ViewHolder.GetView<MainCameraView>()!;
        var (eye, place) = (view.Camera.Pose, Sight.PlaceOf(thing));
        var from = place + eye.Forward * ((eye.Position.Y - place.Y) / eye.Forward.Y);
        EntryPoint.Controllers.Get<ICamera>().SetPosition(view.CurrentPosition + from - eye.Position);
    }

    /// <summary>A point where a tap reaches a thing in the world, with nothing in front of it; null when there is none.</summary>
    public static Vector2? FreePointOn(SceneObject thing)
    {
        var camera = ViewHolder.GetView<MainCameraView>()!.Camera;
        var taker = Sight.ColliderOf(thing).Object;
        var middle = Sight.PointOf(thing);
        foreach (var offset in Offsets)
        {
            var point = middle + offset;
            bool isHit = Picking.Nearest(camera.RayThrough(point), RayLength) is { } hit && hit.Object == taker;
            if (isHit && Pointer.HitAll(point) is [var front, ..] && front.Get<InputView>() is not null) return point;
        }
        return null;
    }
}
