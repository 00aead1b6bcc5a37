using System.Collections;

namespace Velmora.Engine;

/// <summary>Steps that run over several frames. Started by <see cref="Component.Run"/>; however they end, their finally blocks have run.</summary>
public sealed class Routine : IOperation
{
    internal static readonly Routine Ended = new(Array.Empty<object>().GetEnumerator()) { IsDone = true };

    /// <summary>The steps, and on top of them those that they wait for.</summary>
    private readonly Stack<IEnumerator> _steps = new();

    /// <summary>Routines that go on when this one ends.</summary>
    private List<Routine>? _followers;

    private object? _wait;
    private long _waitsSince;

    /// <summary>When the last timed wait was due: one that follows it counts from there.</summary>
    private double _due;

    /// <summary>The last timed wait, while no other kind came after it.</summary>
    private Wait.ForSeconds? _lastTimed;

    private bool _running, _stopping;

    internal Routine(IEnumerator first) => _steps.Push(first);

    public bool IsDone { get; private set; }

    /// <summary>A step in progress finishes first.</summary>
    public void Stop()
    {
        if (_running) _stopping = true;
        else End(failed: false);
    }

    /// <summary>Goes on if what it waits for has come; called after each physics step, once a frame and at the end of each frame.</summary>
    internal void Continue(FrameMoment moment)
    {
        if (IsDone || _running) return;
        _running = true;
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
        _running = false;
        if (failed || _stopping || _steps.Count == 0) End(failed);
    }

    private bool IsDue(FrameMoment moment)
    {
        if (moment == FrameMoment.Now) return true;
        if (_wait is Wait.ForStep) return moment == FrameMoment.Step;
        if (_wait is Wait.ForFrameEnd) return moment == FrameMoment.End;
        if (moment != FrameMoment.Frame || _waitsSince == Clock.Frame) return false;
        return _wait switch
        {
            Wait.ForSeconds timed => Now(timed) >= _due - Clock.Tolerance,
            Wait.ForTest until => until.Test(),
            Routine => false, // its end wakes this one
            IOperation operation => operation.IsDone,
            Task task => task.IsCompleted,
            _ => true,
        };
    }

    private void RunSteps()
    {
        while (!_stopping && _steps.TryPeek(out var current))
            if (!current.MoveNext()) Leave(_steps.Pop());
            else if (BeginWait(current.Current)) return;
    }

    /// <summary>False when there is nothing to wait for and the next step runs at once.</summary>
    private bool BeginWait(object? given)
    {
        if (given is IEnumerator inner)
        {
            _steps.Push(inner);
            return false;
        }
        if (given is Routine other)
        {
            if (other.IsDone) return false;
            (other._followers ??= []).Add(this);
        }
        var timed = given as Wait.ForSeconds;
        if (timed is not null) _due = (_lastTimed?.Real == timed.Real ? _due : Now(timed)) + timed.Length;
        _wait = given;
        _waitsSince = Clock.Frame;
        _lastTimed = timed;
        return true;
    }

    private static double Now(Wait.ForSeconds timed) => timed.Real ? Clock.RealTime : Clock.Time;

    private void End(bool failed)
    {
        if (IsDone) return;
        IsDone = true;
        while (_steps.TryPop(out var left)) Isolated.Run(left, Leave);
        if (_followers is null) return;
        foreach (var follower in _followers)
            if (failed) follower.End(failed: true);
            else follower.Continue(FrameMoment.Now);
    }

    private static void Leave(IEnumerator steps) => (steps as IDisposable)?.Dispose();
}
