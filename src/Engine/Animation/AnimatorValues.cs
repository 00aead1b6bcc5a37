namespace Velmora.Engine;

/// <summary>What is set on one animator, and the ways that this opens. Triggers last until a way uses them.</summary>
internal sealed class AnimatorValues
{
    private readonly Dictionary<int, double> _values = [];
    private readonly HashSet<int> _triggers = [];

    public double this[int parameter]
    {
        get => _values.GetValueOrDefault(parameter);
        set => _values[parameter] = value;
    }

    public void SetTrigger(int parameter)
    {
        _values[parameter] = 1;
        _triggers.Add(parameter);
    }

    public void ResetTrigger(int parameter)
    {
        if (_triggers.Remove(parameter)) _values.Remove(parameter);
    }

    public void DropTriggers()
    {
        foreach (int parameter in _triggers) _values.Remove(parameter);
        _triggers.Clear();
    }

    public void Clear()
    {
        _values.Clear();
        _triggers.Clear();
    }

    public void Use(AnimatorWay way)
    {
        foreach (var test in way.Tests) ResetTrigger(test.Parameter);
    }

    /// <summary>The way that the passing of time opens first, and in how many seconds.</summary>
    public (AnimatorWay? Way, double Wait) NextByTime(AnimatorState from, Playhead head)
    {
        (AnimatorWay? Way, double Wait) next = (null, double.PositiveInfinity);
        foreach (var way in from.Ways)
        {
            if (way.After == 0 || way.Tests.Length > 0 && head.Progress >= way.After || !Hold(way)) continue;
            double ahead = way.After * (from.Clip?.Length ?? 0) - head.Time, wait = ahead <= 0 ? 0 : ahead / from.Speed;
            if (wait < next.Wait) next = (way, wait);
        }
        return next;
    }

    /// <summary>The first way that stands open because of what was set. Into its own state an animator only goes by a trigger.</summary>
    public AnimatorWay? NextByTest(AnimatorPlan plan, AnimatorState from, Playhead head)
    {
        foreach (var way in plan.AnyWays)
            if (Hold(way) && (way.To != from.Name || UsesTrigger(way))) return way;
        foreach (var way in from.Ways)
            if (way.Tests.Length > 0 && head.Progress >= way.After && Hold(way)) return way;
        return null;
    }

    private bool Hold(AnimatorWay way)
    {
        foreach (var test in way.Tests)
            if (!test.Holds(this[test.Parameter])) return false;
        return true;
    }

    private bool UsesTrigger(AnimatorWay way)
    {
        foreach (var test in way.Tests)
            if (_triggers.Contains(test.Parameter)) return true;
        return false;
    }
}
