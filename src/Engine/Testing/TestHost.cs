using System.Globalization;
using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// A running game without window, graphics or sound, for tests. Each one starts the process afresh, with a data folder of its own;
/// time passes only in the calls that say so. What throws inside a frame ends the test, unless failures are expected. A test that itself
/// begins asynchronous code makes its host in its own body: runners give each test another context than its class.
/// </summary>
public sealed class TestHost : IDisposable
{
    /// <summary>Seconds of a frame at the rate the game aims at.</summary>
    public const double FrameLength = 1 / 30d;

    private readonly List<JournalLine> _lines = [];
    private readonly List<Exception> _failures = [];
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;
    private readonly SynchronizationContext? _context = SynchronizationContext.Current;
    private readonly HostOptions _options;
    private readonly Action? _start;
    private double _uptime = 1000;
    private DateTime _deviceStart = new DateTime(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc).AddSeconds(-1000);

    /// <summary><paramref name="start"/> registers what the program consists of, at every start.</summary>
    public TestHost(HostOptions? given = null, Action? start = null)
    {
        _start = start;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        _options = given ?? new HostOptions();
        _options = _options with
        {
            Seed = _options.Seed ?? 1,
            Uptime = _options.Uptime ?? (() => _uptime),
            DeviceTime = _options.DeviceTime ?? (() => DeviceTime),
            DataFolder = _options.DataFolder ?? Directory.CreateTempSubdirectory("velmora-test-").FullName,
        };
        Fonts.Read(_options.ContentFolder);
        Restart();
    }

    /// <summary>Lets <see cref="Failures"/> grow instead of ending the test.</summary>
    public bool ExpectsFailures { get; set; }

    /// <summary>Looks at every frame, and ends the test by throwing.</summary>
    public Action? AfterFrame { get; init; }

    /// <summary>Exceptions that ended a hook, a routine, an event or a continuation.</summary>
    public IReadOnlyList<Exception> Failures => _failures;

    /// <summary>Everything written to the journal.</summary>
    public IReadOnlyList<JournalLine> Lines => _lines;

    public string DataFolder => _options.DataFolder!;

    /// <summary>The device's clock, which goes on with the frames; noon of 2 March 2026 at first.</summary>
    public DateTime DeviceTime { get => _deviceStart.AddSeconds(_uptime); set => _deviceStart = value.AddSeconds(-_uptime); }

    /// <summary>Fixes the next shared random draws, each from 0 to 1; whole numbers lie at that share of their range.</summary>
    public static void Draw(params float[] shares) => Chance.Shared = new PlannedChance(shares);

    /// <summary>Ends the process and starts it again over the same data folder.</summary>
    public void Restart()
    {
        Host.ResetStatics();
        Host.Start(_options);
        Journal.Written += line => { lock (_lines) _lines.Add(line); };
        Journal.Failed += error => { lock (_failures) _failures.Add(error); };
        _start?.Invoke();
    }

    /// <summary>For long runs, whose journal would fill the memory.</summary>
    public void ForgetLines()
    {
        lock (_lines) _lines.Clear();
    }

    // ---------- scenes ----------

    /// <summary>Steps until the scene is there.</summary>
    public Scene Load(string scene, SceneMode mode = SceneMode.Single)
    {
        var load = Scenes.Load(scene, mode);
        StepUntil(() => load.IsDone);
        return load.Scene!;
    }

    /// <summary>Puts an object into the active scene.</summary>
    public SceneObject Add(SceneObject root)
    {
        Host.TakeThread();
        Scenes.Enter(Scenes.Active, root);
        return root;
    }

    /// <summary>Puts a component into the active scene, on an object of its own.</summary>
    public T Add<T>() where T : Component, new() => Add(new SceneObject(typeof(T).Name)).Add<T>();

    // ---------- time ----------

    public void Step(int frames = 1, double seconds = FrameLength)
    {
        for (int i = 0; i < frames; i++)
        {
            _uptime += seconds;
            Host.Frame(seconds);
            DiskWork.AwaitAnswers();
            if (_failures.Count > 0 && !ExpectsFailures) throw new InvalidOperationException("Something failed in this frame.", _failures[0]);
            AfterFrame?.Invoke();
        }
    }

    /// <summary>Frames for that many seconds.</summary>
    public void Pass(double seconds) => Step((int)Math.Round(seconds / FrameLength));

    /// <summary>Steps until the test holds; fails when it does not within the given seconds.</summary>
    public void StepUntil(Func<bool> test, double within = 10, double frame = FrameLength)
    {
        for (double passed = 0; !test(); passed += frame)
        {
            if (passed > within) throw new TimeoutException($"It did not come true within {within} seconds.");
            Step(1, frame);
        }
    }

    // ---------- fingers and keys; each call takes the frames it needs ----------

    /// <summary>The middle of an interface object in virtual pixels.</summary>
    public static Vector2 PointOf(SceneObject target) => target.Rect.ToScreen((target.Rect.Low + target.Rect.High) / 2);

    public void Press(Vector2 at, int touch = 0)
    {
        InputFeed.Press(at, touch);
        Step();
    }

    public void Press(SceneObject target) => Press(PointOf(target));

    public void Move(Vector2 to, int touch = 0)
    {
        InputFeed.Move(to, touch);
        Step();
    }

    public void Release(Vector2 at, int touch = 0)
    {
        InputFeed.Release(at, touch);
        Step();
    }

    public void Click(Vector2 at)
    {
        Press(at);
        Release(at);
    }

    public void Click(SceneObject target) => Click(PointOf(target));

    public void Click(Component target) => Click(target.Object);

    /// <summary>Presses, moves evenly over some frames and lets go.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 6)
    {
        Press(from);
        for (int i = 1; i <= frames; i++) Move(Vector2.Lerp(from, to, i / (float)frames));
        Release(to);
    }

    /// <summary>Turns the wheel over a point; away from the player is up.</summary>
    public void Wheel(Vector2 at, float notches)
    {
        InputFeed.Move(at);
        InputFeed.Wheel(new Vector2(0, notches));
        Step();
    }

    public void Press(Key key)
    {
        InputFeed.KeyDown(key);
        InputFeed.KeyUp(key);
        Step();
    }

    public void Type(string text)
    {
        InputFeed.Text(text);
        Step();
    }

    // ---------- the window ----------

    /// <summary>The window is minimised.</summary>
    public void Hide()
    {
        Host.ReportFocus(false);
        Step();
    }

    /// <summary>The window is shown again.</summary>
    public void Show()
    {
        Host.ReportFocus(true);
        Step();
    }

    /// <summary>Asks the game to end and waits until it has.</summary>
    public void Quit()
    {
        Host.Quit();
        StepUntil(() => Host.HasQuit);
    }

    /// <summary>The machine sleeps that long; the next frame comes after it.</summary>
    public void Sleep(double seconds) => _uptime += seconds;

    /// <summary>Ends the process and removes what it wrote.</summary>
    public void Dispose()
    {
        Host.ResetStatics();
        SynchronizationContext.SetSynchronizationContext(_context);
        CultureInfo.CurrentCulture = _culture;
        if (Directory.Exists(DataFolder)) Directory.Delete(DataFolder, true);
    }
}
