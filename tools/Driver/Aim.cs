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

    /// <summary>The first of some widgets that nothing covers. When there is none, the first is scrolled to for the next try.</summary>
    public static Reach AtWidget(string name, SceneObject[] widgets)
    {
        if (widgets is not [var first, ..]) return Reach.Missing(name);
        if (Array.Find(widgets, static widget => Sight.CoverOf(widget) is null) is { } free)
        {
            var point = Sight.PointOf(free);
            bool hasJustCome = InputFeed.IsDeaf || InputFeed.IsHeldUp || Pointer.IgnoresPress(point);
            return hasJustCome ? Reach.Blocked($"{name} has only just come.") : new Reach(point);
        }
        var covered = Reach.Blocked($"A click on {name} would hit {Sight.CoverOf(first)}.");
        ScrollTo(first);
        return covered;
    }

    /// <summary>Moves the camera to a thing in the world.</summary>
    public static Reach AtThing(SceneObject thing)
    {
        LookAt(thing);
        return FreePointOn(thing) is { } point ? new Reach(point) : Reach.Blocked($"No tap reaches {Sight.PathOf(thing)}.");
    }

    /// <summary>Moves the lists that a widget lies in, where the player can, until it is in their middle.</summary>
    private static void ScrollTo(SceneObject widget)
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
    public static void LookAt(SceneObject thing) => LookAt(Sight.PlaceOf(thing));

    public static void LookAt(Vector3 place)
    {
        var view = ViewHolder.GetView<MainCameraView>()!;
        var eye = view.Camera.Pose;
        var from = place + eye.Forward * ((eye.Position.Y - place.Y) / eye.Forward.Y);
        EntryPoint.Controllers.Get<ICamera>().SetPosition(view.CurrentPosition + from - eye.Position);
    }

    /// <summary>A point where a tap reaches a thing in the world, with nothing in front of it; null when there is none.</summary>
    private static Vector2? FreePointOn(SceneObject thing)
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
