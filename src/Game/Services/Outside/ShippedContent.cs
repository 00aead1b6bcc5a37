/*
 * Serves files from a local folder to an HttpClient for requests below one address, and passes the
 * rest to the inner handler. Answer finds the file and responds with 404, the whole stream or,
 * through Limit, a single range. The work runs on the thread pool, as its file calls block.
 */
using System.Net;
using System.Net.Http.Headers;

namespace Velmora.Game;

/// <summary>
/// Answers requests for one address from a folder, as a web server would: whole files, their sizes and ranges of their bytes. All
/// other requests go on their way.
/// </summary>
public sealed class ShippedContent(Uri address, string folder, HttpMessageHandler others) : DelegatingHandler(others)
{
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        address.IsBaseOf(request.RequestUri!) ? Task.Run(() => Answer(request), cancellationToken) : base.SendAsync(request, cancellationToken);

    private HttpResponseMessage Answer(HttpRequestMessage request)
    {
        if (Find(request.RequestUri!) is not { } file) return new HttpResponseMessage(HttpStatusCode.NotFound) { RequestMessage = request };
        // A whole file is streamed after this method has returned, so the stream stays open and
        // belongs to the response, which closes it when disposed.
        var stream = File.OpenRead(file);
        var answer = new HttpResponseMessage { RequestMessage = request, Content = new StreamContent(stream) };
        if (request.Method == HttpMethod.Head) answer.Content.Headers.ContentLength = stream.Length;
        else if (request.Headers.Range?.Ranges.SingleOrDefault() is { } range) Limit(answer, stream, range);
        return answer;
    }

    /// <summary>Nothing outside the folder, whatever the address says.</summary>
    private string? Find(Uri asked)
    {
        // The separator at the end keeps out neighbours: with the folder /data/web, a path
        // /data/web2/a does not start with /data/web/.
        string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        string file = Path.GetFullPath(Path.Combine(root, Uri.UnescapeDataString(address.MakeRelativeUri(asked).ToString())));
        return file.StartsWith(root, StringComparison.Ordinal) && File.Exists(file) ? file : null;
    }

    private static void Limit(HttpResponseMessage answer, FileStream stream, RangeItemHeaderValue range)
    {
        // Both ends are inclusive. Of 1000 bytes, 200-299 gives 200 to 299, 990- gives 990 to 999,
        // and -100, the last hundred, gives 900 to 999. A start of 1000 lies beyond the end 999
        // and is refused.
        long length = stream.Length, from = range.From ?? length - range.To!.Value, to = range.From is null ? length - 1 : Math.Min(range.To ?? length, length - 1);
        if (from < 0 || from > to)
        {
            answer.StatusCode = HttpStatusCode.RequestedRangeNotSatisfiable;
            answer.Content = new ByteArrayContent([]);
            stream.Dispose();
            return;
        }
        byte[] part = new byte[to - from + 1];
        stream.Position = from;
        stream.ReadExactly(part);
        stream.Dispose();
        answer.StatusCode = HttpStatusCode.PartialContent;
        answer.Content = new ByteArrayContent(part);
        answer.Content.Headers.ContentRange = new ContentRangeHeaderValue(from, to, length);
    }
}
