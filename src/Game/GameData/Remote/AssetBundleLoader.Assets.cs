using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The packages in memory.</summary>
public static partial class AssetBundleLoader
{
    private static readonly Dictionary<string, Package?> LoadedBundles = [];

    /// <summary>Loads what all scenes need and, when one is named, the location of that scene.</summary>
    public static void PreloadBundles(string targetScene = "")
    {
        Preload(Common);
        foreach (var location in CityLocation.All.Where(city => city.Scenes.Contains(targetScene))) Preload(location.Bundle);
    }

    /// <summary>Objects that were made from them stay.</summary>
    public static void UnloadBundles()
    {
        Packages.UnloadAll();
        LoadedBundles.Clear();
    }

    /// <summary>None when the package or the asset is missing.</summary>
    public static T? GetAsset<T>(string bundleId, string assetId) where T : class
    {
        PreloadBundles();
        if (GetAssetBundle(bundleId) is not { } bundle)
        {
            Journal.Error($"CAN'T LOAD BUNDLE {bundleId}");
            return null;
        }
        var found = bundle.Find<T>(assetId);
        if (found is null) Journal.Error($"CAN'T LOAD {assetId} FROM {bundleId}");
        return found;
    }

    private static void Preload(string bundleId)
    {
        if (!LoadedBundles.ContainsKey(bundleId) && IsBundleDownloaded(bundleId)) LoadedBundles[bundleId] = LoadBundleFromPath(bundleId);
    }

    /// <summary>An old package is better than none. Among those in memory a part of the name is enough.</summary>
    private static Package? GetAssetBundle(string bundleId)
    {
        if (LoadedBundles.TryGetValue(bundleId, out var known)) return known;
        var bundle = Packages.Loaded.FirstOrDefault(loaded => loaded.Name.Contains(bundleId, StringComparison.Ordinal)) ?? LoadBundleFromPath(bundleId);
        if (bundle is null) Journal.Error($"UNABLE TO LOAD BUNDLE {bundleId}");
        else LoadedBundles[bundleId] = bundle;
        return bundle;
    }

    private static Package? LoadBundleFromPath(string bundleId)
    {
        string path = LocalBundles.PathOf(bundleId);
        if (!File.Exists(path)) return null;
        var bundle = Packages.Load(path);
        if (bundle is null) LocalBundles.Remove(bundleId);
        return bundle;
    }
}
