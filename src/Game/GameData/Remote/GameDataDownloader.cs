/*
 * Brings the game data in the cache folder up to date from the content host.
 * TryLoadRemoteGameDataBytesTask takes the names in order: TryDownloadFile fetches each file and
 * test-reads it, and Write stores it before the next one is asked for. The first failure ends the
 * run, so GameDataBase.ResetLoadedType is reached only after every file is written.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fetches the newest game data, once in a run.</summary>
public static class GameDataDownloader
{
    private const int Attempts = 3;

    private static bool _isDownloading;

    static GameDataDownloader() => Host.AddReset(nameof(GameDataDownloader), static () => _isDownloading = false);

    /// <summary>Ends when all files are there or one of them cannot be had. What came before that one stays.</summary>
    public static async Task TryLoadRemoteGameDataBytesTask(IEnumerable<string> filenames)
    {
        if (_isDownloading) return;
        // Set before the network check and cleared only by the host's reset, so a call that finds
        // no network also uses up the one run.
        _isDownloading = true;
        if (!Platform.Network.IsReachable)
        {
            Journal.Error("LOAD GAME DATA FILES FAILED: NO INTERNET");
            return;
        }
        foreach (string name in filenames)
        {
            byte[] data = await TryDownloadFile(name, Attempts);
            if (data.Length == 0) return;
            if (!WholeFile.Try(() => Write(name, data))) return;
        }
        GameDataBase.ResetLoadedType();
        Journal.Milestone("GD SAVED TO CACHE");
    }

    /// <summary>Empty when there is no such file, or none that holds game data.</summary>
    public static async Task<byte[]> TryDownloadFile(string filename, int attempts)
    {
        for (int attempt = 1; attempt <= attempts; attempt++)
        {
            Journal.Milestone($"LOAD {filename} ATTEMPT {attempt}");
            byte[] data = await FileDownloader.DownloadFileAsync(AssetBundleLoader.GetUri($"data/{filename}.bytes"));
            // Data that arrives but cannot be read uses up an attempt just as an empty answer
            // does.
            if (data.Length > 0 && IsReadable(filename, data)) return data;
        }
        Journal.Error($"LOAD {filename} FAILED: DOWNLOAD ERROR");
        return [];
    }

    private static bool IsReadable(string filename, byte[] data) => filename switch
    {
        GameDataBase.LoadGameDataID => GameDataBase.LoadFromBytes<LoadGameData>(data) is not null,
        GameDataBase.LocalizationDataID => GameDataBase.LoadFromBytes<LocalizationGameData>(data) is not null,
        _ => GameDataBase.LoadFromBytes<GameData>(data) is not null,
    };

    private static void Write(string filename, byte[] data)
    {
        // The file name is joined on without a separator, so the folder has to end in one.
        string folder = GameDataBase.CacheFolder!;
        Directory.CreateDirectory(folder);
        WholeFile.Write($"{folder}{filename}.bytes", data);
    }
}
