namespace Velmora.Engine;

/// <summary>
/// Runs the frames. Each goes through these stages: window events; clocks; posted work and scene changes; touches and keys; physics
/// steps; OnFrame; routines; tweens, clips, animators and particles; OnLate; layout and drawing; routines waiting for the end of the
/// frame; OnDestroy. Whatever throws ends alone.
/// </summary>
public static class Host
{
    private static readonly MainThread Main = new();
    private static readonly List<(string Owner, Action Reset)> Resets = [];
    private static readonly List<Delayed> Delays = [];
    private static readonly Queue<Action> Events = new();
    private static HostOptions options = new();
    private static double stepTime;

    private sealed record Delayed(double Due, long AfterFrame, object? Owner, TaskCompletionSource Done);

    /// <summary>The window was hidden (false) or shown again (true). The keyboard focus does not count.</summary>
    public static event Action<bool>? FocusChanged;

    /// <summary>The program is about to end; raised once.</summary>
    public static event Action? Quitting;

    /// <summary>Frames a second the program aims at; 0 means as many as it can.</summary>
    public static int TargetRate { get; set; } = 30;

    /// <summary>While true, the last picture stays and nothing moves; the next gain of focus ends it.</summary>
    public static bool Suspended { get; private set; }

    public static bool HasQuit { get; private set; }

    public static void Start(HostOptions given)
    {
        options = given;
        SynchronizationContext.SetSynchronizationContext(Main);
        if (given.Uptime is { } uptime) Clock.UptimeSource = uptime;
        Hearing.Device = given.Audio;
        Chance.Shared = new Chance(given.Seed ?? Environment.TickCount);
    }

    /// <summary>One frame; <paramref name="seconds"/> have passed since the last one.</summary>
    public static void Frame(double seconds)
    {
        while (Events.TryDequeue(out var happened)) Guard(happened);
        if (Suspended)
        {
            Hearing.Pause();
            return;
        }

        Clock.Advance(seconds);
        Main.RunPosted();
        EndDelays();
        Scenes.Advance();
        InputFeed.Deliver();

        FrameHooks.Start();
        for (stepTime += Clock.Delta; stepTime >= Clock.StepLength; stepTime -= Clock.StepLength)
        {
            FrameHooks.Step();
            Routines.Continue(FrameMoment.Step);
        }
        FrameHooks.Start();
        FrameHooks.Frame();
        Routines.Continue(FrameMoment.Frame);
        Moving.Advance();
        FrameHooks.Start();
        FrameHooks.Late();
        Guard(UiChanges.LayOut);
        Guard(Hearing.Advance);
        if (options.Draw is { } draw) Guard(draw);
        Routines.Continue(FrameMoment.End);
        FrameHooks.DestroyDue();
    }

    /// <summary>Runs an action on the main thread at the beginning of a later frame. The one call other threads may make.</summary>
    public static void Post(Action action) => Main.Post(action);

    /// <summary>Costs exactly one frame.</summary>
    public static Task NextFrame() => Wait(0, null);

    /// <summary>Counts real time and never comes back once its owner is gone; without one it lives as long as the process.</summary>
    public static Task Delay(int milliseconds, object? owner = null) => Wait(milliseconds / 1000d, owner);

    private static Task Wait(double seconds, object? owner)
    {
        var done = new TaskCompletionSource();
        Delays.Add(new Delayed(Clock.RealTime + seconds, Clock.Frame, owner, done));
        return done.Task;
    }

    private static void EndDelays()
    {
        Delays.RemoveAll(delay => delay.Owner is not null && !delay.Owner.Exists());
        foreach (var delay in Delays.Where(delay => delay.AfterFrame < Clock.Frame && delay.Due <= Clock.RealTime + Clock.Tolerance).ToArray())
        {
            Delays.Remove(delay);
            delay.Done.SetResult();
        }
    }

    /// <summary>Stands still until the focus comes back; called by whoever has acted on a pause.</summary>
    public static void Suspend() => Suspended = true;

    /// <summary>Tells that the window was hidden or shown; acts at the beginning of the next frame.</summary>
    public static void ReportFocus(bool focused) => Events.Enqueue(() =>
    {
        if (focused) Suspended = false;
        FocusChanged?.Invoke(focused);
    });

    /// <summary>Asks the program to end.</summary>
    public static void Quit() => Events.Enqueue(() =>
    {
        if (HasQuit) return;
        HasQuit = true;
        Quitting?.Invoke();
    });

    /// <summary>Every class with state of its own kind, not of an object, says here how it starts anew.</summary>
    public static void AddReset(string owner, Action reset) => Resets.Add((owner, reset));

    /// <summary>Makes the process as new: scenes, clocks, waiting work and the state of every class that registered.</summary>
    public static void ResetStatics()
    {
        Scenes.Reset();
        InputFeed.Reset();
        Screen.Reset();
        FrameHooks.Reset();
        Routines.Reset();
        Clock.Reset();
        Moving.Reset();
        Hearing.Reset();
        Delays.Clear();
        Events.Clear();
        (FocusChanged, Quitting, Suspended, HasQuit, TargetRate, stepTime, options) = (null, null, false, false, 30, 0, new HostOptions());
        foreach (var (_, reset) in Resets) reset();
        Journal.Reset();
    }

    private static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
        }
    }
}
