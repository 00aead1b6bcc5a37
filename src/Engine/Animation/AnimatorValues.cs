namespace Velmora.Engine;

/// <summary>What is set on one animator: flags, numbers and triggers, which last until a way uses them.</summary>
internal sealed class AnimatorValues
{
    private readonly Dictionary<int, double> values = [];
    private readonly HashSet<int> triggers = [];

    public double this[int parameter]
    {
        get => values.GetValueOrDefault(parameter);
        set => values[parameter] = value;
    }

    public void SetTrigger(int parameter)
    {
        values[parameter] = 1;
        triggers.Add(parameter);
    }

    public void ResetTrigger(int parameter)
    {
        if (triggers.Remove(parameter)) values.Remove(parameter);
    }

    public bool Open(AnimatorWay way)
    {
        foreach (var test in way.Tests)
            if (!test.Holds(this[test.Parameter])) return false;
        return true;
    }

    public bool OpenByTrigger(AnimatorWay way)
    {
        foreach (var test in way.Tests)
            if (triggers.Contains(test.Parameter)) return Open(way);
        return false;
    }

    public void Use(AnimatorWay way)
    {
        foreach (var test in way.Tests) ResetTrigger(test.Parameter);
    }

    public void DropTriggers()
    {
        foreach (int parameter in triggers) values.Remove(parameter);
        triggers.Clear();
    }

    public void Clear()
    {
        values.Clear();
        triggers.Clear();
    }
}
