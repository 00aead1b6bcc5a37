namespace Velmora.Engine;

internal enum FrameMoment
{
    /// <summary>Whatever a routine waits for has come.</summary>
    Now,
    Step,
    Frame,
    End,
}

/// <summary>All routines that have not ended, in the order of their start.</summary>
internal static class Routines
{
    private static readonly List<Routine> All = [];

    public static void Start(Routine routine)
    {
        routine.Continue(FrameMoment.Now);
        if (!routine.IsDone) All.Add(routine);
    }

    public static void Continue(FrameMoment moment)
    {
        // Those started meanwhile have their first step behind them and wait for a later moment.
        int count = All.Count;
        for (int i = 0; i < count; i++) All[i].Continue(moment);
        if (moment == FrameMoment.Frame) All.RemoveAll(static routine => routine.IsDone);
    }

    public static void Reset() => All.Clear();
}
