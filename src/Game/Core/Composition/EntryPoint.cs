using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The root of a game scene: it makes the scene's controllers, starts them, lets them tick, and tells them what happens to the window. It
/// stands last in its scene, so that all views are there before it starts.
/// </summary>
public sealed partial class EntryPoint : Component, ICompositor
{
    private static EntryPoint? _instance;

    private readonly List<object> _directInjections = [];
    private ControllerRegistry _controllers = null!;
    private TickController? _tickController;
    private bool _isLoaded;

    static EntryPoint() => Host.AddReset(nameof(EntryPoint), static () => (_instance, GameLoaded) = (null, false));

    /// <summary>The start of a scene is over, and no other scene is on its way.</summary>
    public static bool GameLoaded { get; set; }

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

    public void SetLoadStatus(bool status) => _isLoaded = status;

    protected override void OnCreate()
    {
        if (_instance.Exists()) _instance.Object.Destroy();
        _instance = this;
        _controllers = new ControllerRegistry(this, CityEventType);
        Host.FocusChanged += OnFocusChanged;
        Host.Quitting += OnQuit;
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
        if (_isLoaded && GameLoaded) _tickController!.LateTick();
    }

    protected override void OnDestroy()
    {
        Host.FocusChanged -= OnFocusChanged;
        Host.Quitting -= OnQuit;
        _initController?.OnDestroy();
        if (_instance == this) _instance = null;
    }
}
