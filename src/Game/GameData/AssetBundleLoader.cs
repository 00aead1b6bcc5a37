using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds assets in the packages of a location. All of them came with the game.</summary>
[Pending]
public static class AssetBundleLoader
{
    public static T? GetAsset<T>(string bundle, string asset) where T : class
    {
        var found = Resources.Find<T>(asset);
        if (found is null) Log.EmptyTraceLog($"CAN'T LOAD {asset} FROM {bundle}", JournalLevel.Error);
        return found;
    }

    /// <summary>Asks which packages there are.</summary>
    public static IEnumerator LoadBundleHashDataCoroutine()
    {
        yield break;
    }

    /// <summary>Whether everything is there that the player's tier needs.</summary>
    public static bool PrestigeBundlesReady(out IReadOnlyList<string> missing)
    {
        missing = [];
        return true;
    }

    /// <summary>In megabytes.</summary>
    public static float GetBundlesSize(IReadOnlyList<string> bundles) => 0;

    public static IEnumerator LoadBundlesCoroutine(IReadOnlyList<string> bundles, bool notifyProgress)
    {
        yield break;
    }

    public static void UnloadBundles() { }

    /// <summary>Opens those that a scene needs.</summary>
    public static void PreloadBundles(string scene) { }
}
