using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Text.Json;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Tour;

/// <summary>
/// The real program in its window, played with mouse and keyboard. Nothing is waited for by the clock: only until it is
/// seen. Each deed is over when the game has noticed it. Things are named as <see cref="Sight"/> says.
/// </summary>
public sealed class RealGame : IDisposable
{
    public const string PlainLocale = "en_GB.UTF-8", LocaleWithDecimalComma = "fr_FR.UTF-8";

    public static readonly Vector2 Phone = new(540, 960), Tablet = new(720, 960), Wide = new(1280, 720);

    private const string TheWindow = "search --name ^Velmora$";

    /// <summary>A picture with more of a single colour shows nothing.</summary>
    private const double MostOfOneColour = .8;

    /// <summary>What a busy machine may need for a frame, or for a start.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(150);

    /// <summary>Seconds of the game's own time in which something must show; a busy machine makes them last longer.</summary>
    private const double UsualLimit = 30;

    private readonly SpareDesktop _desktop;
    private readonly PlayersData _data;
    private readonly Album _album;
    private readonly GameProcess _process;
    private Box? _onDesktop;
    private Vector2 _mouse;

    public RealGame(SpareDesktop desktop, PlayersData data, Album album, Vector2 size, string locale = PlainLocale)
    {
        desktop.MakeSureOfRoomFor(size);
        _desktop = desktop;
        _data = data;
        _album = album;
        _process = new GameProcess(desktop, data, size, locale);
    }

    /// <summary>All of the game's window.</summary>
    public Box Whole => new(Vector2.Zero, OnDesktop.Size);

    private Box OnDesktop => _onDesktop ??= Measure();

    // ---------- inside ----------

    /// <summary>Runs a static function inside the game: <c>Ask(static () => EntryPoint.Controllers.Get&lt;IPrestige&gt;().CurrentTier)</c>.</summary>
    public T Ask<T>(Func<T> function) => Ask<T>(Question.For(function, null, atOnce: false));

    public T Ask<TArgument, T>(Func<TArgument, T> function, TArgument argument) => Ask<T>(Question.For(function, argument, atOnce: false));

    /// <summary>Does inside the running game what no player can do. The deed must be static.</summary>
    public void Cheat(Action deed) => Ask<object>(Question.For(deed, null, atOnce: false));

    public void Cheat<TArgument>(Action<TArgument> deed, TArgument argument) => Ask<object>(Question.For(deed, argument, atOnce: false));

    // ---------- eyes ----------

    /// <summary>All that are shown, or those on one thing.</summary>
    public string[] Texts(string? thing = null) => thing is null ? Ask(Eyes.AllTexts) : Ask(Eyes.Texts, thing);

    /// <summary>What can be clicked now, one line for each.</summary>
    public string[] Widgets() => Ask(Eyes.Widgets);

    /// <summary>Where something is in the window now.</summary>
    public Box? Find(string thing) => Ask(Eyes.Place, thing);

    /// <summary>Waits until something shows and stands still.</summary>
    public Box See(string thing) => Steady(() => Find(thing), () => $"{thing} to show and stand still");

    public void SeeNo(string thing) => Wait($"{thing} to go", () => Find(thing) is null);

    /// <summary>Waits until the loading screen has given way to a place.</summary>
    public void AwaitScene() =>
        Wait("the scene", () => Ask(static () => EntryPoint.IsPlaying && Sight.Find(nameof(LoadCanvas)) is null), within: 150);

    /// <summary>Goes to the city of the running event without a click.</summary>
    public void Enter(CityEventType city)
    {
        Cheat(PreparedEvent.SetOutFor, city);
        AwaitScene();
    }

    /// <summary>Keeps a picture of a step as soon as it shows something, and tells its file.</summary>
    public string Picture(string step)
    {
        Wait("the window to be drawn", () => Ask(Eyes.IsWindowShown));
        AwaitDrawing();
        return Keep(step, static shot => shot.ShareOfOneColour < MostOfOneColour);
    }

    // ---------- time ----------

    /// <param name="within">Seconds as the game counts them.</param>
    public void Wait(string what, Func<bool> test, double within = UsualLimit) => Wait(() => what, test, within);

    /// <summary>Lets minutes of the game pass in seconds, until something shows.</summary>
    public void SitOut(string thing) => SitOut($"{thing} to come", () => Find(thing) is not null);

    /// <summary>Hours or days pass at once in a game that goes on meanwhile.</summary>
    public void SetClockForward(double seconds) => Cheat(TourClock.SetForward, seconds);

    /// <summary>The game runs in frames of a third of a second meanwhile.</summary>
    /// <param name="isAlone">The player is away, and does not touch it.</param>
    public void SitOut(string what, Func<bool> test, bool isAlone = false)
    {
        Wait(what, () =>
        {
            Cheat(static () => { Clock.Scale = Clock.LongestFrame / Math.Max(Clock.RealDelta, TestHost.FrameLength); });
            if (!isAlone) Cheat(Presence.Touch);
            return test();
        }, within: 10 * UsualLimit);
        SetSpeed(1);
    }

    // ---------- hands ----------

    /// <summary>Clicks on the first widget of that name which the mouse can reach, after scrolling to it.</summary>
    public void Click(string widget) => Click(Reach(Eyes.ToClick, widget));

    public void Click(Vector2 at) => Use("click 1", at);

    /// <summary>Leaves the mouse on a widget until its bubble has opened.</summary>
    public void Rest(string widget)
    {
        Point(Reach(Eyes.ToClick, widget));
        See("bubble");
    }

    /// <summary>Keeps the mouse button down on a widget until something holds.</summary>
    public void Hold(string widget, Func<bool> until)
    {
        Use("mousedown 1", Reach(Eyes.ToClick, widget));
        Wait($"holding {widget} to have its effect", until);
        Use("mouseup 1", _mouse);
    }

    /// <summary>Moves the camera to a thing in the world and clicks on it. Time stands still meanwhile, so that it does not drive away.</summary>
    public void Tap(string thing)
    {
        do
        {
            SetSpeed(1);
            Wait($"{thing} to be there, and nothing to cover the town", () => Find(thing) is not null && !IsTownCovered());
            SetSpeed(0);
        }
        while (IsTownCovered()); // by what has just come, and needs time to go
        Click(Reach(Eyes.ToTap, thing));
        SetSpeed(1);
    }

    /// <param name="notches">Away from the player; below 0 the other way.</param>
    public void Wheel(Vector2 at, int notches) => Use($"click --repeat {Math.Abs(notches)} {(notches > 0 ? 4 : 5)}", at);

    /// <param name="key">As X names it: "Escape", "Return", "F1".</param>
    public void Press(string key) => Use($"key {key}", Whole.Middle);

    public void Type(string text)
    {
        _desktop.Do(["type", text]);
        Point(_mouse + Vector2.UnitY);
    }

    /// <summary>Drags what lies in the middle of the window along a way.</summary>
    public void Drag(Vector2 way) => Drag(Whole.Middle - way / 2, Whole.Middle + way / 2);

    public void Drag(Vector2 from, Vector2 to)
    {
        const int Steps = 3;
        Use("mousedown 1", from);
        for (int step = 1; step <= Steps; step++) Point(Vector2.Lerp(from, to, step / (float)Steps));
        Use("mouseup 1", _mouse);
    }

    // ---------- the window ----------

    public void Resize(Vector2 size)
    {
        _desktop.MakeSureOfRoomFor(size);
        _desktop.Do($"{TheWindow} windowmove %1 0 0 windowsize %1 {size.X:0} {size.Y:0}");
        Wait($"a window of {size}", () => Ask(Eyes.Size) == size);
        _onDesktop = null;
    }

    /// <summary>Minimises the window, and brings it back after what the game takes for so many seconds.</summary>
    public void Leave(double seconds = 0, Action? meanwhile = null)
    {
        _onDesktop ??= Measure(); // a game at rest does not tell its size
        _desktop.Do($"{TheWindow} windowminimize");
        Wait("the game to rest", IsAtRest);
        Keep("minimised", static shot => shot.ShareOfOneColour > MostOfOneColour);
        meanwhile?.Invoke();
        Ask<object>(Question.For(TourClock.Jump, seconds, atOnce: true));
        _desktop.Do($"{TheWindow} windowactivate");
        Wait("the game to go on", () => !IsAtRest());
        Picture("back");
    }

    /// <summary>Closes the window, and tells what the game has complained about: errors in its journal, and exceptions.</summary>
    public string Quit()
    {
        NoteTime();
        _desktop.Do("key alt+F4");
        if (_process.AwaitEnd(Patience) is not { } code) Fail("waited in vain for the game to end");
        else if (code != 0) Fail($"saw the game end with {code}");
        return _process.End();
    }

    /// <summary>Ends the process without a word, and tells what the game has complained about.</summary>
    public string Kill()
    {
        NoteTime();
        return _process.End();
    }

    public void Dispose() => _process.Dispose();

    private T Ask<T>(Question question)
    {
        var answer = _process.Ask(question, Patience);
        if (answer is null) Fail("got no answer from the game");
        if (answer.Failure is not null) Fail($"asked what the game could not answer: {answer.Failure}");
        return JsonSerializer.Deserialize<T>(answer.Value, Question.Form)!;
    }

    private T AskAtOnce<T>(Func<T> function) => Ask<T>(Question.For(function, null, atOnce: true));

    /// <summary>Answers come at the beginning of a frame: by the next one, the desktop shows what the last deed has changed.</summary>
    private void AwaitDrawing() => Ask(static () => true);

    private bool IsTownCovered() => Ask(static () => Sight.IsWorldCovered || QuietMoment.IsRewardShowing);

    private bool IsAtRest() => AskAtOnce(static () => Host.Suspended);

    private void SetSpeed(double scale) => Cheat(static scale => Clock.Scale = scale, scale);

    /// <summary>The next start follows this run by a moment.</summary>
    private void NoteTime() => _data.Time = AskAtOnce(static () => TourClock.Now).After(10);

    private void Wait(Func<string> what, Func<bool> test, double within)
    {
        double GameTime() => AskAtOnce(static () => Clock.RealTime);
        var (end, passed) = (GameTime() + within, Stopwatch.StartNew());
        while (!test())
            if (GameTime() > end || passed.Elapsed > Patience + TimeSpan.FromSeconds(within))
                Fail($"waited in vain for {what()}");
    }

    /// <summary>Waits until a look finds the same for some frames.</summary>
    private T Steady<T>(Func<T?> look, Func<string> what) where T : struct
    {
        const int StillFrames = 3;
        var (last, frames) = (default(T?), 0);
        Wait(what, () =>
        {
            var now = look();
            frames = now.Equals(last) ? frames + 1 : 1;
            last = now;
            return now is not null && frames >= StillFrames;
        }, UsualLimit);
        return last!.Value;
    }

    private Vector2 Reach(Func<string, Reach> aim, string thing)
    {
        var reach = default(Reach);
        return Steady<Vector2>(() => (reach = Ask(aim, thing)).Obstacle is null ? reach.Point : null, () => $"{thing}. {reach.Obstacle}");
    }

    /// <summary>The mouse moves on by a pixel: events keep their order, so the game has heard all when it has heard of that.</summary>
    private void Use(string words, Vector2 at)
    {
        Point(at);
        Point(_mouse + Vector2.UnitY, words);
    }

    private void Point(Vector2 at, string before = "")
    {
        _mouse = Vector2.Round(at);
        var there = OnDesktop.Low + _mouse;
        _desktop.Do($"{before} mousemove {there.X:0} {there.Y:0}");
        Wait($"the mouse to reach {_mouse}", () => Ask(Eyes.Mouse) == _mouse);
    }

    private Box Measure()
    {
        var size = Ask(Eyes.Size);
        var corner = _desktop.FindMouse(after: $"{TheWindow} mousemove --window %1 0 0");
        return new Box(corner, corner + size);
    }

    private string Keep(string step, Func<Shot, bool> isRight)
    {
        Shot shot = null!;
        Wait($"the picture \"{step}\"", () => isRight(shot = Shoot()));
        return _album.Add(step, shot);
    }

    private Shot Shoot()
    {
        var part = OnDesktop;
        bool stands = AskAtOnce(Standstill.Begin);
        // By the time that the desktop answers, it has shown all that it was given.
        _desktop.Do("getmouselocation");
        var shot = _desktop.Shoot(part);
        if (stands) AskAtOnce(Standstill.End);
        return shot;
    }

    /// <summary>Tells what the game complained about, which may be the reason.</summary>
    [DoesNotReturn]
    private void Fail(string what)
    {
        string picture = _album.Add("failure", _desktop.Shoot(_desktop.Whole));
        throw new TourException($"The tour {what}\nSee {picture}\n{_process.End()}");
    }
}

/// <summary>The real game did not do what a tour expected.</summary>
public sealed class TourException(string message) : Exception(message);
