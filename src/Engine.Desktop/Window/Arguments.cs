namespace Velmora.Engine.Desktop;

/// <summary>What a program was started with: values by name, such as "--size 540x960", and the other words.</summary>
public sealed class Arguments
{
    private readonly Dictionary<string, string> _values = [];

    /// <summary>A name that is not among the known ones ends the start.</summary>
    public Arguments(string[] words, params string[] known)
    {
        var others = new List<string>();
        for (int i = 0; i < words.Length; i++)
        {
            if (!words[i].StartsWith("--", StringComparison.Ordinal)) others.Add(words[i]);
            else if (!known.Contains(words[i])) throw new StartException($"There is no option {words[i]}; there are {string.Join(", ", known)}.");
            else if (i + 1 == words.Length) throw new StartException($"The option {words[i]} needs a value.");
            else _values[words[i]] = words[++i];
        }
        Others = others;
    }

    public IReadOnlyList<string> Others { get; }

    public string? this[string name] => _values.GetValueOrDefault(name);
}
