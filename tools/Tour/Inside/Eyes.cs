using System.Numerics;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Tour;

/// <summary>Tells from within the game what a player would see, in the pixels of its window.</summary>
internal static class Eyes
{
    public static Vector2 Mouse() => InPixels(Touches.Pointer);

    public static Vector2 Size() => InPixels(new Vector2(Screen.Width, 0));

    /// <summary>The top window does not wait for its pictures any more.</summary>
    public static bool IsWindowShown() => ViewHolder.CurrentPanel?.Get<CanvasGroup>() is not { IsReady: false };

    public static string[] AllTexts() => [.. Scenes.All<TextLabel>().Select(static label => label.Text)];

    public static string[] Texts(string path) => Sight.Find(path) is { } found ? Sight.TextsOf(found) : [];

    /// <summary>Every widget that a click would reach now, with what is written on it.</summary>
    public static string[] Widgets() =>
    [
        .. from widget in Scenes.All<Widget>()
           where Sight.CoverOf(widget.Object) is null
           let classes = widget.Object.Components.Select(static part => part.GetType().Name)
           select $"{Sight.PathOf(widget.Object)} ({string.Join(", ", classes)}) {string.Join(" | ", Sight.TextsOf(widget.Object))}",
    ];

    /// <summary>A thing in the world is a point: the middle of what takes its taps.</summary>
    public static Box? Place(string path)
    {
        if (Sight.Find(path) is not { } found) return null;
        if (found.Pose is not UiRect rect) return new Box(InPixels(Sight.PointOf(found)), InPixels(Sight.PointOf(found)));
        var (one, other) = (InPixels(rect.ToScreen(rect.Low)), InPixels(rect.ToScreen(rect.High)));
        return new Box(Vector2.Min(one, other), Vector2.Max(one, other));
    }

    public static Reach ToClick(string path) => Aim.AtWidget(path, [.. Sight.FindAll(path)]).InWindow();

    public static Reach ToTap(string path) => (Sight.Find(path) is { } thing ? Aim.AtThing(thing) : Reach.Missing(path)).InWindow();

    private static Reach InWindow(this Reach reach) => reach with { Point = InPixels(reach.Point) };

    private static Vector2 InPixels(Vector2 onScreen) => Vector2.Round(new Vector2(onScreen.X, Screen.Height - onScreen.Y) * Screen.PixelScale);
}
