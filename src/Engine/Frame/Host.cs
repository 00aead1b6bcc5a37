using System.Collections.Concurrent;

namespace Velmora.Engine;

/// <summary>
/// Runs the frames. Each goes through these stages: window events; clocks; posted work and scene changes; touches and keys; physics
/// steps; OnFrame; routines; tweens, clips, animators and particles; OnLate; layout and drawing; routines waiting for the end of the
/// frame; OnDestroy. Whatever throws ends alone.
/// </summary>
public static class Host
{
    /// <summary>When frames lie that far apart, the machine has slept.</summary>
    private const double SleepGap = 5;

    /// <summary>Seconds that operations of services get to finish.</summary>
    private const double GraceAtSuspension = 1, GraceAtQuit = 2;

    private static readonly ConcurrentQueue<Action> Events = new();
    private static readonly List<Task> Operations = [];

    private static readonly OrderedDictionary<string, Action> Resets = new()
    {
        [nameof(Scenes)] = Scenes.Reset,
        [nameof(FrameHooks)] = FrameHooks.Reset,
        [nameof(Routines)] = Routines.Reset,
        [nameof(Delays)] = Delays.Reset,
        [nameof(Clock)] = Clock.Reset,
        [nameof(Moving)] = Moving.Reset,
        [nameof(Hearing)] = Hearing.Reset,
        [nameof(InputFeed)] = InputFeed.Reset,
        [nameof(Screen)] = Screen.Reset,
        [nameof(DiskWork)] = DiskWork.Await,
        [nameof(Preferences)] = Preferences.Reset,
        [nameof(Resources)] = Resources.Reset,
        [nameof(Packages)] = Packages.Reset,
    };

    private static HostOptions _options = new();
    private static MainThread _main = new();
    private static (double Uptime, DateTime DeviceTime)? _lastFrame;
    private static double _nextStep = Clock.StepLength, _grace;
    private static bool _quitting;

    /// <summary>The window was hidden (false) or shown again (true). The keyboard focus does not count.</summary>
    public static event Action<bool>? FocusChanged;

    /// <summary>The program is about to end; raised once.</summary>
    public static event Action? Quitting;

    /// <summary>Raised last in every frame, also while the program stands still: no operation is under way.</summary>
    public static event Action? FrameEnded;

    /// <summary>Frames a second the program aims at; 0 means as many as it can.</summary>
    public static int TargetRate { get; set; } = 30;

    /// <summary>The player waits for work that takes one step a frame: frames follow each other at once, and not each of them is drawn.</summary>
    public static bool Hurries { get; set; }

    /// <summary>A loading screen hides the world: its pictures are made, but not shown.</summary>
    public static bool IsWorldCovered { get; set; }

    /// <summary>How much of the world was ready for the last picture, from 0 to 1.</summary>
    public static float WorldProgress { get; set; } = 1;

    /// <summary>Parts of the world were missing in the last picture, because they are still being made.</summary>
    public static bool IsWorldUnfinished => WorldProgress < 1;

    /// <summary>The window can be seen, or at least is not hidden.</summary>
    public static bool Shown { get; private set; } = true;

    /// <summary>While true, the last picture stays and nothing moves; the next gain of focus ends it.</summary>
    public static bool Suspended { get; private set; }

    /// <summary>Everything is saved and the program may end.</summary>
    public static bool HasQuit { get; private set; }

    /// <summary>Where everything goes that the program writes; null keeps it all in memory.</summary>
    public static string? DataFolder => _options.DataFolder;

    /// <summary>What came with the game.</summary>
    public static string ContentFolder => _options.ContentFolder;

    /// <summary>The program's version: digits and dots.</summary>
    public static string Version => _options.Version;

    public static void Start(HostOptions given)
    {
        _options = given;
        if (given.DataFolder is { } folder) Directory.CreateDirectory(folder);
        TakeThread();
        Clock.Start(given);
        Hearing.Device = given.Audio;
        Chance.Start(given.Seed ?? Environment.TickCount);
    }

    /// <summary>One frame; <paramref name="seconds"/> have passed since the last one.</summary>
    public static void Frame(double seconds)
    {
        TakeThread();
        NoticeSleep();
        while (Events.TryDequeue(out var happened)) Isolated.Run(happened);
        if (Suspended || _quitting)
        {
            Hearing.Pause();
            FinishOperations(seconds);
        }
        else
        {
            Advance(seconds);
        }
        if (FrameEnded is { } ended) Isolated.Run(ended);
    }

    /// <summary>Runs an action on the main thread at the beginning of a later frame. The one call other threads may make.</summary>
    public static void Post(Action action) => _main.Post(action);

    /// <summary>Costs exactly one frame.</summary>
    public static Task NextFrame() => Delays.Wait(0, null);

    /// <summary>Counts real time and never comes back once its owner is gone; without one it lives as long as the process.</summary>
    public static Task Delay(int milliseconds, object? owner = null) => Delays.Wait(milliseconds / 1000d, owner);

    /// <summary>Stands still until the focus comes back; called once the game has paused.</summary>
    public static void Suspend() => (Suspended, _grace) = (true, GraceAtSuspension);

    /// <summary>An operation of a service that should end before the program stands still or quits, which it holds up for a moment.</summary>
    public static void LetFinish(Task operation)
    {
        Operations.RemoveAll(static operation => operation.IsCompleted);
        Operations.Add(operation);
    }

    /// <summary>Tells that the window was hidden or shown; acts at the beginning of the next frame.</summary>
    public static void ReportFocus(bool focused) => Events.Enqueue(() => ChangeFocus(focused));

    /// <summary>Asks the program to end; from any thread.</summary>
    public static void Quit() => Events.Enqueue(static () =>
    {
        if (_quitting) return;
        _quitting = true;
        _grace = GraceAtQuit;
        Quitting?.Invoke();
    });

    /// <summary>Every class with state of its own kind, not of an object, says here how it starts anew.</summary>
    public static void AddReset(string owner, Action reset) => Resets[owner] = reset;

    internal static bool HasReset(string owner) => Resets.ContainsKey(owner);

    /// <summary>Makes the process as new: scenes, clocks, waiting work and the state of every class that registered.</summary>
    public static void ResetStatics()
    {
        // One of them may be the first to touch another class, which then registers too, and is new anyway.
        foreach (var reset in Resets.Values.ToArray()) reset();
        Events.Clear();
        Operations.Clear();
        FocusChanged = null;
        Quitting = null;
        FrameEnded = null;
        TargetRate = 30;
        _options = new HostOptions();
        _main = new MainThread();
        Suspended = HasQuit = Hurries = IsWorldCovered = _quitting = false;
        Shown = true;
        WorldProgress = 1;
        _lastFrame = null;
        _nextStep = Clock.StepLength;
        Journal.Reset();
    }

    /// <summary>Asynchronous code that begins on this thread from now on comes back to it.</summary>
    internal static void TakeThread() => SynchronizationContext.SetSynchronizationContext(_main);

    /// <summary>After a sleep the pause is told first, while the clocks still show when it began, and then the return.</summary>
    private static void NoticeSleep()
    {
        var now = (Clock.Uptime, Clock.DeviceTime);
        if (Shown && _lastFrame is { } last && now.Uptime - last.Uptime > SleepGap)
        {
            Clock.InThePast(last, static () => ChangeFocus(false));
            ChangeFocus(true);
        }
        _lastFrame = now;
    }

    private static void Advance(double seconds)
    {
        Clock.Advance(seconds);
        RunPosted(seconds);
        Scenes.Advance();
        InputFeed.Deliver();
        for (; Clock.Time >= _nextStep; _nextStep += Clock.StepLength)
        {
            FrameHooks.Step();
            Routines.Continue(FrameMoment.Step);
        }
        FrameHooks.Frame();
        Routines.Continue(FrameMoment.Frame);
        Moving.Advance();
        FrameHooks.Late();
        Isolated.Run(UiChanges.LayOut);
        Isolated.Run(Hearing.Advance);
        if (_options.Draw is { } draw) Isolated.Run(draw);
        InputFeed.EndFrame();
        Routines.Continue(FrameMoment.End);
        FrameHooks.DestroyDue();
    }

    private static void ChangeFocus(bool focused)
    {
        if (Shown == focused) return;
        Shown = focused;
        if (focused) Suspended = false;
        Isolated.Run(() => FocusChanged?.Invoke(focused));
    }

    private static void FinishOperations(double seconds)
    {
        _grace -= seconds;
        Operations.RemoveAll(static operation => operation.IsCompleted);
        if (Operations.Count > 0 && _grace > 0) RunPosted(seconds);
        else if (_quitting && !HasQuit) End();
    }

    private static void End()
    {
        Isolated.Run(Preferences.Flush);
        DiskWork.Await();
        HasQuit = true;
    }

    private static void RunPosted(double seconds)
    {
        Delays.Advance(Math.Min(seconds, Clock.LongestFrame));
        _main.RunPosted();
        Delays.Resume();
    }
}
