using System.Globalization;
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// What a player sees of the running game. Things are named by a path such as "PrestigeWindow/close": each name lies somewhere below the
/// last and is that of a component's class, of an object, a text itself or its key. "row#2" is the second thing of that name.
/// </summary>
public static class Sight
{
    /// <summary>A window is open, or its backdrop has not gone yet.</summary>
    public static bool IsWorldCovered => ViewHolder.CurrentPanel is not null || PanelBase.DarkBackground is { Object.ActiveSelf: true };

    /// <summary>Null while nothing of that name is switched on.</summary>
    public static SceneObject? Find(string path) => FindAll(path).FirstOrDefault();

    public static IEnumerable<SceneObject> FindAll(string path)
    {
        return Among(Downwards(Scenes.Roots), path.Split('/')).Distinct();
    }

    /// <summary>Those that are shown on a thing and below it.</summary>
    public static string[] TextsOf(SceneObject thing) => [.. thing.GetAllBelow<TextLabel>().Select(static label => label.Text)];

    /// <summary>The middle of a widget, or of what takes the taps on a thing in the world, in virtual pixels.</summary>
    public static Vector2 PointOf(SceneObject thing) =>
        thing.Pose is UiRect ? TestHost.PointOf(thing) : ViewHolder.GetView<MainCameraView>()!.Camera.ToScreen(PlaceOf(thing)).AsVector2();

    /// <summary>The middle of what takes the taps on a thing in the world.</summary>
    public static Vector3 PlaceOf(SceneObject thing)
    {
        var collider = ColliderOf(thing);
        return Vector3.Transform(collider.Centre, collider.Pose.LocalToWorld);
    }

    /// <summary>What a click on the middle of a widget would reach instead of it; null when it is the widget's.</summary>
    public static string? CoverOf(SceneObject widget)
    {
        var point = PointOf(widget);
        if (point != Vector2.Clamp(point, Vector2.Zero, Screen.Size)) return "the edge of the screen";
        if (Pointer.HitAll(point) is not [var front, ..]) return "nothing";
        bool isReached = Upwards(front).Contains(widget) || TakerOf(front) is { } taker && taker == TakerOf(widget);
        return isReached ? null : PathOf(front);
    }

    public static string PathOf(SceneObject thing) => string.Join('/', Upwards(thing).Reverse().Select(static at => at.Name));

    /// <summary>Quicker than a path, since only that view is searched.</summary>
    internal static SceneObject? ButtonOn(Component? view, string name) =>
        view?.Object.GetAllBelow<Button>().FirstOrDefault(button => button.Object.Name == name)?.Object;

    /// <summary>What takes the taps on a thing in the world: a part of it, or what it is a part of.</summary>
    internal static Collider ColliderOf(SceneObject thing) =>
        thing.GetBelow<Collider>() ?? thing.GetAbove<Collider>() ?? throw new InvalidOperationException($"Nothing takes taps on {PathOf(thing)}.");

    /// <summary>The thing and all that it lies in.</summary>
    internal static IEnumerable<SceneObject> Upwards(SceneObject thing)
    {
        for (var at = thing; at is not null; at = at.Parent) yield return at;
    }

    private static Vector2 AsVector2(this Vector3 point) => new(point.X, point.Y);

    private static SceneObject? TakerOf(SceneObject thing) =>
        Upwards(thing).FirstOrDefault(static at => at.Get<IPressHandler>() is not null || at.Get<IClickHandler>() is not null);

    /// <summary>A name may itself hold a stroke, as the keys of texts with values do.</summary>
    private static IEnumerable<SceneObject> Among(List<SceneObject> things, string[] names) =>
        from length in Enumerable.Range(1, names.Length)
        from found in Called(things, string.Join('/', names[..length]))
        from thing in length == names.Length ? [found] : Among(Downwards([found]), names[length..])
        select thing;

    /// <summary>All that is switched on, depth first.</summary>
    private static List<SceneObject> Downwards(IEnumerable<SceneObject> tops)
    {
        var found = new List<SceneObject>();
        foreach (var top in tops) Add(top);
        return found;

        void Add(SceneObject thing)
        {
            if (!thing.ActiveSelf || thing.Get<CanvasGroup>() is { IsAwaited: true }) return;
            found.Add(thing);
            for (int i = 0; i < thing.Children.Count; i++) Add(thing.Children[i]);
        }
    }

    private static IEnumerable<SceneObject> Called(List<SceneObject> things, string name)
    {
        if (name.Split('#') is [var plain, var digits] && int.TryParse(digits, CultureInfo.InvariantCulture, out int number))
            return Called(things, plain).Skip(number - 1).Take(1);
        return things.Where(thing => thing.Name == name || thing.Components.Any(part => IsCalled(part, name)));
    }

    private static bool IsCalled(Component part, string name) =>
        part.GetType().Name == name || (part as TextLabel)?.Text == name || (part as TextLocalizationComponent)?.LocalizationKey == name;
}
