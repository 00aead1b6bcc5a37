namespace Velmora.Engine;

/// <summary>Asynchronous code of the main thread that waits for a later frame.</summary>
internal static class Delays
{
    private static readonly List<Delay> Waiting = [];
    private static double _time;
    private static long _frame;

    private sealed record Delay(double Due, long Since, object? Owner)
    {
        public TaskCompletionSource End { get; } = new();
        public bool Over { get; set; }
    }

    public static Task Wait(double seconds, object? owner)
    {
        var delay = new Delay(_time + seconds, _frame, owner);
        Waiting.Add(delay);
        return delay.End.Task;
    }

    /// <summary>Called once a frame, before anything that could wait for the next one.</summary>
    public static void Advance(double seconds)
    {
        _time += seconds;
        _frame++;
    }

    /// <summary>Resumes what is due. Those whose owner is gone never come back.</summary>
    public static void Resume()
    {
        int count = Waiting.Count;
        for (int i = 0; i < count; i++)
        {
            var delay = Waiting[i];
            bool gone = delay.Owner is not null && !delay.Owner.Exists();
            if (!gone && (delay.Since == _frame || delay.Due > _time + Clock.Tolerance)) continue;
            delay.Over = true;
            if (!gone) delay.End.SetResult();
        }
        Waiting.RemoveAll(static delay => delay.Over);
    }

    public static void Reset()
    {
        Waiting.Clear();
        _time = 0;
        _frame = 0;
    }
}
