namespace Velmora.Engine;

internal enum FrameMoment
{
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
        routine.Advance();
        if (!routine.IsDone) All.Add(routine);
    }

    public static void Continue(FrameMoment moment)
    {
        // Those started meanwhile have their first step behind them and wait for a later moment.
        int count = All.Count;
        for (int i = 0; i < count; i++)
            try
            {
                All[i].Continue(moment);
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
                All[i].Stop();
            }
        if (moment == FrameMoment.Frame) All.RemoveAll(routine => routine.IsDone);
    }

    public static void Reset() => All.Clear();
}
