using System.Collections;
using System.Diagnostics;
using System.IO.Compression;
using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A game whose content host is a web server on this machine. Its frames take real time, because the network does.</summary>
internal sealed class OnlineGame : IDisposable
{
    private readonly TestHost _host;
    private readonly Dictionary<string, ServerBundleData> _bundles = [];

    /// <param name="start">Registers what the program consists of.</param>
    public OnlineGame(Action? start = null) => _host = new TestHost(start: () =>
    {
        Platform.Web = new SocketsHttpHandler();
        FileDownloader.FilesServer = Server.Address;
        start?.Invoke();
    });

    public WebServer Server { get; } = new();

    /// <summary>Puts a file where this version of the game looks for it.</summary>
    public void Publish(string name, byte[] content) => Server.Files[$"{AssetBundleLoader.ServerPath}/{name}"] = content;

    /// <summary>Puts a package with one file there, and into the list.</summary>
    public void PublishBundle(string bundle, string fileName, string content)
    {
        var file = new MemoryStream();
        using (var package = new ZipArchive(file, ZipArchiveMode.Create))
        using (var writer = new StreamWriter(package.CreateEntry(fileName).Open())) writer.Write(content);
        Publish(bundle, file.ToArray());
        _bundles[bundle] = new ServerBundleData(bundle, Hash128.Of(file.ToArray()), Size: 1.5f);
        Publish(AssetBundleLoader.ServerBundleDataName, JsonSerializer.SerializeToUtf8Bytes(_bundles.Values));
    }

    /// <summary>
    /// How the server treats requests for files that end like this. Only a silent one is left soon, so that a busy machine spoils no test.
    /// </summary>
    public void SetHabit(WebServer.Habit habit, string files = "")
    {
        Server.Habits = request => request.Path.EndsWith(files, StringComparison.Ordinal) ? habit : WebServer.Habit.Good;
        if (habit == WebServer.Habit.Silent) FileDownloader.Patience = TimeSpan.FromMilliseconds(400);
    }

    public void Restart() => _host.Restart();

    /// <summary>Runs steps to their end.</summary>
    public void Run(IEnumerator steps)
    {
        var routine = _host.Add<Runner>().Run(steps);
        StepUntil(() => routine.IsDone);
    }

    public void Run(Task work)
    {
        StepUntil(() => work.IsCompleted);
        work.GetAwaiter().GetResult();
    }

    public T Result<T>(Task<T> work)
    {
        Run(work);
        return work.Result;
    }

    public void Click(Component target) => _host.Click(target);

    public bool Said(string line) => _host.Lines.Any(said => said.Text.StartsWith(line, StringComparison.Ordinal));

    public void Dispose()
    {
        Server.Dispose();
        _host.Dispose();
    }

    public void StepUntil(Func<bool> test)
    {
        for (var watch = Stopwatch.StartNew(); !test(); Thread.Sleep(1))
        {
            if (watch.Elapsed.TotalSeconds > 20) throw new TimeoutException($"It did not come true. {string.Join('\n', _host.Lines.TakeLast(5))}");
            _host.Step();
        }
    }

    private sealed class Runner : Component;
}
