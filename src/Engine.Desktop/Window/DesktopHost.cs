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

    /// <summary>While frames hurry, so much time is theirs between two pictures.</summary>
    private static readonly TimeSpan HurryBetweenPictures = TimeSpan.FromMilliseconds(25);

    private readonly DataFolder data;
    private readonly GameWindow window;

    /// <summary>Null when somebody has asked for a size.</summary>
    private readonly LastWindow? lastWindow;
    private readonly WindowEvents events;
    private readonly Typing typing;
    private readonly WorldRenderer world;
    private readonly UiPainter painter;
    private readonly PicturesAhead picturesAhead;
    private readonly SoundDevice sound;
    private readonly Pacing pacing = new();
    private readonly Stopwatch sinceDrawn = Stopwatch.StartNew();
    private readonly string? icon;
    private DrawTarget? screen;
    private bool wasWorldCovered;
    private string? pictureFile;

    public DesktopHost(DesktopOptions options)
    {
        FreedMemory.KeepNoLargeBlocks();
        data = new DataFolder(options.Engine.DataFolder ?? DataFolder.Usual(options.Title));
        string cache = Path.Combine(data.Path, "cache");
        CompileAhead(cache);
        string content = options.Engine.ContentFolder;
        if (!Fonts.Read(content)) throw new StartException($"The game is not complete: {Fonts.FileIn(content)} is missing or damaged.");
        if (options is { Size: null, Visible: true }) lastWindow = new LastWindow(data.Path);
        window = new GameWindow(options.Title, options.Size, options.Visible, lastWindow?.Read());
        Gpu = new Gpu(window.Gl);
        icon = options.Icon;
        events = new WindowEvents(window);
        sound = new SoundDevice();
        events.SpeakerCame += sound.Open;
        events.SpeakerWent += sound.Reconnect;
        typing = new Typing(window);
        world = new WorldRenderer(Gpu, cache);
        painter = new UiPainter(Gpu, Fonts.Table, content, world);
        events.Exposed += painter.ForgetPicture;
        picturesAhead = new PicturesAhead(painter.Prepare, painter.Prepare);
        Host.Start(options.Engine with { DataFolder = data.Path, Draw = Draw, Audio = sound.Mixer });
        Journal.Failed += static error => Terminal.Tell($"{error}");
        FollowSize();
        if (options.Shot is { } file) _ = ShootAndQuit(file, options.ShotAfter);
    }

    public Gpu Gpu { get; }

    /// <summary>The last frame showed everything as well as it can be shown.</summary>
    public bool IsComplete => painter.IsComplete;

    /// <summary>The work that is done ahead, for what is not in view yet, has come to an end.</summary>
    public bool HasCaughtUp => world.IsIdle && picturesAhead.HasCaughtUp;

    private static int Rate => Host.Suspended ? RateAtRest
        : Host.Hurries ? 0
        : Host.IsWorldCovered && Host.IsWorldUnfinished ? RateBehindCover
        : Host.TargetRate;

    /// <summary>
    /// A whole program: opens the window, lets <paramref name="start"/> build what it shows, and runs until the player quits. The
    /// answer is the program's exit code; what keeps it from starting is told in one sentence.
    /// </summary>
    public static int Run(Func<DesktopOptions> options, Action start)
    {
        bool sharesTerminal = Terminal.Share();
        // Asynchronous work that nobody waits for must not fail in silence.
        TaskScheduler.UnobservedTaskException += static (_, failed) => Journal.Unhandled(failed.Exception);
        try
        {
            using var host = new DesktopHost(options());
            host.window.StaysUntilExit = true;
            start();
            if (sharesTerminal) Terminal.Leave();
            host.Run();
            return 0;
        }
        catch (Exception reason) when (reason is StartException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Terminal.TellBeforeEnd(reason.Message);
            return 1;
        }
    }

    /// <summary>Frame after frame at the engine's own rate, until it has quit.</summary>
    public void Run()
    {
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var terminalClosed = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
        if (icon is not null) window.SetIcon((Drawing)Sprites.Get(icon).Look);
        while (!Host.HasQuit) PacedFrame();

        static void Quit(PosixSignalContext signal)
        {
            signal.Cancel = true;
            Host.Quit();
        }
    }

    /// <summary>Waits until the next frame is due, and runs it.</summary>
    public void PacedFrame() => Frame(pacing.NextFrame(Rate, window.RefreshRate, window.ScreenKeepsTime));

    /// <summary>One frame; so many seconds have passed since the last one.</summary>
    public void Frame(double seconds)
    {
        events.Deliver();
        if (data.IsWantedByOthers) window.BringForward();
        FollowSize();
        lastWindow?.Follow(window);
        sound.Advance(seconds);
        Host.Frame(seconds);
        typing.Follow();
    }

    /// <summary>Shows what somebody else has drawn into the window.</summary>
    public void Present() => window.Present();

    /// <summary>Writes the next frame to a PNG file.</summary>
    public void SavePicture(string file) => pictureFile = file;

    public void Dispose()
    {
        sound.Dispose();
        painter.Dispose();
        world.Dispose();
        window.Dispose();
        data.Dispose();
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

    private void FollowSize() => Screen.SetPixels(window.Pixels.Width, window.Pixels.Height);

    private void Draw()
    {
        if (!window.IsShown || (Host.Hurries && pictureFile is null && sinceDrawn.Elapsed < HurryBetweenPictures)) return;
        if (pictureFile is not null) painter.ForgetPicture();
        var (width, height) = window.Pixels;
        if ((screen?.Width, screen?.Height) != (width, height)) screen = DrawTarget.Window(Gpu, width, height);
        var target = screen!;
        painter.Begin(target);
        Display.Draw(painter);
        bool isNew = painter.EndIfChanged();
        Host.IsWorldUnfinished = !painter.IsWorldPresentable;
        // The last place has gone, and all is there that the new one needs.
        if (wasWorldCovered && !Host.IsWorldCovered) _ = Task.Run(FreedMemory.GiveBack);
        wasWorldCovered = Host.IsWorldCovered;
        if (painter.IsComplete && !Host.Hurries && !Host.IsWorldCovered)
        {
            picturesAhead.GoOn();
            world.LightAhead(width, height);
        }
        if (pictureFile is { } file) target.Read().Save(file, opaque: true);
        pictureFile = null;
        if (isNew) window.Present(pacing.Refreshes);
        sinceDrawn.Restart();
    }
}
