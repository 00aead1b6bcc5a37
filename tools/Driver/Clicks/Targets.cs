using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>A point of the screen, and what was aimed at there.</summary>
internal readonly record struct Target(Vector2 Point, string What)
{
    public override string ToString() => $"{What} at {Point.X:0}, {Point.Y:0}";
}

/// <summary>Chooses where the next act goes: mostly to a widget within reach, rather to one that was seldom used, and sometimes anywhere.</summary>
internal sealed class Targets(Random chance)
{
    private const double ShareOfAnywhere = .08, ShareOfWorld = .3;

    private readonly Dictionary<SceneObject, int> _uses = [];
    private Collider[] _things = [];

    /// <summary>No widget was within reach the last time, as during a show.</summary>
    public bool FoundNothing { get; private set; }

    public Target Next()
    {
        if (chance.NextDouble() < ShareOfAnywhere) return Anywhere();
        bool isWorldFree = !QuietMoment.IsPlayerBusy && !QuietMoment.IsRewardShowing && EntryPoint.GameLoaded;
        var target = (isWorldFree && chance.NextDouble() < ShareOfWorld ? Thing() : null) ?? Widget();
        FoundNothing = target is null;
        return target ?? Anywhere();
    }

    public Target Anywhere() => new(new Vector2(chance.NextSingle(), chance.NextSingle()) * Screen.Size, "anywhere");

    /// <summary>Searching the whole world takes long, so it is done once for a stretch.</summary>
    public void LookAround() => _things = Array.FindAll(Scenes.All<Collider>(), static thing => thing.Object.Layer >= TapLayer.Field);

    private static bool IsOnScreen(SceneObject thing) =>
        Sight.PointOf(thing) is var point && point == Vector2.Clamp(point, Vector2.Zero, Screen.Size);

    private Target? Thing()
    {
        if (ViewHolder.GetView<MainCameraView>() is null) return null;
        chance.Shuffle(_things);
        var thing = Array.Find(_things, static thing => thing.Exists() && thing.Object.ActiveInScene && IsOnScreen(thing.Object));
        return thing is null ? null : new Target(Sight.PointOf(thing.Object), Sight.PathOf(thing.Object));
    }

    /// <summary>Tries a few. Where one is covered, the next is taken from the window or canvas that covers it.</summary>
    private Target? Widget()
    {
        const int Tries = 4;
        if (Pupil.AwaitedWidget() is { } awaited && chance.Next(3) == 0) return Use(awaited);
        var widgets = ViewHolder.CurrentPanel is { } window ? WidgetsOn([window.Object]) : WidgetsOn(Canvases());
        for (int tries = 0; tries < Tries && widgets.Count > 0; tries++)
        {
            var widget = LessUsed(widgets[chance.Next(widgets.Count)], widgets[chance.Next(widgets.Count)]);
            if (IsPassedOver(widget) || Pointer.HitAll(TestHost.PointOf(widget)) is not [var front, ..]) continue;
            if (Sight.Upwards(front).Contains(widget)) return Use(widget);
            var owner = front.GetAbove<PanelBase>()?.Object ?? front.GetAbove<Canvas>()!.Object;
            if (!Sight.Upwards(widget).Contains(owner) && WidgetsOn([owner]) is [_, ..] nearer) widgets = nearer;
        }
        return null;
    }

    private static IEnumerable<SceneObject> Canvases() =>
        Scenes.Loaded.SelectMany(static scene => scene.Roots).Where(static root => root.Pose is UiRect);

    private static List<SceneObject> WidgetsOn(IEnumerable<SceneObject> roots) =>
        [.. roots.SelectMany(static root => root.GetAllBelow<IPressHandler>()).Select(static widget => ((Component)widget).Object).Where(IsOnScreen)];

    /// <summary>The way out of a place is seldom taken, or most of the time would go into changing scenes.</summary>
    private bool IsPassedOver(SceneObject widget) =>
        (widget.GetAbove<LeaveEventButton>() is not null || widget.GetAbove<GoHomeButton>() is not null) && chance.Next(10) > 0;

    private SceneObject LessUsed(SceneObject one, SceneObject other) => _uses.GetValueOrDefault(one) <= _uses.GetValueOrDefault(other) ? one : other;

    private Target Use(SceneObject widget)
    {
        _uses[widget] = _uses.GetValueOrDefault(widget) + 1;
        return new Target(TestHost.PointOf(widget), Sight.PathOf(widget));
    }
}
