using System.Net.Http.Headers;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fetches files from the content host: small ones whole, large ones in several parts at once.</summary>
public static class FileDownloader
{
    /// <summary>More bytes are taken from no server, whatever it says.</summary>
    private const int LargestFile = 1 << 26;

    private const int ChunkSize = 8192;

    /// <summary>The longest that the download of one file may take.</summary>
    private static readonly TimeSpan TimeLimit = TimeSpan.FromMinutes(5);

    private static HttpClient? _client;

    static FileDownloader()
    {
        Host.AddReset(nameof(FileDownloader), Reset);
        Reset();
    }

    /// <summary>Where the content host is; ends with a slash.</summary>
    public static string FilesServer { get; set; } = null!;

    /// <summary>How long a server may take to begin its answer, and for each chunk of it.</summary>
    public static TimeSpan Patience { get; set; }

    /// <summary>How long a player who has all that the game needs is kept waiting for something newer.</summary>
    public static TimeSpan PlayersPatience { get; set; }

    private static HttpClient Client => _client ??= new HttpClient(Platform.Web, disposeHandler: false) { Timeout = Patience };

    /// <summary>Ends with the download, or when the player has waited enough; the download goes on then.</summary>
    public static Task WaitBriefly(Task download) => Task.WhenAny(download, Task.Delay(PlayersPatience));

    /// <summary>Empty when the file cannot be had.</summary>
    public static async Task<byte[]> DownloadFileAsync(string uri)
    {
        try
        {
            using var limit = new CancellationTokenSource(TimeLimit);
            var file = new MemoryStream();
            using var answer = await Ask(HttpMethod.Get, uri, null, limit.Token).ConfigureAwait(false);
            await Read(answer, file, null, limit.Token).ConfigureAwait(false);
            return file.ToArray();
        }
        catch (Exception error)
        {
            Journal.Error($"ERROR DOWNLOADING FROM {uri} (async):\r\n{error}");
            return [];
        }
    }

    /// <summary>Fetches one part for each listener, who hears of it from 0 to 1. Fails when any part does.</summary>
    public static async Task<byte[]> DownloadFileInPartsAsync(
        string uri, IReadOnlyList<IProgress<float>> progresses, CancellationToken stop = default)
    {
        long total = await GetFileSizeAsync(uri, stop).ConfigureAwait(false);
        if (total > LargestFile) throw new InvalidDataException($"{uri} has {total} bytes, which are too many.");

        byte[] file = new byte[total];
        int last = progresses.Count - 1, length = file.Length / progresses.Count;
        await Task.WhenAll(progresses.Select((progress, i) =>
            DownloadPartAsync(uri, file, i * length, i == last ? file.Length : (i + 1) * length, progress, stop))).ConfigureAwait(false);
        return file;
    }

    /// <summary>In bytes. Fails when the server does not tell.</summary>
    private static async Task<long> GetFileSizeAsync(string uri, CancellationToken stop)
    {
        using var answer = await Ask(HttpMethod.Head, uri, null, stop).ConfigureAwait(false);
        return answer.Content.Headers.ContentLength ?? throw new InvalidDataException("Error getting bundle size");
    }

    /// <summary>Fails when the server sends more or less than what lies between the two places.</summary>
    private static async Task DownloadPartAsync(string uri, byte[] file, int start, int end, IProgress<float> progress, CancellationToken stop)
    {
        var part = new MemoryStream(file, start, end - start);
        using var answer = await Ask(HttpMethod.Get, uri, new RangeHeaderValue(start, end - 1), stop).ConfigureAwait(false);
        await Read(answer, part, progress, stop).ConfigureAwait(false);
        if (part.Position < part.Length) throw new EndOfStreamException($"{uri} ended {part.Length - part.Position} bytes early.");
    }

    /// <summary>Returns when the answer begins. Fails when it is no file.</summary>
    private static async Task<HttpResponseMessage> Ask(HttpMethod method, string uri, RangeHeaderValue? range, CancellationToken stop)
    {
        var request = new HttpRequestMessage(method, uri) { Headers = { Range = range } };
        var answer = await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop).ConfigureAwait(false);
        return answer.EnsureSuccessStatusCode();
    }

    /// <param name="progress">Hears how much of the room in <paramref name="to"/> is filled.</param>
    private static async Task Read(HttpResponseMessage answer, Stream to, IProgress<float>? progress, CancellationToken stop)
    {
        using var body = await answer.Content.ReadAsStreamAsync(stop).ConfigureAwait(false);
        byte[] chunk = new byte[ChunkSize];
        while (await ReadChunk() is > 0 and var read)
        {
            if (to.Position + read > LargestFile) throw new InvalidDataException("The file does not end.");
            to.Write(chunk, 0, read);
            progress?.Report(to.Position / (float)to.Length);
        }

        Task<int> ReadChunk() => body.ReadAtLeastAsync(chunk, ChunkSize, throwOnEndOfStream: false, stop).AsTask().WaitAsync(Patience, stop);
    }

    private static void Reset()
    {
        _client = null;
        FilesServer = ShippedContent.Address;
        Patience = TimeLimit;
        PlayersPatience = TimeSpan.FromSeconds(5);
    }
}
