/*
 * Answers a tour's questions inside the game's process. StartupHook passes each question to
 * Answer, on the game's own loop except for Topic.Rest, and writes the result back as JSON. Find
 * turns a path of names into an object, and Place turns that into a box in window pixels, which
 * the tour uses to aim its mouse.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The eyes of a tour: tells from within the game what a player would see.</summary>
internal static class Insider
{
    /// <summary>
    /// Speed and Music are assignments whose new value serves as the answer.
    /// </summary>
    public static object? Answer(Question question) => question.Topic switch
    {
        Topic.Place => Find(question.Detail.Split('/')) is { } found ? Place(found) : null,
        Topic.Mouse => InPixels(Touches.Pointer),
        Topic.Size => InPixels(new Vector2(Screen.Width, 0)),
        Topic.Texts => Scenes.All<TextLabel>().Select(label => label.Text),
        Topic.Windows => ViewHolder.GetView<PanelHolder>()!.Panels.Select(window => window.GetType().Name),
        Topic.Rest => Host.Suspended,
        Topic.Speed => Clock.Scale = double.Parse(question.Detail, CultureInfo.InvariantCulture),
        Topic.Music => EntryPoint.DirectInjectNow<Knobs>().Audio.MusicVolume = float.Parse(question.Detail, CultureInfo.InvariantCulture),
        _ => throw new ArgumentOutOfRangeException(nameof(question)),
    };

    /// <summary>Each name is somewhere below the last: a component's, an object's, a text itself or its key.</summary>
    private static SceneObject? Find(string[] path)
    {
        // The first match wins at each step, with no way back to try another, so a name that
        // occurs twice needs a longer path.
        var found = Scenes.All<Component>().FirstOrDefault(part => IsCalled(part, path[0]))?.Object;
        foreach (string name in path.Skip(1)) found = found?.GetAllBelow<Component>().FirstOrDefault(part => IsCalled(part, name))?.Object;
        return found;
    }

    private static bool IsCalled(Component part, string name) => part.GetType().Name == name || part.Object.Name == name
        || (part as TextLabel)?.Text == name || (part as TextLocalizationComponent)?.LocalizationKey == name;

    /// <summary>A thing in the world is a point: the middle of what takes its taps.</summary>
    private static Box Place(SceneObject found)
    {
        if (found.Pose is UiRect rect)
        {
            // Turning y over swaps low and high, hence Min and Max. With height 100 and scale 2,
            // (10, 20) and (30, 60) become (20, 160) and (60, 80), so the box runs from (20, 80)
            // to (60, 160).
            var (one, other) = (InPixels(rect.ToScreen(rect.Low)), InPixels(rect.ToScreen(rect.High)));
            return new Box(Vector2.Min(one, other), Vector2.Max(one, other));
        }
        var seen = ViewHolder.GetView<MainCameraView>()!.Camera.ToScreen(Vector3.Transform(found.Get<Collider>()!.Centre, found.Pose.LocalToWorld));
        var point = InPixels(new Vector2(seen.X, seen.Y));
        return new Box(point, point);
    }

    /// <summary>
    /// Turns y from upwards to downwards, so (Width, 0) yields the window's full size. Rounding
    /// lets the tour compare positions with whole pixels.
    /// </summary>
    private static Vector2 InPixels(Vector2 onScreen) => Vector2.Round(new Vector2(onScreen.X, Screen.Height - onScreen.Y) * Screen.PixelScale);

    private sealed class Knobs
    {
        [Inject] public IAudioController Audio { get; private set; } = null!;
    }
}
