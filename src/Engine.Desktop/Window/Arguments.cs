using System.Globalization;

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

    /// <summary>A whole number; the usual one where none is given.</summary>
    public int Number(string name, int usual) =>
        this[name] is not { } text ? usual
        : int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number
        : throw Unreadable(name, text);

    /// <summary>One of the known words, in any case; null where none is given.</summary>
    public string? Choice(string name, IEnumerable<string> known) => this[name] is { } text ? OneOf(known, text, name) : null;

    /// <param name="among">All values when there are none.</param>
    public T Choice<T>(string name, T usual, params IReadOnlyList<T> among) where T : struct, Enum =>
        this[name] is { } text ? OneOf(text, name, among) : usual;

    /// <summary>The known word that is meant. A start with another one ends.</summary>
    /// <param name="what">Is told to be wrong then.</param>
    public static string OneOf(IEnumerable<string> known, string text, string what) =>
        known.FirstOrDefault(word => word.Equals(text, StringComparison.OrdinalIgnoreCase))
        ?? throw new StartException($"{what} cannot be \"{text}\"; there are {string.Join(", ", known)}.");

    /// <inheritdoc cref="Choice{T}"/>
    public static T OneOf<T>(string text, string what, params IReadOnlyList<T> among) where T : struct, Enum =>
        Enum.Parse<T>(OneOf((among.Count > 0 ? among : Enum.GetValues<T>()).Select(static value => $"{value}"), text, what));

    internal static StartException Unreadable(string name, string text) => new($"The option {name} cannot be \"{text}\".");
}
