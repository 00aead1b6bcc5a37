using System.Collections;

namespace Velmora.Engine;

/// <summary>Steps that run over several frames. Started by <see cref="Component.Run"/>; when they end, for whatever reason, their finally blocks have run.</summary>
public sealed class Routine : IOperation
{
    internal static readonly Routine Ended = new(Array.Empty<object>().GetEnumerator()) { IsDone = true };

    /// <summary>The steps, and on top of them those that they wait for.</summary>
    private readonly Stack<IEnumerator> steps = new();

    /// <summary>Routines that go on when this one ends.</summary>
    private List<Routine>? followers;

    private object? wait;
    private long waitsSince;

    /// <summary>When the last timed wait was due: one that follows it counts from there.</summary>
    private double due;

    /// <summary>The last timed wait, while no other kind came after it.</summary>
    private Wait.ForSeconds? lastTimed;

    private bool running, stopping;

    internal Routine(IEnumerator first) => steps.Push(first);

    public bool IsDone { get; private set; }

    /// <summary>A step in progress finishes first.</summary>
    public void Stop()
    {
        if (running) stopping = true;
        else End(failed: false);
    }

    /// <summary>Goes on if what it waits for has come; called after each physics step, once a frame and at the end of each frame.</summary>
    internal void Continue(FrameMoment moment)
    {
        if (IsDone || running) return;
        running = true;
        bool failed = false;
        try
        {
            if (IsDue(moment)) RunSteps();
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
            failed = true;
        }
        running = false;
        if (failed || stopping || steps.Count == 0) End(failed);
    }

    private bool IsDue(FrameMoment moment)
    {
        if (moment == FrameMoment.Now) return true;
        if (wait is Wait.ForStep) return moment == FrameMoment.Step;
        if (wait is Wait.ForFrameEnd) return moment == FrameMoment.End;
        if (moment != FrameMoment.Frame || waitsSince == Clock.Frame) return false;
        return wait switch
        {
            Wait.ForSeconds timed => Now(timed) >= due - Clock.Tolerance,
            Wait.ForTest until => until.Test(),
            Routine => false, // its end wakes this one
            IOperation operation => operation.IsDone,
            Task task => task.IsCompleted,
            _ => true,
        };
    }

    private void RunSteps()
    {
        while (!stopping && steps.TryPeek(out var current))
            if (!current.MoveNext()) Leave(steps.Pop());
            else if (BeginWait(current.Current)) return;
    }

    /// <summary>False when there is nothing to wait for and the next step runs at once.</summary>
    private bool BeginWait(object? given)
    {
        if (given is IEnumerator inner)
        {
            steps.Push(inner);
            return false;
        }
        if (given is Routine other)
        {
            if (other.IsDone) return false;
            (other.followers ??= []).Add(this);
        }
        var timed = given as Wait.ForSeconds;
        if (timed is not null) due = (lastTimed?.Real == timed.Real ? due : Now(timed)) + timed.Length;
        wait = given;
        waitsSince = Clock.Frame;
        lastTimed = timed;
        return true;
    }

    private static double Now(Wait.ForSeconds timed) => timed.Real ? Clock.RealTime : Clock.Time;

    private void End(bool failed)
    {
        if (IsDone) return;
        IsDone = true;
        while (steps.TryPop(out var left)) Isolated.Run(left, Leave);
        if (followers is null) return;
        foreach (var follower in followers)
            if (failed) follower.End(failed: true);
            else follower.Continue(FrameMoment.Now);
    }

    private static void Leave(IEnumerator steps) => (steps as IDisposable)?.Dispose();
}
