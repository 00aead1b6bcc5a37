namespace Velmora.Engine;

/// <summary>
/// Plays the states of a plan on its object and the parts below. When the object is hidden, everything goes back: pose, state and what
/// was set. Flags and numbers set on a hidden one wait for its next showing, triggers are dropped.
/// </summary>
public sealed class Animator : MovingComponent
{
    [SceneData] private AnimatorPlan? _plan;
    private readonly Playhead _head;
    private readonly AnimatorValues _values = new();
    private List<(AnimatorState State, StateBehaviour Behaviour)>? _behaviours;
    private AnimatorState? _state;
    private Rig? _rig;
    private double _blend, _blended;
    private bool _settled;

    public Animator() => _head = new Playhead(this);

    public AnimatorPlan? Plan
    {
        get => _plan;
        set
        {
            if (_plan == value) return;
            _plan = value;
            _behaviours = null;
            Rebind();
        }
    }

    /// <summary>1 is the clips' own speed; a very large one ends what is playing at once.</summary>
    [field: SceneData] public double Speed { get; set; } = 1;

    [field: SceneData] public bool CallsEvents { get; set; } = true;

    /// <summary>The state it is in, or is turning into.</summary>
    public string State => (_state ?? _plan?.States[0])?.Name ?? "";

    /// <summary>How often the state's clip has played: 0 at its start, at least 1 when played through, counting on in loops.</summary>
    public double Progress => _state is null ? 0 : _head.Progress;

    /// <summary>Its pose is still mixed with that of the last state.</summary>
    public bool InTransition => _blended < _blend - Clock.Tolerance;

    /// <summary>What can be played, each with name and length.</summary>
    public IEnumerable<Clip> Clips => _plan?.States.Select(known => known.Clip).OfType<Clip>() ?? [];

    /// <summary>The number that stands for a parameter's name.</summary>
    public static int Id(string name)
    {
        int sum = 17;
        foreach (char letter in name) sum = unchecked(sum * 16777619 ^ letter);
        return sum;
    }

    /// <summary>Lasts until a way has used it.</summary>
    public void SetTrigger(AnimatorParameter name)
    {
        if (_plan is not null && !_plan.Knows(name.Id)) Journal.Warning($"No way of \"{Object}\" asks for the trigger \"{name}\".");
        if (Object.ActiveInScene) _values.SetTrigger(name.Id);
    }

    public void ResetTrigger(AnimatorParameter name) => _values.ResetTrigger(name.Id);

    public void Set(AnimatorParameter name, bool value) => _values[name.Id] = value ? 1 : 0;

    public void Set(AnimatorParameter name, double value) => _values[name.Id] = value;

    /// <summary>The number that is set; a flag or trigger counts as 1.</summary>
    public double Get(AnimatorParameter name) => _values[name.Id];

    /// <summary>Goes to a state at once.</summary>
    public void Play(string name, double progress = 0) => Enter(_plan!.Find(name), 0, progress);

    /// <summary>Goes to a state and turns into its pose within some seconds.</summary>
    public void CrossFade(string name, double seconds) => Enter(_plan!.Find(name), seconds);

    /// <summary>The first of a kind that the plan gives to its states.</summary>
    public T? Behaviour<T>() where T : StateBehaviour => Behaviours.Select(known => known.Behaviour).OfType<T>().FirstOrDefault();

    /// <summary>Begins anew, with nothing set.</summary>
    public void Rebind()
    {
        Reset();
        if (Running) Begin();
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Begin();
    }

    internal override void OnHidden()
    {
        base.OnHidden();
        if (_state is null) _values.DropTriggers();
        else Reset();
    }

    private protected override void Advance(double seconds)
    {
        if (_plan is null || _state is null) return;
        double left = seconds * Speed;
        // As many ways as there are states: a circle of empty ones would never end.
        for (int ways = _plan.States.Count; ways > 0; ways--)
        {
            var (way, wait) = _values.NextByTime(_state, _head);
            double part = Math.Min(left, wait);
            _blended += part;
            if (!_head.Advance(part * _state.Speed, CallsEvents)) return;
            if (way is null || wait > left) break;
            left -= part;
            if (!Follow(way)) return;
        }
        if (_values.NextByTest(_plan, _state, _head) is { } open && !Follow(open)) return;
        Show();
    }

    private void Begin()
    {
        if (_state is null && _plan is { States.Count: > 0 }) Enter(_plan.States[0], 0);
    }

    /// <summary>False when a listener has hidden the object.</summary>
    private bool Follow(AnimatorWay way)
    {
        _values.Use(way);
        Enter(_plan!.Find(way.To), way.Blend);
        return _state is not null;
    }

    private void Enter(AnimatorState next, double seconds, double progress = 0)
    {
        var last = _state;
        _rig?.Keep();
        _state = next;
        _blend = seconds;
        _blended = 0;
        _settled = false;
        _head.Start(next.Clip, next.Loops, progress * (next.Clip?.Length ?? 0));
        StartNow();
        foreach (var (told, behaviour) in Behaviours)
            if (told == last) behaviour.OnLeave(this);
        foreach (var (told, behaviour) in Behaviours)
            if (told == next) behaviour.OnEnter(this);
    }

    private void Show()
    {
        if (_settled) return;
        (_rig ??= new Rig(Object)).Show(_head.Clip, _head.PassTime, InTransition ? (float)(_blended / _blend) : 1);
        _settled = _head.IsOver && !InTransition;
    }

    private void Reset()
    {
        _state = null;
        _blend = 0;
        _blended = 0;
        _head.Start(null);
        _values.Clear();
        _rig?.Release();
    }

    private List<(AnimatorState State, StateBehaviour Behaviour)> Behaviours =>
        _behaviours ??= [.. _plan?.States.SelectMany(known => known.Behaviours.Select(make => (known, make()))) ?? []];
}
