namespace Velmora.Engine;

/// <summary>Things by name. A place's own variant is called "tree@space"; where there is none, the plain one stands in.</summary>
internal sealed class Named<T> where T : class
{
    private readonly Dictionary<string, T> all = [];

    public IReadOnlyCollection<string> Names => all.Keys;

    public void Add(string name, T thing) => all[name] = thing;

    public T? Find(string name)
    {
        if (all.TryGetValue(name, out var thing)) return thing;
        int at = name.IndexOf('@', StringComparison.Ordinal);
        return at > 0 ? all.GetValueOrDefault(name[..at]) : null;
    }
}
