namespace Velmora.Engine;

/// <summary>All tweens that run.</summary>
internal static class Tweens
{
    /// <summary>So many may follow each other in one frame; those without length could go on for ever.</summary>
    private const int MostFollowers = 1000;

    private static readonly List<Tween> All = [];
    private static double? _moment;

    /// <summary>
    /// The scaled clock; while listeners hear of an end, the moment of that end. So a move of one second that starts another one lasts
    /// two seconds with it, however the frames fall.
    /// </summary>
    public static double Now => _moment ?? Clock.Time;

    public static void Add(Tween tween)
    {
        if (!All.Contains(tween)) All.Add(tween);
    }

    public static void Advance()
    {
        int last = All.Count + MostFollowers;
        for (int i = 0; i < All.Count && i < last; i++)
        {
            var tween = All[i];
            if (!tween.IsPlaying) continue;
            try
            {
                tween.Advance(Clock.Time);
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
                tween.Kill();
            }
        }
        All.RemoveAll(static tween => !tween.IsPlaying);
    }

    public static void Call(Action action, double at)
    {
        var outer = _moment;
        _moment = at;
        Isolated.Run(action);
        _moment = outer;
    }

    public static void Reset()
    {
        All.Clear();
        _moment = null;
    }
}
