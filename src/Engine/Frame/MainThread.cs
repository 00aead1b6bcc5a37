using System.Collections.Concurrent;

namespace Velmora.Engine;

/// <summary>
/// Asynchronous code of the main thread comes back to it: at once when the awaited operation ends on this thread, else at the
/// beginning of a later frame.
/// </summary>
internal sealed class MainThread : SynchronizationContext
{
    private readonly ConcurrentQueue<Action> _posted = new();

    public override void Post(SendOrPostCallback d, object? state) => Post(() => d(state));

    public override void Send(SendOrPostCallback d, object? state) => throw new NotSupportedException("Hand results over with Host.Post.");

    public override SynchronizationContext CreateCopy() => this;

    public void Post(Action action) => _posted.Enqueue(action);

    /// <summary>Runs what was posted before this moment; what it posts waits for the next frame.</summary>
    public void RunPosted()
    {
        for (int left = _posted.Count; left > 0 && _posted.TryDequeue(out var action); left--) Isolated.Run(action);
    }
}
