using System.Diagnostics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The root of a game scene: it makes the scene's controllers, starts them, lets them tick, and tells them what happens to the window. It
/// stands last in its scene, so that all views are there before it starts.
/// </summary>
public sealed class EntryPoint : Component, ICompositor
{
    /// <summary>Seconds that the time servers get, and seconds between two questions.</summary>
    private const float TimeLimit = 10, TimePeriod = 60;

    private static EntryPoint? _instance;

    // Missing until the scene has come that far.
    [Inject] private INotificationManager? _notificationManager = null;
    [Inject] private IAdController? _adController = null;

    private readonly List<object> _directInjections = [];
    private ControllerRegistry _controllers = null!;
    private TickController? _tickController;
    private bool _isLoaded;
    private InitController? _initController;
    private DataBaseController? _dbController;
    private AutoSaver? _autoSaver;
    private bool _pauseStatus;

    /// <summary>The controllers know that the player has left, so they must hear of the return.</summary>
    private bool _isAbsenceKnown;

    static EntryPoint() => Host.AddReset(nameof(EntryPoint), static () => (_instance, GameLoaded) = (null, false));

    /// <summary>The start of a scene is over, and no other scene is on its way.</summary>
    public static bool GameLoaded { get; set; }

    /// <summary>A scene runs, is launched, and is not about to be left.</summary>
    public static bool IsPlaying => GameLoaded && !GameController.ReloadingGame && _instance is { _isLoaded: true };

    /// <summary>The controllers of the current scene, for tools that look into the game. The game's own classes are injected into.</summary>
    public static ControllerRegistry Controllers => _instance!._controllers;

    /// <summary>Saved values and the location follow it; none in the factory.</summary>
    [field: SceneData] public CityEventType CityEventType { get; init; }

    /// <summary>The root's step, frame and late hooks come before all others.</summary>
    protected override bool LeadsFrame => true;

    /// <summary>Makes a controller while the others are being made; nothing is injected into it before they all are.</summary>
    public static T DirectCreate<T>(params object?[] arguments) where T : class => (T)_instance!._controllers.CreateController(typeof(T), arguments);

    /// <summary>Makes an object that gets what it asks for together with the controllers.</summary>
    public static T DirectInject<T>() where T : class, new()
    {
        var made = new T();
        _instance!._directInjections.Add(made);
        return made;
    }

    /// <summary>Makes an object and gives it what it asks for.</summary>
    public static T DirectInjectNow<T>() where T : class, new() => DirectInject(new T());

    /// <summary>Gives an object what it asks for.</summary>
    public static T DirectInject<T>(T target) where T : class
    {
        _instance!._controllers.InjectImpl(target);
        (target as IInjectable)?.OnInjection();
        return target;
    }

    /// <summary>
    /// The current scene is being left. Its machines move and pay for some frames more, and none of that may get into the save of a new tier
    /// or of a new game.
    /// </summary>
    public static void StopSaving() => _instance?._dbController?.StopWriting();

    public void SetLoadStatus(bool status) => _isLoaded = status;

    protected override void OnCreate()
    {
        if (_instance.Exists()) _instance.Object.Destroy();
        _instance = this;
        _controllers = new ControllerRegistry(this, CityEventType);
        Host.FocusChanged += OnFocusChanged;
        Host.Quitting += OnQuit;
        InputFeed.Touched += Presence.Touch;
        InputFeed.Touched += QuietMoment.NoteTouch;
        QuietMoment.Forget();
        Presence.Returned += OnReturn;
    }

    protected override void OnStep()
    {
        if (_isLoaded && GameLoaded) _tickController!.FixedTick();
    }

    protected override void OnFrame()
    {
        if (!_isLoaded || !GameLoaded) return;
        if (!Host.Shown && ChangePause(true))
        {
            // The window was hidden while the scene was on its way.
            Host.Suspend();
            return;
        }
        _tickController!.Tick();
        _tickController.TickCoroutines();
    }

    protected override void OnLate()
    {
        if (!_isLoaded || !GameLoaded) return;
        _tickController!.LateTick();
        _autoSaver!.EndFrame();
    }

    protected override void OnDestroy()
    {
        Host.FocusChanged -= OnFocusChanged;
        Host.Quitting -= OnQuit;
        InputFeed.Touched -= Presence.Touch;
        InputFeed.Touched -= QuietMoment.NoteTouch;
        Presence.Returned -= OnReturn;
        _initController?.OnDestroy();
        if (_dbController is { IsCloudCopyDue: true }) Isolated.Run(_dbController.SendToCloud);
        if (_instance == this) _instance = null;
    }

    // ---------- the start of a scene ----------

    protected override async void OnStart()
    {
        try
        {
            await StartGame();
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
            GiveUp();
        }
    }

    private async Task StartGame()
    {
        int loadTime = StartUpStopwatch.LoadTime;
        if (loadTime > 0) ReportLoading("start scene upload", loadTime);
        var watch = Stopwatch.StartNew();
        Host.TargetRate = 30;
        Log.EmptyTraceLog("Start scene");

        _initController = DirectCreate<InitController>(this);
        _tickController = DirectCreate<TickController>();
        _dbController = DirectCreate<DataBaseController>(CityEventType);
        var gameData = DirectCreate<GameDataController>();
        _autoSaver = DirectCreate<AutoSaver>(_dbController);
        DirectCreate<ClockKeeper>();
        _controllers.CreateControllers(ControllersQueue.CurrentQueue);
        _controllers.InjectControllers();
        _controllers.InjectImpl(this);
        _directInjections.ForEach(_controllers.InjectImpl);

        Log.EmptyTraceLog("Spreading database");
        _dbController.SpreadDataBase();
        Log.EmptyTraceLog("Spreading game data");
        gameData.SpreadGameData();
        Log.EmptyTraceLog("Spreading coroutines");
        _tickController.Init();

        Log.EmptyTraceLog("Initializing controllers");
        await _initController.Init();
        TextMoneyEffect.SetCurrentEvent(CityEventType);
        gameData.NotStarted = _initController.Failed;
        Log.EmptyTraceLog("Initialization completed");
        _initController.LateInit();
        Log.EmptyTraceLog("Late init completed");
        _initController.SessionInit();
        Log.EmptyTraceLog("Session init completed");
        GameLoaded = true;

        Isolated.Run(_dbController.SendToCloud);
        _notificationManager!.RegisterNotifications(false);
        GameTime.TrySyncTime(TimeLimit);
        _tickController.Every(TimePeriod, static () => GameTime.TrySyncTime(TimeLimit));

        string line = new('*', 53);
        foreach (string text in (string[])[line, $"EntryPoint start execution time: {watch.ElapsedMilliseconds} ms", line])
            Journal.Milestone(text);
        if (loadTime > 0) ReportLoading("full scene uploaded", loadTime + (int)watch.Elapsed.TotalSeconds);
    }

    /// <summary>Only a start that came from the loader knows how long the player has been waiting.</summary>
    private static void ReportLoading(string stage, int seconds) =>
        AnalyticsController.ReportLoading(StartUpStopwatch.IsFirstTimeBoot == 0, stage, seconds);

    /// <summary>Nothing of this scene can be played: says so, and ends the program when the player has read it.</summary>
    private static void GiveUp()
    {
        GameLoaded = false;
        LoadCanvas.OnSceneInited();
        if (ViewHolder.GetView<ErrorPanel>() is not { } panel) return;
        panel.AddSingleOnClose(Host.Quit);
        panel.ActivateWithType(ErrorPanel.ErrorType.ErrorOnLoading);
    }

    // ---------- what happens to the window ----------

    private void OnFocusChanged(bool focusStatus)
    {
        bool acted = ChangePause(!focusStatus);
        _initController?.OnFocusChanged(focusStatus);
        if (acted && !focusStatus) Host.Suspend();
    }

    /// <summary>False when nothing has changed, and while a scene is loading, which cannot pause.</summary>
    private bool ChangePause(bool pauseStatus)
    {
        if (!IsPlaying || pauseStatus == _pauseStatus) return false;
        _pauseStatus = pauseStatus;
        if (!pauseStatus) Presence.Touch();
        // An advert pauses the game by itself; it may have begun, or ended, while the player was away.
        if (!_adController!.WatchingAd || _isAbsenceKnown)
        {
            _isAbsenceKnown = pauseStatus;
            _initController!.Pause(pauseStatus, GamePauseReason.LeaveApp);
        }
        if (pauseStatus) _autoSaver!.SaveAll();
        Isolated.Run(_dbController!.SendToCloud);
        _notificationManager!.RegisterNotifications(pauseStatus);
        return true;
    }

    /// <summary>The end of a pause that the controllers know of tells them the same.</summary>
    private void OnReturn(GameTimestamp leftAt)
    {
        if (IsPlaying && !_isAbsenceKnown) _initController!.OnReturn(leftAt);
    }

    /// <summary>
    /// Controllers that have not started, or that belong to what the player has just left behind, are not saved: their state would take the
    /// place of the real one.
    /// </summary>
    private void OnQuit()
    {
        _initController?.OnExit();
        if (_initController is { Initialized: true } && !GameController.ReloadingGame) _autoSaver!.SaveAll();
        if (_dbController is not null && (GameLoaded || _dbController.IsCloudCopyDue)) Isolated.Run(_dbController.SendToCloud);
        _dbController?.Dispose();
        _notificationManager?.RegisterNotifications(true);
    }
}
