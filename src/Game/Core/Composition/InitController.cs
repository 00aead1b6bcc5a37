using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Starts the controllers of a scene, and tells them what happens to the program. Pausing it pauses the whole game. A controller that
/// fails to start keeps no other from it.
/// </summary>
public sealed class InitController : IPause, IPauseBehavior, IInitController
{
    [Inject] private IInit[] _init = [];
    [Inject] private ILateInit[] _lateInit = [];
    [Inject] private IPause[] _pause = [];
    [Inject] private IReturn[] _return = [];
    [Inject] private IDestroy[] _destroy = [];
    [Inject] private IExit[] _exit = [];
    [Inject] private IFocus[] _focus = [];
    [Inject] private ISessionInit[] _sessionInits = [];
    [Inject] private IDataBase _db = null!;

    private readonly ICompositor _compositor;
    private readonly List<object> _failed = [];
    private DbValue<bool>? _sessionStarted;

    /// <summary>Behind the loading screen every step of the start has a frame of its own.</summary>
    private bool _spread;

    static InitController() => Host.AddReset(nameof(InitController), static () => InitReference = null);

    public InitController(ICompositor compositor)
    {
        _compositor = compositor;
        InitReference = this;
    }

    /// <summary>The one of the current scene; null between scenes.</summary>
    public static InitController? InitReference { get; private set; }

    /// <summary>The share of controllers that have had the first part of their start.</summary>
    public float InitProgress { get; private set; }

    /// <summary>Every controller has had both parts of its start, so its state may be saved.</summary>
    public bool Initialized { get; private set; }

    /// <summary>Those that did not get through the first part of their start.</summary>
    public IReadOnlyCollection<object> Failed => _failed;

    private DbValue<bool> SessionStarted => _sessionStarted ??= new DbValue<bool>(_db, "game.session.state", false, SaveType.CityIndependent);

    /// <summary>Ends when every controller had its turn; behind the loading screen this includes the second part of the start.</summary>
    public async Task Init()
    {
        GameTime.Cache();
        _spread = LoadCanvas.UsingLoadingScreen;
        if (!_spread) _compositor.SetLoadStatus(true);
        for (int i = 0; i < _init.Length; i++)
        {
            if (_spread && i > 0) await Host.NextFrame();
            if (!Attempt(_init[i], _init[i].Init)) _failed.Add(_init[i]);
            InitProgress = (i + 1f) / _init.Length;
        }
        if (!_spread) return;

        for (int i = 0; i < _lateInit.Length; i++)
        {
            if (i > 0) await Host.NextFrame();
            Attempt(_lateInit[i], _lateInit[i].LateInit);
        }
        Initialized = true;
        await Host.NextFrame();
        LoadCanvas.OnSceneInited();
        _compositor.SetLoadStatus(true);
    }

    public void LateInit()
    {
        if (_spread) return;
        foreach (var controller in _lateInit) Attempt(controller, controller.LateInit);
        Initialized = true;
    }

    /// <summary>A change of scenes within a session begins no new one.</summary>
    public void SessionInit()
    {
        if (SessionStarted.Value) return;
        foreach (var controller in _sessionInits) controller.SessionInit();
        SessionStarted.Save(true);
        Log.EmptyTraceLog("Session init completed");
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        GameTime.Cache();
        SessionStarted.Save(!pauseStatus);
        foreach (var controller in _pause)
            if (controller != this) Isolated.Run(() => controller.Pause(pauseStatus, reason));
    }

    public void OnReturn(GameTimestamp leftAt)
    {
        foreach (var controller in _return) Isolated.Run(() => controller.OnReturn(leftAt));
    }

    public void OnFocusChanged(bool status)
    {
        GameTime.Cache();
        foreach (var controller in _focus) Isolated.Run(() => controller.FocusChange(status));
    }

    public void OnExit()
    {
        Log.EmptyTraceLog("OnExit loop started", JournalLevel.Warning);
        foreach (var controller in _exit) Isolated.Run(controller.OnExit);
        _sessionStarted?.Save(false);
        Journal.Milestone("Session ended");
    }

    public void OnDestroy()
    {
        foreach (var controller in _destroy) Isolated.Run(controller.OnDestroy);
        if (InitReference == this) InitReference = null;
    }

    public void FlushSession() => SessionStarted.Save(false);

    private static bool Attempt(object controller, Action start)
    {
        try
        {
            start();
            return true;
        }
        catch (Exception error)
        {
            Log.EmptyTraceLog($"{start.Method.Name} failed at {controller.GetType().Name} + {error}", JournalLevel.Error);
            Journal.Unhandled(error);
            ViewHolder.GetView<ErrorPanel>()?.ActivateWithType(ErrorPanel.ErrorType.ErrorOnLoading);
            return false;
        }
    }
}
