using System.Diagnostics;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>The real game, started through its loader, usually in a hidden window. Its clocks keep up with frames that outrun real time.</summary>
internal sealed class ShownGame : IDisposable
{
    public static readonly (int Width, int Height) Small = (540, 960), Large = (1080, 1920);

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(90);

    private readonly Stopwatch _real = Stopwatch.StartNew();

    /// <summary>Seconds by which the game is ahead of real time.</summary>
    private double _lead;

    /// <summary>Begins as the program does, and returns before the first frame.</summary>
    public ShownGame(string data, (int Width, int Height) size, bool visible = false)
    {
        var art = Task.Run(Art.Art.Register);
        var clocks = new HostOptions
        {
            DataFolder = data,
            Uptime = () => _real.Elapsed.TotalSeconds + _lead,
            DeviceTime = () => DateTime.UtcNow.AddSeconds(_lead),
        };
        Desktop = new DesktopHost(new DesktopOptions { Size = size, Visible = visible, Engine = clocks });
        Journal.Failed += static _ => Environment.ExitCode = 1;
        art.Wait();
        GameScenes.Register();
        Scenes.Load(0);
        Art.GameSounds.Render();
    }

    public DesktopHost Desktop { get; }

    /// <summary>The scene can be played, and the loading screen has gone.</summary>
    public bool IsPlayable => EntryPoint.IsPlaying && LoadCanvas.Instance is not { Object.ActiveSelf: true };

    /// <summary>The scene can be played, and its picture is as good as it gets.</summary>
    public bool IsWhole => IsPlayable && Desktop.IsComplete;

    /// <summary>The scene can be played and its picture is as good as it gets, but the loading screen may still be fading.</summary>
    public bool IsUncovered => EntryPoint.IsPlaying && !Host.IsWorldCovered && Desktop.IsComplete;

    /// <summary>A game that has come to rest, with no window open.</summary>
    public static ShownGame Settled(string data, (int Width, int Height) size, bool visible = false)
    {
        var game = new ShownGame(data, size, visible);
        game.Await(() => game.IsWhole);
        game.CloseWindows();
        game.Settle();
        return game;
    }

    public T Get<T>() where T : class => EntryPoint.Controllers.Get<T>();

    /// <summary>Frames at the game's own pace until something holds.</summary>
    public void Await(Func<bool> test)
    {
        for (var watch = Stopwatch.StartNew(); !test(); Desktop.Gpu.Gl.Finish())
        {
            if (watch.Elapsed > Patience) throw new TimeoutException("The game does not come to rest.");
            Desktop.PacedFrame();
        }
    }

    /// <summary>Closes what is open, and lets no other window open by itself.</summary>
    public void CloseWindows()
    {
        var windows = Get<PanelHolder>().Panels;
        foreach (var window in windows) window.ForbidOpen(true);
        foreach (var window in windows) window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
    }

    /// <summary>Plays until the view is whole and no work is done ahead.</summary>
    public void Settle()
    {
        const int LeastFrames = 60, MostFrames = 1500;
        for (int i = 0; i < LeastFrames || (i < MostFrames && !Desktop.HasCaughtUp); i++) Frame();
        Await(() => IsWhole);
        LateGame.KeepBusy();
    }

    /// <summary>One frame, without waiting for its turn; answers the milliseconds until its picture was finished.</summary>
    public double Frame(double seconds = TestHost.FrameLength)
    {
        long start = Stopwatch.GetTimestamp();
        Desktop.Frame(seconds);
        Desktop.Gpu.Gl.Finish();
        var taken = Stopwatch.GetElapsedTime(start);
        _lead += Math.Max(seconds - taken.TotalSeconds, 0);
        return taken.TotalMilliseconds;
    }

    /// <summary>Times so many frames, and counts the garbage of each.</summary>
    public (Samples Milliseconds, Samples Kilobytes) Watch(int frames, Action<int>? before = null)
    {
        var (times, garbage) = (new double[frames], new double[frames]);
        for (int i = 0; i < frames; i++)
        {
            before?.Invoke(i);
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            times[i] = Frame();
            garbage[i] = (GC.GetAllocatedBytesForCurrentThread() - allocated) / 1024d;
        }
        return (new Samples(times), new Samples(garbage));
    }

    /// <summary>Ends as a kill would, and leaves the data folder usable.</summary>
    public void Dispose()
    {
        Desktop.Dispose();
        Host.ResetStatics();
    }
}
