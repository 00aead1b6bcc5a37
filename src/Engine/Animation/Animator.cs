namespace Velmora.Engine;

/// <summary>
/// Plays the states of a plan on its object and the parts below. When the object is hidden, everything goes back: pose, state and what
/// was set. Flags and numbers set on a hidden one wait for its next showing, triggers are dropped.
/// </summary>
public sealed class Animator : MovingComponent
{
    [SceneData] private AnimatorPlan? plan;
    private readonly Playhead head;
    private readonly AnimatorValues values = new();
    private List<(AnimatorState State, StateBehaviour Behaviour)>? behaviours;
    private AnimatorState? state;
    private Rig? rig;
    private double blend, blended;
    private bool settled;

    public Animator() => head = new Playhead(this);

    public AnimatorPlan? Plan
    {
        get => plan;
        set
        {
            if (plan == value) return;
            plan = value;
            behaviours = null;
            Rebind();
        }
    }

    /// <summary>1 is the clips' own speed; a very large one ends what is playing at once.</summary>
    [field: SceneData] public double Speed { get; set; } = 1;

    [field: SceneData] public bool CallsEvents { get; set; } = true;

    /// <summary>The state it is in, or is turning into.</summary>
    public string State => (state ?? plan?.States[0])?.Name ?? "";

    /// <summary>How often the state's clip has played: 0 at its start, at least 1 when played through, counting on in loops.</summary>
    public double Progress => state is null ? 0 : head.Progress;

    /// <summary>Its pose is still mixed with that of the last state.</summary>
    public bool InTransition => blended < blend - Clock.Tolerance;

    /// <summary>What can be played, each with name and length.</summary>
    public IEnumerable<Clip> Clips => plan?.States.Select(known => known.Clip).OfType<Clip>() ?? [];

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
        if (plan is not null && !plan.Knows(name.Id)) Journal.Warning($"No way of \"{Object}\" asks for the trigger \"{name}\".");
        if (Object.ActiveInScene) values.SetTrigger(name.Id);
    }

    public void ResetTrigger(AnimatorParameter name) => values.ResetTrigger(name.Id);

    public void Set(AnimatorParameter name, bool value) => values[name.Id] = value ? 1 : 0;

    public void Set(AnimatorParameter name, double value) => values[name.Id] = value;

    /// <summary>The number that is set; a flag or trigger counts as 1.</summary>
    public double Get(AnimatorParameter name) => values[name.Id];

    /// <summary>Goes to a state at once.</summary>
    public void Play(string name, double progress = 0) => Enter(plan!.Find(name), 0, progress);

    /// <summary>Goes to a state and turns into its pose within some seconds.</summary>
    public void CrossFade(string name, double seconds) => Enter(plan!.Find(name), seconds);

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
        if (state is null) values.DropTriggers();
        else Reset();
    }

    private protected override void Advance(double seconds)
    {
        if (plan is null || state is null) return;
        double left = seconds * Speed;
        // As many ways as there are states: a circle of empty ones would never end.
        for (int ways = plan.States.Count; ways > 0; ways--)
        {
            var (way, wait) = values.NextByTime(state, head);
            double part = Math.Min(left, wait);
            blended += part;
            if (!head.Advance(part * state.Speed, CallsEvents)) return;
            if (way is null || wait > left) break;
            left -= part;
            if (!Follow(way)) return;
        }
        if (values.NextByTest(plan, state, head) is { } open && !Follow(open)) return;
        Show();
    }

    private void Begin()
    {
        if (state is null && plan is { States.Count: > 0 }) Enter(plan.States[0], 0);
    }

    /// <summary>False when somebody who was told of it has hidden the object.</summary>
    private bool Follow(AnimatorWay way)
    {
        values.Use(way);
        Enter(plan!.Find(way.To), way.Blend);
        return state is not null;
    }

    private void Enter(AnimatorState next, double seconds, double progress = 0)
    {
        var last = state;
        rig?.Keep();
        state = next;
        blend = seconds;
        blended = 0;
        settled = false;
        head.Start(next.Clip, next.Loops, progress * (next.Clip?.Length ?? 0));
        StartNow();
        foreach (var (told, behaviour) in Behaviours)
            if (told == last) behaviour.OnLeave(this);
        foreach (var (told, behaviour) in Behaviours)
            if (told == next) behaviour.OnEnter(this);
    }

    private void Show()
    {
        if (settled) return;
        (rig ??= new Rig(Object)).Show(head.Clip, head.PassTime, InTransition ? (float)(blended / blend) : 1);
        settled = head.IsOver && !InTransition;
    }

    private void Reset()
    {
        state = null;
        blend = 0;
        blended = 0;
        head.Start(null);
        values.Clear();
        rig?.Release();
    }

    private List<(AnimatorState State, StateBehaviour Behaviour)> Behaviours =>
        behaviours ??= [.. plan?.States.SelectMany(known => known.Behaviours.Select(make => (known, make()))) ?? []];
}
