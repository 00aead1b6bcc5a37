using System.Text.Json;

namespace Velmora.Engine;

/// <summary>Archives of assets that come from outside, and the functions that build their templates.</summary>
public static class Packages
{
    private static readonly List<Package> LoadedList = [];
    private static readonly Dictionary<string, Func<JsonElement, SceneObject>> Builders = [];

    public static IReadOnlyList<Package> Loaded => LoadedList;

    /// <summary>Names the function that makes templates from settings of a package.</summary>
    public static void AddBuilder<TSettings>(string name, Func<TSettings, SceneObject> build) =>
        Builders[name] = settings => build(settings.Deserialize<TSettings>(JsonSerializerOptions.Web)!);

    /// <summary>None when the file is missing or is no package.</summary>
    public static Package? Load(string file)
    {
        try
        {
            var package = new Package(Path.GetFileName(file), File.ReadAllBytes(file));
            LoadedList.Add(package);
            return package;
        }
        catch (Exception reason) when (reason is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Journal.Error($"The package {file} could not be loaded: {reason.Message}");
            return null;
        }
    }

    /// <summary>Objects made from them stay.</summary>
    public static void UnloadAll()
    {
        foreach (var package in LoadedList) package.Unloaded = true;
        LoadedList.Clear();
    }

    /// <summary>Rewrites a package without compression on another thread, so that it loads faster; both paths may be the same.</summary>
    public static PackageConversion Convert(string from, string to) => new(from, to);

    internal static Func<JsonElement, SceneObject> BuilderOf(string name) => Builders[name];

    internal static void Reset()
    {
        UnloadAll();
        Builders.Clear();
    }
}
