namespace Velmora.Engine;

/// <summary>
/// The states of an animator, the first of which it enters by itself, and the ways between them. One plan serves all that move alike.
/// A way opens when its tests hold: "isWalk" (a flag or trigger that is set), "!isWalk", "pose = 2", "speed > 0.1"; several are parted by commas.
/// </summary>
/// <example><code>new AnimatorPlan().State("open", open).State("close", close).FromAny("close")</code></example>
public sealed class AnimatorPlan
{
    private readonly List<AnimatorState> _states = [];
    private readonly List<string> _parameters = [];
    private readonly HashSet<int> _parameterIds = [];

    public IReadOnlyList<AnimatorState> States => _states;

    /// <summary>What can be set on its animators, in the order in which the ways name it.</summary>
    public IReadOnlyList<string> Parameters => _parameters;

    internal List<AnimatorWay> AnyWays { get; } = [];

    public AnimatorPlan State(string name, Clip? clip = null, double speed = 1, bool loops = false)
    {
        _states.Add(new AnimatorState(name, clip, speed, loops));
        return this;
    }

    /// <summary>A way from the state added last.</summary>
    /// <param name="after">How often its clip must have played, in parts of it; 1 when the way has no test.</param>
    /// <param name="blend">Seconds in which one pose turns into the other.</param>
    public AnimatorPlan To(string state, string? when = null, double? after = null, double blend = 0)
    {
        _states[^1].Ways.Add(Way(state, when, after ?? (when is null ? 1 : 0), blend));
        return this;
    }

    /// <summary>A way into the state added last, from every state; it comes before their own.</summary>
    public AnimatorPlan FromAny(string when, double blend = 0)
    {
        AnyWays.Add(Way(_states[^1].Name, when, 0, blend));
        return this;
    }

    /// <summary>Every animator gets one of these, told when the state added last begins and ends.</summary>
    public AnimatorPlan Telling<T>() where T : StateBehaviour, new()
    {
        _states[^1].Behaviours.Add(static () => new T());
        return this;
    }

    internal bool Knows(int parameter) => _parameterIds.Contains(parameter);

    internal AnimatorState Find(string name)
    {
        foreach (var state in _states)
            if (state.Name == name) return state;
        throw new ArgumentException($"There is no state \"{name}\".", nameof(name));
    }

    private AnimatorWay Way(string state, string? when, double after, double blend)
    {
        AnimatorTest[] tests = [.. (when ?? "")
            .Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(AnimatorTest.Parse)];
        foreach (var test in tests)
            if (_parameterIds.Add(Animator.Id(test.Name))) _parameters.Add(test.Name);
        return new AnimatorWay(state, tests, after, blend);
    }
}

/// <summary>One state: what is played in it, and how.</summary>
public sealed record AnimatorState(string Name, Clip? Clip, double Speed, bool Loops)
{
    internal List<AnimatorWay> Ways { get; } = [];
    internal List<Func<StateBehaviour>> Behaviours { get; } = [];
}

/// <summary>Is told when a state of one animator begins and ends.</summary>
public abstract class StateBehaviour
{
    protected internal virtual void OnEnter(Animator animator) { }

    protected internal virtual void OnLeave(Animator animator) { }
}
