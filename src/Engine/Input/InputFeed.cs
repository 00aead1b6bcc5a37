using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// What a window reports of mouse, fingers and keyboard, in virtual pixels. It is kept in order until a frame can take it: a touch is
/// never pressed and lifted in one frame, so quick clicks arrive one after another.
/// </summary>
public static class InputFeed
{
    private enum Kind
    {
        Press,
        Move,
        Release,
        Wheel,
        KeyDown,
        KeyUp,
        Text,
    }

    private readonly record struct Report(Kind Kind, int Touch = 0, Vector2 At = default, Key Key = default, string Text = "")
    {
        public double Time { get; } = Clock.Uptime;
    }

    /// <summary>Seconds for which presses wait at most, in case that something never goes.</summary>
    private const double LongestWait = 1;

    private static readonly Queue<Report> Waiting = new();
    private static Component? _leaving;
    private static double _ignoredUntil, _heldUpUntil;
    private static bool _isPictureOutdated;

    /// <summary>The player presses, turns the wheel, types, or keeps a finger down. Told in each such frame, before all other news.</summary>
    public static event Action? Touched;

    public static void Press(Vector2 at, int touch = 0) => Waiting.Enqueue(new Report(Kind.Press, touch, at));

    /// <summary>Also without a press; a mouse that leaves the window moves outside the screen.</summary>
    public static void Move(Vector2 at, int touch = 0) => Waiting.Enqueue(new Report(Kind.Move, touch, at));

    public static void Release(Vector2 at, int touch = 0) => Waiting.Enqueue(new Report(Kind.Release, touch, at));

    /// <summary>Notches of the wheel: x to the right, y away from the player.</summary>
    public static void Wheel(Vector2 notches) => Waiting.Enqueue(new Report(Kind.Wheel, At: notches));

    /// <summary>Again while the key is held, when it repeats.</summary>
    public static void KeyDown(Key key) => Waiting.Enqueue(new Report(Kind.KeyDown, Key: key));

    public static void KeyUp(Key key) => Waiting.Enqueue(new Report(Kind.KeyUp, Key: key));

    /// <summary>Text as the keyboard or an input method made it.</summary>
    public static void Text(string text) => Waiting.Enqueue(new Report(Kind.Text, Text: text));

    /// <summary>Nothing that is pressed now reaches anybody.</summary>
    public static bool IsDeaf => Clock.RealTime < _ignoredUntil;

    /// <summary>Presses wait for something to go that the player has left, but still sees.</summary>
    public static bool IsHeldUp => _leaving is { Running: true } && Clock.RealTime < _heldUpUntil;

    /// <summary>When the last press or release was made that has been told, in seconds of <see cref="Clock.Uptime"/>.</summary>
    internal static double LastTime { get; private set; }

    /// <summary>When the player last did anything before this frame, in the same seconds.</summary>
    internal static double LastAct { get; private set; } = double.NegativeInfinity;

    /// <summary>
    /// What is pressed, turned or typed is ignored until the picture of this frame is shown, and for so many seconds after it: it was meant
    /// for what was there before. A shorter time ends no longer one.
    /// </summary>
    public static void Ignore(double seconds) =>
        (_ignoredUntil, _isPictureOutdated) = (Math.Max(_ignoredUntil, Clock.RealTime + seconds), true);

    /// <summary>The player has left this: the next press waits until it has gone, and is for what comes to light then.</summary>
    public static void WaitFor(Component leaving) => (_leaving, _heldUpUntil) = (leaving, Clock.RealTime + LongestWait);

    public static void WaitNoMore() => _leaving = null;

    /// <summary>Fills <see cref="Touches"/> and <see cref="Keys"/> for one frame, then tells the interface.</summary>
    internal static void Deliver()
    {
        bool isTouched = IsTouched();
        if (isTouched && Touched is { } touched) Isolated.Run(touched);
        if (IsDeaf) DropActs();
        if (!IsHeldUp) WaitNoMore();
        Touches.BeginFrame();
        Keys.BeginFrame();
        var wheel = Vector2.Zero;
        while (Waiting.TryPeek(out var report) && Take(report, ref wheel)) Waiting.Dequeue();

        bool scrolls = wheel != Vector2.Zero && PointerEvents.Scroll(wheel);
        PointerEvents.Deliver();
        if (isTouched) LastAct = Clock.Uptime;
        // After the widgets, which never see these fingers.
        Touches.Pinch(scrolls ? 0 : wheel.Y);
    }

    /// <summary>The picture of this frame is shown: what has been reported until now was done before anybody could see it.</summary>
    internal static void EndFrame()
    {
        if (_isPictureOutdated) DropActs();
        _isPictureOutdated = false;
    }

    /// <summary>Where a touch that is just being pressed has already been lifted; null when it lasts.</summary>
    internal static Vector2? EndOf(int touch)
    {
        foreach (var report in Waiting)
            if (report.Kind == Kind.Release && report.Touch == touch) return report.At;
        return null;
    }

    internal static void Reset()
    {
        Waiting.Clear();
        Touched = null;
        _ignoredUntil = _heldUpUntil = LastTime = 0;
        LastAct = double.NegativeInfinity;
        _isPictureOutdated = false;
        WaitNoMore();
        Touches.Reset();
        Keys.Reset();
        TextInput.Reset();
        PointerEvents.Reset();
    }

    private static void DropActs()
    {
        for (int i = Waiting.Count; i > 0; i--)
            if (Waiting.Dequeue() is var report && !IsAct(report)) Waiting.Enqueue(report);
    }

    private static bool IsTouched()
    {
        if (Touches.IsAnyDown) return true;
        foreach (var report in Waiting)
            if (IsAct(report)) return true;
        return false;
    }

    /// <summary>Pointing at something is none, and letting go only ends one.</summary>
    private static bool IsAct(in Report report) => report.Kind is Kind.Press or Kind.Wheel or Kind.KeyDown or Kind.Text;

    private static bool Take(in Report report, ref Vector2 wheel)
    {
        switch (report.Kind)
        {
            // What a key has done comes first.
            case Kind.Press when IsHeldUp || Keys.Strokes.Length > 0: return false;
            case Kind.Press: return Touches.Press(report.Touch, report.At) && Note(report);
            case Kind.Move: return Touches.Move(report.Touch, report.At);
            case Kind.Release: return Touches.Release(report.Touch, report.At) && Note(report);
            case Kind.KeyDown: return Keys.Press(report.Key);
            case Kind.KeyUp: Keys.Release(report.Key); break;
            case Kind.Text: Keys.Type(report.Text); break;
            case Kind.Wheel: wheel += report.At; break;
        }
        return true;
    }

    private static bool Note(in Report report)
    {
        LastTime = report.Time;
        return true;
    }
}
