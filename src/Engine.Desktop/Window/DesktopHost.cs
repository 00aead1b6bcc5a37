using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;

namespace Velmora.Engine.Desktop;

/// <summary>The engine in a window of its own: hands over what the player does, and shows and sounds what comes back.</summary>
public sealed class DesktopHost : IDisposable
{
    /// <summary>Frames a second while the window is hidden and nothing moves.</summary>
    private const int RateAtRest = 10;

    /// <summary>Frames a second while the loading screen waits for the world, which is made step by step.</summary>
    private const int RateBehindCover = 120;

    /// <summary>Seconds that a wanted picture waits for its last details.</summary>
    private const double MostPatience = 30;

    /// <summary>Seconds after which freed memory goes back to the system in a game that never leaves its place.</summary>
    private const double BetweenReturns = 300;

    /// <summary>While frames hurry, so much time is theirs between two pictures.</summary>
    private static readonly TimeSpan HurryBetweenPictures = TimeSpan.FromMilliseconds(25);

    private readonly DataFolder _data;
    private readonly GameWindow _window;

    /// <summary>Null when the start names a size.</summary>
    private readonly LastWindow? _lastWindow;
    private readonly WindowEvents _events;
    private readonly Typing _typing;
    private readonly WorldRenderer _world;
    private readonly UiPainter _painter;
    private readonly PicturesAhead _picturesAhead;
    private readonly SoundDevice _sound;
    private readonly Pacing _pacing = new();
    private readonly Stopwatch _sinceDrawn = Stopwatch.StartNew();
    private readonly string? _icon;
    private DrawTarget? _screen;
    private bool _wasWorldCovered;
    private double _lastReturn;
    private string? _pictureFile;

    public DesktopHost(DesktopOptions options)
    {
        FreedMemory.KeepNoLargeBlocks();
        _data = new DataFolder(options.Engine.DataFolder ?? DataFolder.Usual(options.Title));
        string cache = Path.Combine(_data.Path, "cache");
        CompileAhead(cache);
        string content = options.Engine.ContentFolder;
        if (!Fonts.Read(content)) throw new StartException($"The game is not complete: {Fonts.FileIn(content)} is missing or damaged.");
        if (options is { Size: null, Visible: true }) _lastWindow = new LastWindow(_data.Path);
        _window = new GameWindow(options.Title, options.Size, options.Visible, _lastWindow?.Read());
        Gpu = new Gpu(_window.Gl);
        _icon = options.Icon;
        _events = new WindowEvents(_window);
        _sound = new SoundDevice();
        _events.SpeakerCame += _sound.Open;
        _events.SpeakerWent += _sound.Reconnect;
        _typing = new Typing(_window);
        _world = new WorldRenderer(Gpu, cache);
        _painter = new UiPainter(Gpu, Fonts.Table, content, _world);
        _events.Exposed += _painter.ForgetPicture;
        _picturesAhead = new PicturesAhead(_painter.Prepare, _painter.Prepare);
        Host.Start(options.Engine with { DataFolder = _data.Path, Draw = Draw, Audio = _sound.Mixer });
        Journal.Failed += static error => Terminal.Tell($"{error}");
        FollowSize();
        if (options.Shot is { } file) _ = ShootAndQuit(file, options.ShotAfter);
    }

    public Gpu Gpu { get; }

    /// <summary>The last frame showed everything as well as it can be shown.</summary>
    public bool IsComplete => _painter.IsComplete;

    /// <summary>The work that is done ahead, for what is not in view yet, has come to an end.</summary>
    public bool HasCaughtUp => _world.IsIdle && _picturesAhead.HasCaughtUp;

    private static int Rate => Host.Suspended ? RateAtRest
        : Host.Hurries ? 0
        : Host.IsWorldCovered && Host.IsWorldUnfinished ? RateBehindCover
        : Host.TargetRate;

    /// <summary>
    /// A whole program: opens the window, lets <paramref name="start"/> build what it shows, and runs until the player quits. The
    /// answer is the program's exit code.
    /// </summary>
    public static int Run(Func<DesktopOptions> options, Action start)
    {
        bool sharesTerminal = Terminal.Share();
        // Asynchronous work that is not awaited must not fail in silence.
        TaskScheduler.UnobservedTaskException += static (_, failed) => Journal.Unhandled(failed.Exception);
        return Terminal.Run(() =>
        {
            using var host = new DesktopHost(options());
            host._window.StaysUntilExit = true;
            start();
            if (sharesTerminal) Terminal.Leave();
            host.Run();
            return 0;
        });
    }

    /// <summary>Frame after frame at the engine's own rate, until it has quit.</summary>
    public void Run()
    {
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var terminalClosed = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
        if (_icon is not null) _window.SetIcon((Drawing)Sprites.Get(_icon).Look);
        while (!Host.HasQuit) PacedFrame();

        static void Quit(PosixSignalContext signal)
        {
            signal.Cancel = true;
            Host.Quit();
        }
    }

    /// <summary>Waits until the next frame is due, and runs it.</summary>
    public void PacedFrame() => Frame(_pacing.NextFrame(Rate, _window.RefreshRate, _window.ScreenKeepsTime));

    /// <summary>One frame; so many seconds have passed since the last one.</summary>
    public void Frame(double seconds)
    {
        _events.Deliver();
        if (_data.IsWantedByOthers) _window.BringForward();
        FollowSize();
        _lastWindow?.Follow(_window);
        _sound.Advance(seconds);
        Host.Frame(seconds);
        _typing.Follow();
    }

    /// <summary>Shows what a benchmark has drawn into the window by itself.</summary>
    public void Present() => _window.Present();

    /// <summary>Writes the next frame to a PNG file.</summary>
    public void SavePicture(string file) => _pictureFile = file;

    public void Dispose()
    {
        _sound.Dispose();
        _painter.Dispose();
        _world.Dispose();
        _window.Dispose();
        _data.Dispose();
    }

    /// <summary>The runtime notes which code a start needs, and at the next one compiles it on another core before it is called.</summary>
    private static void CompileAhead(string cache)
    {
        if (!WholeFile.Try(() => Directory.CreateDirectory(cache))) return;
        ProfileOptimization.SetProfileRoot(cache);
        ProfileOptimization.StartProfile("start.profile");
    }

    private async Task ShootAndQuit(string file, double after)
    {
        await Host.Delay((int)(after * 1000));
        for (double end = Clock.RealTime + MostPatience; !IsComplete && Clock.RealTime < end;) await Host.NextFrame();
        SavePicture(file);
        await Host.NextFrame();
        Host.Quit();
    }

    private void FollowSize() => Screen.SetPixels(_window.Pixels.Width, _window.Pixels.Height);

    private void Draw()
    {
        if (!_window.IsShown || (Host.Hurries && _pictureFile is null && _sinceDrawn.Elapsed < HurryBetweenPictures)) return;
        if (_pictureFile is not null) _painter.ForgetPicture();
        var (width, height) = _window.Pixels;
        if ((_screen?.Width, _screen?.Height) != (width, height)) _screen = DrawTarget.Window(Gpu, width, height);
        var target = _screen!;
        _painter.Begin(target);
        Display.Draw(_painter);
        bool isNew = _painter.EndIfChanged();
        Host.WorldProgress = _painter.WorldProgress;
        // The last place has gone, and all is there that the new one needs.
        if ((_wasWorldCovered && !Host.IsWorldCovered) || Clock.RealTime > _lastReturn + BetweenReturns)
        {
            _lastReturn = Clock.RealTime;
            _ = Task.Run(FreedMemory.GiveBack);
        }
        _wasWorldCovered = Host.IsWorldCovered;
        if (_painter.IsComplete && !Host.Hurries && !Host.IsWorldCovered)
        {
            _picturesAhead.GoOn();
            _world.LightAhead(width, height);
        }
        if (_pictureFile is { } file) target.Read().Save(file, opaque: true);
        _pictureFile = null;
        _painter.BeginLater();
        if (isNew) _window.Present(_pacing.Refreshes);
        _events.Deliver(); // apart from what the player does after seeing this picture
        _sinceDrawn.Restart();
    }
}
