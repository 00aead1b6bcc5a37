using System.Net;
using System.Net.Http.Headers;

namespace Velmora.Game;

/// <summary>Downloads that go on where they broke off.</summary>
public static partial class FileDownloader
{
    /// <summary>True when the file is complete; fails when the download breaks off once more, and keeps what has come.</summary>
    public static async Task<bool> DownloadDataContinuous(string url, string downloadLocation)
    {
        long total = await GetFileSizeAsync(url).ConfigureAwait(false);
        long present = File.Exists(downloadLocation) ? new FileInfo(downloadLocation).Length : -1;
        if (present >= total) return true;

        using var answer = await Ask(HttpMethod.Get, url, present > 0 ? new RangeHeaderValue(present, null) : null, default).ConfigureAwait(false);
        bool goesOn = answer.StatusCode == HttpStatusCode.PartialContent;
        using var file = new FileStream(downloadLocation, goesOn ? FileMode.Append : FileMode.Create, FileAccess.Write, FileShare.ReadWrite);
        await Read(answer, file, null, default).ConfigureAwait(false);
        return true;
    }
}
