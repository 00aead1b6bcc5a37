using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Velmora.Game.Tests;

/// <summary>A web server on this machine, with files by path and, on demand, with every bad habit that servers have.</summary>
public sealed class WebServer : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource _end = new();
    private readonly List<string> _requests = [];

    public WebServer()
    {
        _listener.Start();
        Address = $"http://127.0.0.1:{((IPEndPoint)_listener.LocalEndpoint).Port}/";
        _ = Serve();
    }

    /// <summary>Habits that let no file come through as it is.</summary>
    public static TheoryData<Habit> BadHabits =>
        [Habit.Silent, Habit.Cuts, Habit.Damages, Habit.SaysMore, Habit.SaysLess, Habit.Missing, Habit.Broken];

    /// <summary>Ends with a slash.</summary>
    public string Address { get; }

    public Dictionary<string, byte[]> Files { get; } = [];

    /// <summary>Asked before each answer.</summary>
    public Func<Request, Habit> Habits { get; set; } = static _ => Habit.Good;

    /// <summary>Everything asked so far: method and path.</summary>
    public IReadOnlyList<string> Requests
    {
        get { lock (_requests) return [.. _requests]; }
    }

    public void Dispose()
    {
        _end.Cancel();
        _listener.Dispose();
    }

    private async Task Serve()
    {
        while (true) _ = Answer(await _listener.AcceptTcpClientAsync(_end.Token).ConfigureAwait(false));
    }

    private async Task Answer(TcpClient client)
    {
        using var connection = client;
        using var stream = client.GetStream();
        using var reader = new StreamReader(stream, Encoding.ASCII, false, 1024, leaveOpen: true);
        string[] first = (await reader.ReadLineAsync(_end.Token).ConfigureAwait(false) ?? "").Split(' ');
        string? range = null;
        while (await reader.ReadLineAsync(_end.Token).ConfigureAwait(false) is { Length: > 0 } line)
            if (line.StartsWith("Range: bytes=", StringComparison.OrdinalIgnoreCase)) range = line["Range: bytes=".Length..];
        if (first.Length < 2) return;

        var request = new Request(first[0], first[1].TrimStart('/'), range);
        int number;
        lock (_requests)
        {
            _requests.Add($"{request.Method} {request.Path}");
            number = _requests.Count(asked => asked == _requests[^1]);
        }
        var habit = Habits(request with { Number = number });
        if (habit == Habit.Silent) await Task.Delay(Timeout.Infinite, _end.Token).ConfigureAwait(false);
        await Write(stream, request, habit).ConfigureAwait(false);
    }

    private async Task Write(NetworkStream stream, Request request, Habit habit)
    {
        int status = habit switch { Habit.Missing => 404, Habit.Broken => 500, _ => Files.ContainsKey(request.Path) ? 200 : 404 };
        byte[] body = status == 200 ? Files[request.Path] : "<html>Sorry.</html>"u8.ToArray();
        if (status == 200 && request.Range is not null && habit != Habit.WithoutRanges)
        {
            string[] ends = request.Range.Split('-');
            int last = ends[1].Length > 0 ? int.Parse(ends[1], CultureInfo.InvariantCulture) : body.Length;
            (status, body) = (206, body[int.Parse(ends[0], CultureInfo.InvariantCulture)..Math.Min(last + 1, body.Length)]);
        }
        int length = habit switch { Habit.SaysMore => body.Length + 100, Habit.SaysLess => body.Length - 4, _ => body.Length };
        string head = $"HTTP/1.1 {status} x\r\nConnection: close\r\n{(habit == Habit.SaysNothing ? "" : $"Content-Length: {length}\r\n")}\r\n";
        await stream.WriteAsync(Encoding.ASCII.GetBytes(head), _end.Token).ConfigureAwait(false);
        if (request.Method == "HEAD") return;
        if (habit == Habit.Cuts) body = body[..(body.Length / 2)];
        if (habit == Habit.Damages) body = [.. body.Select(static sign => (byte)(sign + 1))];
        foreach (byte[] piece in body.Chunk(habit == Habit.Slow ? body.Length / 10 + 1 : body.Length + 1))
        {
            if (habit == Habit.Slow) await Task.Delay(20, _end.Token).ConfigureAwait(false);
            await stream.WriteAsync(piece, _end.Token).ConfigureAwait(false);
        }
    }

    /// <param name="Number">How often the same was asked, this time included.</param>
    public sealed record Request(string Method, string Path, string? Range, int Number = 1);

    public enum Habit
    {
        Good,
        Slow,

        /// <summary>Never answers.</summary>
        Silent,

        /// <summary>Ends in the middle of a file.</summary>
        Cuts,

        /// <summary>Sends other bytes than there are.</summary>
        Damages,

        /// <summary>Tells a length that is too large, too small or none.</summary>
        SaysMore,
        SaysLess,
        SaysNothing,

        /// <summary>Sends the whole file when asked for a part.</summary>
        WithoutRanges,
        Missing,
        Broken,
    }
}
