using System.Globalization;
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

/// <summary>
/// Lies inside the running game while a tour drives it, and tells where things are: each line it reads is a path of names, each line it
/// writes a rectangle of the window's pixels, or nothing while there is no such thing to see. The runtime starts it.
/// </summary>
internal static class StartupHook
{
    public static void Initialize() => new Thread(Answer) { IsBackground = true }.Start();

    /// <summary>Every answer costs a frame, so whatever the player did before it has arrived. The game doesn't outlive its tour.</summary>
    private static void Answer()
    {
        while (Console.ReadLine() is { } path) Host.Post(() => Console.WriteLine(Find(path.Split('/')) is { } found ? Place(found) : ""));
        Host.Quit();
    }

    /// <summary>Each name is somewhere below the last: a component's, an object's, or a text itself.</summary>
    private static SceneObject? Find(string[] path)
    {
        var found = Scenes.All<Component>().FirstOrDefault(part => IsCalled(part, path[0]))?.Object;
        foreach (string name in path.Skip(1)) found = found?.GetAllBelow<Component>().FirstOrDefault(part => IsCalled(part, name))?.Object;
        return found;
    }

    private static bool IsCalled(Component part, string name) =>
        part.GetType().Name == name || part.Object.Name == name || (part is TextLabel label && label.Text == name);

    private static string Place(SceneObject found)
    {
        var (low, high) = found.Pose is UiRect rect ? (rect.ToScreen(rect.Low), rect.ToScreen(rect.High)) : (InWorld(found), InWorld(found));
        float[] edges = [low.X, Screen.Height - high.Y, high.X, Screen.Height - low.Y];
        return string.Join(' ', edges.Select(edge => (edge * Screen.PixelScale).ToString(CultureInfo.InvariantCulture)));
    }

    private static Vector2 InWorld(SceneObject found)
    {
        var seen = ViewHolder.GetView<MainCameraView>()!.Camera.ToScreen(found.Pose.Position);
        return new Vector2(seen.X, seen.Y);
    }
}
