using System.Collections;

namespace Velmora.Engine;

/// <summary>Steps that run over several frames. Started by <see cref="Component.Run"/>; when they end, for whatever reason, their finally blocks have run.</summary>
public sealed class Routine : IOperation
{
    internal static readonly Routine Ended = new(Enumerable.Empty<object>().GetEnumerator()) { IsDone = true };

    private readonly Stack<IEnumerator> steps = new();
    private List<Routine>? waiting;
    private object? wait;
    private double due;
    private bool dueIsReal, wasTimed, running, stopping;
    private long waitsSince;

    internal Routine(IEnumerator first) => steps.Push(first);

    public bool IsDone { get; private set; }

    public void Stop()
    {
        if (IsDone) return;
        if (running) stopping = true;
        else End(failed: false);
    }

    /// <summary>Goes on if what it waits for has come; called once a frame, after each physics step and at the end of each frame.</summary>
    internal void Continue(FrameMoment moment)
    {
        if (!IsDone && !running && IsDue(moment)) Advance();
    }

    private bool IsDue(FrameMoment moment)
    {
        if (wait is Wait.ForStep) return moment == FrameMoment.Step;
        if (wait is Wait.ForFrameEnd) return moment == FrameMoment.End;
        if (moment != FrameMoment.Frame || waitsSince == Clock.Frame) return false;
        return wait switch
        {
            null => true,
            Wait.ForSeconds => (dueIsReal ? Clock.RealTime : Clock.Time) >= due - Clock.Tolerance,
            Wait.ForTest test => test.Test(),
            Routine => false, // its end wakes this one
            IOperation operation => operation.IsDone,
            Task task => task.IsCompleted,
            _ => true,
        };
    }

    internal void Advance()
    {
        running = true;
        try
        {
            do
            {
                if (stopping) break;
                if (steps.Peek().MoveNext()) wait = steps.Peek().Current;
                else
                {
                    (steps.Pop() as IDisposable)?.Dispose();
                    wait = steps.Count > 0 ? GoOn : null;
                }
            }
            while (steps.Count > 0 && !BeginWait());
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
            running = false;
            End(failed: true);
            return;
        }
        running = false;
        if (stopping || steps.Count == 0) End(failed: false);
    }

    private static readonly object GoOn = new();

    /// <summary>False when there is nothing to wait for and the next step runs at once.</summary>
    private bool BeginWait()
    {
        if (wait == GoOn) return false;
        if (wait is IEnumerator inner)
        {
            steps.Push(inner);
            return false;
        }
        bool followsTimed = wasTimed;
        wasTimed = false;
        waitsSince = Clock.Frame;
        switch (wait)
        {
            case Wait.ForSeconds timed:
                bool counts = followsTimed && dueIsReal == timed.Real;
                due = (counts ? due : timed.Real ? Clock.RealTime : Clock.Time) + timed.Length;
                dueIsReal = timed.Real;
                wasTimed = true;
                return true;
            case Routine routine:
                if (routine.IsDone) return false;
                (routine.waiting ??= []).Add(this);
                return true;
            default:
                return true;
        }
    }

    private void End(bool failed)
    {
        if (IsDone) return;
        IsDone = true;
        while (steps.Count > 0)
            try
            {
                (steps.Pop() as IDisposable)?.Dispose();
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
            }
        if (waiting is null) return;
        foreach (var other in waiting)
            if (failed) other.End(failed: true);
            else if (!other.IsDone) other.Advance();
    }
}
