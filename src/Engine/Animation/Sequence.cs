namespace Velmora.Engine;

/// <summary>Tweens, pauses and calls one after another. When an object of theirs is destroyed, the whole sequence ends without a word.</summary>
public sealed class Sequence : Tween
{
    private readonly List<(double At, Tween Tween)> _parts = [];

    /// <summary>Begins when everything before it is over.</summary>
    public Sequence Append(Tween tween) => Add(Length, tween);

    /// <summary>Begins together with the part added last.</summary>
    public Sequence Join(Tween tween) => Add(_parts.Count > 0 ? _parts[^1].At : 0, tween);

    public Sequence Call(Action action) => Append(new Interval(0).OnEnd(action));

    public Sequence Wait(double seconds) => Append(new Interval(seconds));

    /// <summary>Puts a pause in front of everything.</summary>
    public Sequence WaitFirst(double seconds)
    {
        for (int i = 0; i < _parts.Count; i++) _parts[i] = (_parts[i].At + seconds, _parts[i].Tween);
        Length += seconds;
        return this;
    }

    protected override void Show(double now, float share)
    {
        foreach (var (at, tween) in _parts)
        {
            if (Started + at > now + Clock.Tolerance) return;
            tween.Started = Started + at;
            tween.Advance(now);
            if (tween.IsKilled) Kill();
            if (IsDone) return;
        }
    }

    private Sequence Add(double at, Tween tween)
    {
        tween.Pause();
        _parts.Add((at, tween));
        Length = Math.Max(Length, at + tween.Length);
        return this;
    }

    private sealed class Interval : Tween
    {
        public Interval(double seconds) => Length = seconds;

        protected override void Show(double now, float share) { }
    }
}
