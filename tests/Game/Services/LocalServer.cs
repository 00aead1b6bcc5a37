/*
 * Serves HTTP on a free loopback port, records each request and sends back whatever text Answer
 * gives for it, so tests can delay, spoil or withhold an answer.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Velmora.Game.Tests;

/// <summary>A real web server on this machine, which answers as a test tells it to.</summary>
internal sealed class LocalServer : IDisposable
{
    private readonly HttpListener _listener = new();

    public LocalServer()
    {
        // Port 0 makes the system choose a free port; the probe then lets it go, so that the
        // listener can take it.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Address = new Uri($"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/");
        }
        _listener.Prefixes.Add(Address.AbsoluteUri);
        _listener.Start();
        _ = Task.Run(Serve);
    }

    public Uri Address { get; }

    public ConcurrentQueue<Request> Requests { get; } = new();

    public Func<Request, Task<string>> Answer { get; set; } = static _ => Task.FromResult("");

    /// <summary>Plays on while the network works; the game's clock hardly moves meanwhile.</summary>
    public static void Await(GameDriver game, Func<bool> test)
    {
        for (int look = 0; !test(); look++)
        {
            // 5000 looks with 4 ms of sleep each allow at least 20 real seconds.
            Assert.True(look < 5000, "The network has not brought what was awaited.");
            game.Host.Step(1, .001);
            Thread.Sleep(4);
        }
    }

    public void Dispose() => _listener.Abort();

    /// <summary>
    /// Replies are not awaited here, so a held answer does not stop later requests.
    /// </summary>
    private async Task Serve()
    {
        while (_listener.IsListening) _ = Reply(await _listener.GetContextAsync());
    }

    private async Task Reply(HttpListenerContext call)
    {
        using var reader = new StreamReader(call.Request.InputStream);
        var request = new Request(call.Request.RawUrl!, await reader.ReadToEndAsync(), call.Request.ContentType);
        // Queued before the answer is awaited, so a request can be counted even if its answer
        // never comes.
        Requests.Enqueue(request);
        call.Response.Close(Encoding.UTF8.GetBytes(await Answer(request)), willBlock: false);
    }

    public sealed record Request(string Path, string Body, string? ContentType);
}
