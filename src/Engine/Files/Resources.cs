namespace Velmora.Engine;

/// <summary>
/// What came with the game, by path and type. Templates and other assets are made by a function at their first use and then kept;
/// data lie as files in the content folder.
/// </summary>
public static class Resources
{
    private const string DataEnding = ".bytes";

    private static readonly Dictionary<string, Lazy<object>> Assets = [];

    /// <summary>A template is never live: show copies of it.</summary>
    public static void Add(string path, Func<object> make) => Assets[path] = new Lazy<object>(make, LazyThreadSafetyMode.None);

    /// <summary>None when there is nothing of that type. A component is found on its template.</summary>
    public static T? Find<T>(string path) where T : class
    {
        if (Assets.TryGetValue(path, out var asset)) return As<T>(asset.Value);
        string file = Path.Combine(Host.ContentFolder, path + DataEnding);
        return typeof(T) == typeof(byte[]) && File.Exists(file) ? File.ReadAllBytes(file) as T : null;
    }

    internal static T? As<T>(object? asset) where T : class => asset as T ?? (asset as SceneObject)?.Get<T>();

    internal static void Reset() => Assets.Clear();
}
