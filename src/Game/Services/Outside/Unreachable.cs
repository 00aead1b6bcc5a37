namespace Velmora.Game;

/// <summary>A web of which no page can be reached.</summary>
public sealed class Unreachable : HttpMessageHandler
{
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        Task.FromException<HttpResponseMessage>(new HttpRequestException($"{request.RequestUri} cannot be reached."));
}
