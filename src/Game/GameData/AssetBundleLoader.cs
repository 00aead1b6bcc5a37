using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds assets in the packages of a location. All of them came with the game.</summary>
public static class AssetBundleLoader
{
    public static T? GetAsset<T>(string bundle, string asset) where T : class
    {
        var found = Resources.Find<T>(asset);
        if (found is null) Log.EmptyTraceLog($"CAN'T LOAD {asset} FROM {bundle}", JournalLevel.Error);
        return found;
    }
}
