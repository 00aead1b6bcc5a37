namespace Velmora.Engine;

/// <summary>The place whose own variants stand in for plain names: in "space", "tree" finds "tree@space", if there is one.</summary>
public static class Variant
{
    private static readonly Dictionary<string, string> Names = [];
    private static string _current = "";

    static Variant() => Host.AddReset(nameof(Variant), static () => Current = "");

    /// <summary>Empty for none. What is shown already keeps its look, so a scene sets it before it builds anything.</summary>
    public static string Current
    {
        get => _current;
        set
        {
            _current = value;
            lock (Names) Names.Clear();
        }
    }

    /// <summary>What the variant of a name would be called; a name that asks for one by itself stays.</summary>
    public static string Of(string name)
    {
        if (_current.Length == 0 || name.Length == 0 || name.Contains('@', StringComparison.Ordinal)) return name;
        lock (Names)
        {
            if (!Names.TryGetValue(name, out string? variant)) Names[name] = variant = $"{name}@{_current}";
            return variant;
        }
    }
}
