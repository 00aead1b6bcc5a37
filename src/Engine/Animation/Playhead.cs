namespace Velmora.Engine;

/// <summary>Runs along a clip and calls its events: each once a pass and in order, however long the frame.</summary>
internal sealed class Playhead(Component owner)
{
    private bool _loops;
    private double _passStart;
    private int _nextEvent, _run;

    public Clip? Clip { get; private set; }

    /// <summary>Seconds since the clip began; loops count on, all others stop at the end.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds into the present pass.</summary>
    public double PassTime => _loops && Length > 0 ? Time % Length : Time;

    /// <summary>0 at the start, 1 when played through once.</summary>
    public double Progress => Length > 0 ? Time / Length : 1;

    public bool IsOver => !_loops && Time >= Length;

    private double Length => Clip?.Length ?? 0;

    /// <summary>Begins anew, with the events still to come.</summary>
    public void Start(Clip? clip, bool looping = false, double time = 0)
    {
        (Clip, _loops, Time) = (clip, looping, time);
        _passStart = looping && Length > 0 ? time - time % Length : 0;
        _nextEvent = 0;
        while (_nextEvent < clip?.Events.Count && clip.Events[_nextEvent].Time < PassTime) _nextEvent++;
        _run++;
    }

    /// <summary>Moves on. False when an event started something else or hid the object: then nothing of this run counts any more.</summary>
    public bool Advance(double seconds, bool callsEvents = true)
    {
        Time += seconds;
        if (!_loops && Time > Length - Clock.Tolerance) Time = Length;
        if (Clip is not { Events.Count: > 0 } clip) return true;
        for (int mine = _run; ; _nextEvent++)
        {
            if (_nextEvent == clip.Events.Count)
            {
                if (!_loops || clip.Length == 0) return true;
                _nextEvent = 0;
                _passStart = _passStart + clip.Length;
            }
            var due = clip.Events[_nextEvent];
            if (_passStart + due.Time > Time + Clock.Tolerance) return true;
            if (!callsEvents) continue;
            ClipCalls.Send(owner.Object, due);
            if (mine != _run || !owner.Running) return false;
        }
    }
}
