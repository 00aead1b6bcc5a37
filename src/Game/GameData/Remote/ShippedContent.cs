using System.Net;
using System.Net.Http.Headers;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The content host that comes with the game: a folder as it could lie on a web server, which answers requests for its address. All other
/// requests go on their way.
/// </summary>
public sealed class ShippedContent(HttpMessageHandler others) : DelegatingHandler(others)
{
    /// <summary>No name in the network ever ends like this.</summary>
    public const string Address = "https://content.invalid/";

    /// <summary>The folder within the game's content.</summary>
    public const string Folder = "host";

    /// <summary>Where a file lies that the content host has for this version of the game.</summary>
    public static string PathOf(string fileName) => Path.Combine(Host.ContentFolder, Folder, AssetBundleLoader.ServerPath, fileName);

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        request.RequestUri!.AbsoluteUri is var asked && asked.StartsWith(Address, StringComparison.Ordinal)
            ? Task.FromResult(Answer(request, Path.Combine(Host.ContentFolder, Folder, asked[Address.Length..])))
            : base.SendAsync(request, cancellationToken);

    private static HttpResponseMessage Answer(HttpRequestMessage request, string path)
    {
        if (!File.Exists(path)) return new HttpResponseMessage(HttpStatusCode.NotFound);
        byte[] file = File.ReadAllBytes(path);
        if (request.Headers.Range?.Ranges.First() is not { From: { } from, To: { } to })
            return new HttpResponseMessage { Content = new ByteArrayContent(file) };
        return new HttpResponseMessage(HttpStatusCode.PartialContent)
        {
            Content = new ByteArrayContent(file, (int)from, (int)(to - from + 1))
            {
                Headers = { ContentRange = new ContentRangeHeaderValue(from, to, file.Length) },
            },
        };
    }
}
