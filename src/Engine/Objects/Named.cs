namespace Velmora.Engine;

/// <summary>One of the registers that the art fills.</summary>
internal abstract class Named
{
    private static readonly List<Named> Registers = [];

    protected Named()
    {
        lock (Registers) Registers.Add(this);
    }

    /// <summary>Returns an action that puts all registers back into their present state.</summary>
    public static Action Remember()
    {
        Action[] restores = [.. Registers.Select(static register => register.RememberOwn())];
        return () =>
        {
            foreach (var register in Registers) register.Clear();
            foreach (var restore in restores) restore();
        };
    }

    protected abstract Action RememberOwn();

    protected abstract void Clear();
}

/// <summary>Things by name. A place's own variant is called "tree@space"; where there is none, the plain one stands in.</summary>
internal sealed class Named<T> : Named where T : class
{
    private Dictionary<string, T> _all = [];

    public IReadOnlyCollection<string> Names => _all.Keys;

    public void Add(string name, T thing) => _all[name] = thing;

    public T? Find(string name)
    {
        if (_all.TryGetValue(name, out var thing)) return thing;
        int at = name.IndexOf('@', StringComparison.Ordinal);
        return at > 0 ? _all.GetValueOrDefault(name[..at]) : null;
    }

    protected override Action RememberOwn()
    {
        var now = new Dictionary<string, T>(_all);
        return () => _all = new Dictionary<string, T>(now);
    }

    protected override void Clear() => _all = [];
}
