using System.Collections;
using System.Diagnostics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sees to it that the packages are on the device which the player's locations are made of, and finds assets in them.</summary>
public static class AssetBundleLoader
{
    /// <summary>The package that all cities need.</summary>
    public const string Common = "common_assets";

    public const string ServerBundleDataName = "serverBundleData.json";

    private const int Attempts = 3;

    /// <summary>Real seconds before the next try, where no player can ask for it.</summary>
    private const double Pause = 3;

    /// <summary>What each tier needs besides the needs of all lower ones.</summary>
    private static readonly (int Tier, IReadOnlyList<string> Bundles)[] RequiredBundles =
    [
        (2, [.. CityLocation.All.Select(static city => city.Bundle), Common]),
        (1, [CityLocation.All[0].Bundle, Common]),
    ];

    /// <summary>What the content host has, once <see cref="hashDataLoaded"/>.</summary>
    private static Dictionary<string, ServerBundleData> _serverBundles = null!;

    private static bool hashDataLoaded;

    /// <summary>Two at a time could want to write the same file.</summary>
    private static Task _lastDownload = null!;

    private static readonly Dictionary<string, Package?> LoadedBundles = [];

    static AssetBundleLoader()
    {
        Host.AddReset(nameof(AssetBundleLoader), Reset);
        Reset();
    }

    /// <summary>Each version of the game has a folder of its own on the content host.</summary>
    public static string ServerPath => $"{Platform.Device.Platform}/{Host.Version}";

    public static string GetUri(string fileName) => $"{FileDownloader.FilesServer}{ServerPath}/{fileName}";

    /// <summary>Ends when it is known what the content host has, or when the player can do without knowing.</summary>
    public static IEnumerator LoadBundleHashDataCoroutine()
    {
        while (!hashDataLoaded)
        {
            yield return LoadBundleHashData();
            if (!hashDataLoaded) yield return WaitForNetwork();
        }
    }

    /// <summary>Whether everything is there that the player's tier needs.</summary>
    public static bool PrestigeBundlesReady(out IReadOnlyList<string> bundlesToDownload)
    {
        bundlesToDownload = [.. GetRequiredBundlesId().Where(static id => !IsBundleDownloaded(id))];
        return bundlesToDownload.Count == 0;
    }

    /// <summary>In megabytes.</summary>
    public static float GetBundlesSize(IEnumerable<string> bundleIds) => bundleIds.Sum(static id => _serverBundles.GetValueOrDefault(id)?.Size ?? 0);

    /// <summary>Fetches packages one after the other. Ends when the game can be played with all of them.</summary>
    /// <param name="notifyProgress">Shows on the loading screen how far it is.</param>
    public static IEnumerator LoadBundlesCoroutine(IReadOnlyList<string> bundleIds, bool notifyProgress)
    {
        yield return _lastDownload;
        string[] missing = [.. bundleIds.Where(static id => !IsBundleDownloaded(id))];
        for (int i = 0; i < missing.Length; i++)
        {
            int count = i;
            yield return LoadBundle(missing[i], progress =>
            {
                if (notifyProgress) LoadCanvas.SetLoadProgress(count, missing.Length, progress);
            });
        }
    }

    /// <summary>The package is ready for use, and the content host has no newer one.</summary>
    private static bool IsBundleDownloaded(string bundleId) => CompareBundleHash(bundleId) && LocalBundles.IsRecompressed(bundleId);

    private static bool CompareBundleHash(string bundleId)
    {
        if (_serverBundles.TryGetValue(bundleId, out var server)) return LocalBundles.HashOf(bundleId) == server.HashString;
        Journal.Milestone($"NO SERVER HASH CORRESPONDING TO {bundleId} \n Proceeding as if hashes were equal");
        return true;
    }

    private static IEnumerable<string> GetRequiredBundlesId()
    {
        using var db = new DataBaseController(CityEventType.None);
        int tier = db.GetValue("prestige.current_tier", 1, SaveType.CityIndependent);
        return RequiredBundles.Where(required => required.Tier <= tier).SelectMany(static required => required.Bundles).Distinct();
    }

    /// <summary>Where the packages on the device suffice, the list has little time to come.</summary>
    private static async Task LoadBundleHashData()
    {
        bool canPlay = GetRequiredBundlesId().All(LocalBundles.IsUsable);
        await (canPlay ? FileDownloader.WaitBriefly(FetchServerBundles()) : FetchServerBundles());
        if (hashDataLoaded || !canPlay) return;
        Journal.Error("NO LIST OF BUNDLES, THOSE ON THE DEVICE STAY");
        hashDataLoaded = true;
    }

    private static async Task FetchServerBundles()
    {
        for (int attempt = 1; attempt <= Attempts && !hashDataLoaded; attempt++)
        {
            Journal.Milestone($"DownloadAttempt:{attempt}");
            byte[] list = await FileDownloader.DownloadFileAsync(GetUri(ServerBundleDataName));
            if (list.Length > 0) ReadServerBundles(list);
        }
    }

    /// <summary>A list that cannot be read is none: the packages on the device stay.</summary>
    private static void ReadServerBundles(byte[] list)
    {
        foreach (var bundle in BundleJson.Read<ServerBundleData[]>(list) ?? []) _serverBundles[bundle.BundleID] = bundle;
        hashDataLoaded = true;
    }

    /// <summary>Goes on until the package is there, unless there is an old one.</summary>
    private static IEnumerator LoadBundle(string bundleId, Action<float> onProgress)
    {
        var watch = Stopwatch.StartNew();
        ReportUpload(bundleId, "start");
        while (true)
        {
            using var download = new BundleDownload(bundleId, _serverBundles.GetValueOrDefault(bundleId)?.HashString);
            _lastDownload = download.Success;
            for (; !download.Success.IsCompleted; onProgress(download.Progress))
            {
                bool holdsUpTheGame = download.Silence > FileDownloader.PlayersPatience && LocalBundles.IsUsable(bundleId);
                if (holdsUpTheGame || !InternetConnectionChecker.CheckConnection()) download.Stop();
                yield return null;
            }
            if (download.Success.Result) break;
            if (LocalBundles.IsUsable(bundleId))
            {
                Journal.Error($"NO NEW {bundleId}, THE ONE ON THE DEVICE STAYS");
                yield break;
            }
            yield return WaitForNetwork();
            Journal.Error($"LOAD FAILED,  Start loading {bundleId} from the beginning");
        }
        Journal.Milestone($"Loading bundle {bundleId} is finished");
        ReportUpload(bundleId, "ready", watch.Elapsed.Seconds);
    }

    private static IEnumerator WaitForNetwork()
    {
        if (LoadCanvas.Instance is { } canvas) yield return InternetConnectionChecker.OpenNoInternetWindow(canvas);
        else yield return Wait.RealSeconds(Pause);
    }

    /// <param name="seconds">Without whole minutes.</param>
    private static void ReportUpload(string bundleId, string stage, int? seconds = null)
    {
        var sent = new AttributionEvent(AnalyticsController.AdjustTokens["bundles upload"].Token) { ["bundle_name"] = bundleId, ["stage"] = stage };
        if (seconds is { } time) sent["time"] = $"{time}";
        Platform.Attribution.Track(sent);
        AnalyticsController.EventLog(sent);
    }

    private static void Reset()
    {
        LoadedBundles.Clear();
        _serverBundles = [];
        hashDataLoaded = false;
        _lastDownload = Task.CompletedTask;
    }

    // ---------- the packages in memory ----------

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
        var bundle = Packages.Loaded.FirstOrDefault(loaded => loaded.Name.Contains(bundleId, StringComparison.Ordinal))
            ?? LoadBundleFromPath(bundleId);
        if (bundle is null) Journal.Error($"UNABLE TO LOAD BUNDLE {bundleId}");
        else LoadedBundles[bundleId] = bundle;
        return bundle;
    }

    /// <summary>In the place of a damaged package comes the one that the game shipped with.</summary>
    private static Package? LoadBundleFromPath(string bundleId)
    {
        if (!File.Exists(LocalBundles.SourceOf(bundleId))) return null;
        if (Packages.Load(LocalBundles.SourceOf(bundleId)) is { } bundle) return bundle;
        LocalBundles.Remove(bundleId);
        LocalBundles.InstallShipped();
        return LocalBundles.IsUsable(bundleId) ? Packages.Load(LocalBundles.SourceOf(bundleId)) : null;
    }
}
