using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// The whole game as it is shipped, with its art but without a window, played from outside. Time passes only in the calls that say so.
/// An error in the journal ends the call in which it was written, unless it is expected. There is one at a time in a process.
/// </summary>
public sealed class GameDriver : IDisposable
{
    /// <summary>Seconds in which a window must have come to rest, and in which a scene must have started.</summary>
    private const double ReachLimit = 5, StartLimit = 60;

    /// <summary>Seconds from the start of a scene until it has greeted the player, if it does.</summary>
    private const double GreetingTime = 2;

    private readonly GameSetup _setup;
    private readonly Complaints _complaints = new();
    private readonly BorrowedArt _art = BorrowedArt.Take(Art.Art.Register);
    private readonly Dictionary<Type, object> _containers = [];
    private GameData _tables = new();
    private bool _isPrepared;

    /// <summary>Starts a new game, in a data folder of its own.</summary>
    public GameDriver(GameSetup? setup = null)
    {
        _setup = setup ??= new GameSetup();
        foreach (string words in setup.ExpectedErrors) _complaints.Expect(words);
        Host = new TestHost(setup.Host, BeginProcess) { ExpectsFailures = true, AfterFrame = OnFrame };
        try
        {
            Host.Sleep(setup.ContinuesAfter ?? 0);
            Start();
            if (setup.City != CityEventType.None) Enter(setup.City);
            Purse.Money = setup.Money ?? Purse.Money;
            Purse.Crystals = setup.Crystals ?? Purse.Crystals;
            Purse.Medals = setup.Medals ?? Purse.Medals;
            Purse.ManagerCoins = setup.ManagerCoins ?? Purse.ManagerCoins;
        }
        catch
        {
            End();
            throw;
        }
    }

    public event Action? FramePassed;

    /// <summary>Single frames, fingers and keys, the device's clock, the journal.</summary>
    public TestHost Host { get; }

    /// <summary>The player does not touch the open game while time passes. Otherwise the player is there, with or without clicks.</summary>
    public bool IsLeftAlone { get; set; }

    public Purse Purse => Purse.Now;

    /// <summary>The errors in the journal so far, without the ordinary ones.</summary>
    public IReadOnlyList<string> Errors => _complaints.Errors;

    /// <summary>The window on top.</summary>
    public PanelBase? Window => ViewHolder.CurrentPanel;

    /// <summary>A controller by any of its interfaces, or a view by its class. Every new scene has new ones: ask again after a restart.</summary>
    public T Get<T>() where T : class => Running.Get<T>();

    /// <summary>All controllers with an interface, or all views of a class.</summary>
    public T[] All<T>() where T : class => Running.All<T>();

    /// <summary>The tables of the present scene, as a controller gets them.</summary>
    public T Tables<T>() where T : IPartialGameDataContainer =>
        (T)(_containers.GetValueOrDefault(typeof(T)) ?? (_containers[typeof(T)] = _tables.PrepareContainer<T>()));

    /// <summary>From now on errors that contain these words are no fault.</summary>
    public void ExpectError(string words) => _complaints.Expect(words);

    // ---------- time ----------

    /// <summary>Seconds in frames as a player has them.</summary>
    public void Pass(double seconds) => Host.Pass(seconds);

    /// <summary>Seconds in the longest frames that the game counts in full: a tenth of the work.</summary>
    public void Skip(double seconds) => Host.Step((int)Math.Ceiling(seconds / Clock.LongestFrame), Clock.LongestFrame);

    /// <summary>Usual frames until something holds; fails when it does not within so many seconds.</summary>
    public void Until(Func<bool> test, double within = 10) => Host.StepUntil(test, within);

    /// <summary>Long frames until something holds, for what takes minutes; fails when it does not within so many seconds.</summary>
    public void SkipUntil(Func<bool> test, double within = 600) => Host.StepUntil(test, within, Clock.LongestFrame);

    /// <summary>After whatever changes scenes, such as a new tier: waits until the new one can be played.</summary>
    public void AwaitScene()
    {
        Until(static () => EntryPoint.IsPlaying && !LoadCanvas.UsingLoadingScreen, StartLimit);
        Pass(GreetingTime);
    }

    // ---------- eyes and hands; see Sight for how things are named ----------

    public bool Sees(string path) => Sight.Find(path) is not null;

    /// <summary>Waits a moment for a thing to be shown.</summary>
    public SceneObject Find(string path)
    {
        SceneObject? found = null;
        Await(() => (found = Sight.Find(path)) is null ? Reach.Missing(path).Obstacle : null);
        return found!;
    }

    /// <summary>The texts on a thing and below it.</summary>
    public string[] Texts(string path) => Sight.TextsOf(Find(path));

    /// <summary>Clicks on the first widget of that name which the mouse can reach; fails when all of them stay covered.</summary>
    public void Click(string path) => Host.Click(PointOn(path, () => Sight.FindAll(path)));

    public void Click(SceneObject widget) => Host.Click(PointOn(Sight.PathOf(widget), () => widget.ActiveInScene ? [widget] : []));

    public void Click(Component widget) => Click(widget.Object);

    /// <summary>Keeps the mouse button down on a widget.</summary>
    public void Hold(string path, double seconds)
    {
        var point = PointOn(path, () => Sight.FindAll(path));
        Host.Press(point);
        Pass(seconds);
        Host.Release(point);
    }

    /// <summary>Moves the camera to a thing in the world and taps it; fails when windows or other things hide it.</summary>
    public void Tap(string path) => Tap(Find(path));

    public void Tap(Component thing) => Tap(thing.Object);

    public void Tap(SceneObject thing)
    {
        var reach = default(Reach);
        Await(() => (reach = Aim.AtThing(thing)).Obstacle);
        Host.Click(reach.Point);
    }

    /// <summary>Presses Escape until no window is open. The question about the game, which may come meanwhile, is put off.</summary>
    public void CloseWindows() => Await(() =>
    {
        if (Window is not { } open) return Sight.IsWorldCovered ? "The backdrop of a window stays." : null;
        if (open is RateUsPopup) Click($"{nameof(RateUsPopup)}/later");
        else Host.Press(Key.Escape);
        return $"{open.GetType().Name} does not close.";
    });

    // ---------- coming and going ----------

    /// <summary>Goes to the city of the running event without a click. Every start of the game is in the factory.</summary>
    public void Enter(CityEventType city)
    {
        PreparedEvent.SetOutFor(city);
        AwaitScene();
    }

    /// <summary>The window is minimised for so many seconds.</summary>
    public void Leave(double seconds)
    {
        Host.Hide();
        Host.Sleep(seconds);
        Host.Show();
        Pass(1);
        AwaitScene();
    }

    /// <summary>The window stays open for so many seconds, untouched; then the player is back.</summary>
    public void LeaveOpen(double seconds)
    {
        IsLeftAlone = true;
        Skip(seconds);
        IsLeftAlone = false;
        Presence.Touch();
        Pass(GreetingTime);
    }

    /// <summary>Afterwards the data folder holds all, and is not written to until the next frame.</summary>
    public void Save()
    {
        Get<IGameSaver>().SaveAll();
        SaveStep.Finish();
    }

    /// <summary>The player closes the game, and starts it again after so many seconds.</summary>
    public void Restart(double away = 0)
    {
        Host.Quit();
        Kill(away);
    }

    /// <summary>The process ends without a word, and is started again after so many seconds.</summary>
    /// <param name="meanwhile">What happens to the files while it does not run.</param>
    public void Kill(double away = 0, Action? meanwhile = null)
    {
        Host.Restart();
        meanwhile?.Invoke();
        Host.Sleep(away);
        Start();
    }

    public void Dispose()
    {
        End();
        _complaints.Check();
    }

    private void BeginProcess()
    {
        Journal.Written += _complaints.Hear;
        GameScenes.Register();
        GameDataController.Loaded += TakeTables;
        Scenes.SceneLoaded += (_, mode) =>
        {
            if (mode == SceneMode.Single) PrepareScene();
        };
        foreach (var prepare in _setup.AtEveryStart) prepare();
    }

    /// <summary>Goes to the factory without the loader, which would have asked for the time.</summary>
    private void Start()
    {
        GameTime.TrySyncTime(10);
        Until(static () => GameTime.TimeSynced || !Platform.Network.IsReachable);
        Host.Load(LoadCanvas.MainSceneName);
        AwaitScene();
    }

    private void OnFrame()
    {
        _complaints.Check();
        if (!IsLeftAlone) Presence.Touch();
        FramePassed?.Invoke();
    }

    private void TakeTables(GameData loaded)
    {
        if (!_setup.Offers) PastOffers.SwitchOffRecurring(loaded);
        foreach (var change in _setup.SheetChanges) change(loaded);
        _tables = loaded;
        _containers.Clear();
    }

    private void PrepareScene()
    {
        var controllers = EntryPoint.Controllers;
        if (!_isPrepared && _setup.ContinuesAfter is null)
            foreach (var preparation in (Type[])[typeof(Preparation), typeof(PreparedTasks)]) controllers.CreateController(preparation, _setup);
        _isPrepared = true;
        foreach (var standIn in _setup.StandIns)
            controllers.Replace(standIn.Face, standIn.InFrontOf(() => controllers.GetDependencies(standIn.Face).GetValue(0)!));
    }

    /// <summary>Where a click reaches one of the widgets, as soon as it stands still there.</summary>
    private Vector2 PointOn(string name, Func<IEnumerable<SceneObject>> find)
    {
        var last = Reach.Missing(name);
        Await(() =>
        {
            var before = last;
            last = Aim.AtWidget(name, [.. find()]);
            bool standsStill = before.Obstacle is null && Vector2.Distance(before.Point, last.Point) < 2;
            return last.Obstacle ?? (standsStill ? null : $"{name} does not stand still.");
        });
        return last.Point;
    }

    /// <summary>Steps until nothing is in the way any more, or fails with what is.</summary>
    private void Await(Func<string?> obstacle)
    {
        for (double passed = 0; obstacle() is { } reason; passed += TestHost.FrameLength)
        {
            if (passed > ReachLimit) throw new OutOfReachException(reason);
            Host.Step();
        }
    }

    private void End()
    {
        Host.Dispose();
        _art.Dispose();
    }
}
