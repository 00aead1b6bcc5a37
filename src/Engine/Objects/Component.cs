using System.Collections;

namespace Velmora.Engine;

/// <summary>Something an object can do or be. Hooks run in the order that <see cref="SceneObject"/> and <see cref="Host"/> describe.</summary>
public abstract class Component
{
    [SceneData] private bool _enabled = true;
    private List<Routine>? _routines;

    public SceneObject Object { get; internal set; } = null!;
    public Pose Pose => Object.Pose;
    public UiRect Rect => Object.Rect;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            Awakening.Update(this);
        }
    }

    /// <summary>Enabled on an object that is active in a scene: the state in which step, frame and late hooks run.</summary>
    public bool Running { get; internal set; }

    internal bool Created { get; set; }

    /// <summary>Every OnCreate around it is over, so it may run.</summary>
    internal bool Settled { get; set; }
    internal bool Started { get; set; }
    internal bool Destroyed { get; set; }

    /// <summary>Rises with every component that comes to life; the order of all frame hooks.</summary>
    internal long BirthOrder { get; set; }

    /// <summary>Step, frame and late hooks of such a component run before all others.</summary>
    protected internal virtual bool LeadsFrame => false;

    /// <summary>It was put on its object, which may still be a template.</summary>
    internal virtual void OnAdded() { }

    /// <summary>
    /// Once, also on inactive objects, when all references are set: set defaults and register, nothing that needs a visible object.
    /// </summary>
    protected internal virtual void OnCreate() { }

    /// <summary>Inside the call that makes the component run.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Inside the call that ends its running.</summary>
    protected internal virtual void OnDisable() { }

    /// <summary>Once, before the first step, frame or late hook.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Every physics step.</summary>
    protected internal virtual void OnStep() { }

    /// <summary>Every frame, before routines and animation.</summary>
    protected internal virtual void OnFrame() { }

    /// <summary>Every frame, after animation.</summary>
    protected internal virtual void OnLate() { }

    /// <summary>At the end of the frame of destruction.</summary>
    protected internal virtual void OnDestroy() { }

    /// <summary>Its object is not active, whether or not it was: nothing of it goes on.</summary>
    internal virtual void OnHidden() => StopAll();

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts steps that run over several frames, the first one inside this call. They end when the object is hidden or destroyed.</summary>
    public Routine Run(IEnumerator steps)
    {
        if (!Object.ActiveInScene || Destroyed)
        {
            Journal.Warning($"Steps were started on \"{Object.Name}\", which is not active.");
            return Routine.Ended;
        }
        var routine = new Routine(steps);
        _routines ??= [];
        _routines.RemoveAll(static old => old.IsDone);
        _routines.Add(routine);
        Routines.Start(routine);
        return routine;
    }

    public void Stop(Routine? routine) => routine?.Stop();

    public void StopAll()
    {
        if (_routines is null) return;
        var running = _routines;
        _routines = null;
        foreach (var routine in running) routine.Stop();
    }
}
