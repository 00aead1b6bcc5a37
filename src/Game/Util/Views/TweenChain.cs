using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Plays the moves of one thing strictly one after another.</summary>
public sealed class TweenChain
{
    /// <summary>Moves that would start closer together than the first get the second between them, in seconds.</summary>
    private const double ClosestStart = .01, Breath = .1;

    /// <summary>The first one plays, the others wait.</summary>
    private readonly Queue<Sequence> _sequenceQueue = new();

    private double _currentSequenceStart;

    public bool IsRunning => _sequenceQueue.Count > 0;

    /// <summary>Plays when everything before it is over, or else at once.</summary>
    public void AddAndPlay(Tween tween)
    {
        Add(new Sequence().Append(tween));
        if (_sequenceQueue.Count == 1) _sequenceQueue.Peek().Play();
    }

    public void AddAndPlay(Action callback)
    {
        Add(new Sequence().Call(callback));
        if (_sequenceQueue.Count == 1) StartFirst();
    }

    /// <summary>Ends everything where it is.</summary>
    public void Destroy()
    {
        foreach (var sequence in _sequenceQueue) sequence.Kill();
        _sequenceQueue.Clear();
    }

    private void Add(Sequence sequence) => _sequenceQueue.Enqueue(sequence.Paused().OnEnd(() =>
    {
        _sequenceQueue.Dequeue();
        if (IsRunning) StartFirst();
    }));

    private void StartFirst()
    {
        var first = _sequenceQueue.Peek();
        if (Clock.Time - _currentSequenceStart < ClosestStart) first.WaitFirst(Breath);
        _currentSequenceStart = Clock.Time;
        first.Play();
    }
}
