namespace Velmora.Game;

/// <summary>
/// A text that is not yet put into a language: a key with its values. A string that stands where a phrase is asked for is a key. Values
/// may be phrases themselves.
/// </summary>
public readonly struct Phrase : IEquatable<Phrase>
{
    private readonly string? _text;
    private readonly object[]? _values;
    private readonly bool _isKey;

    private Phrase(string? text, object[]? values, bool isKey)
    {
        _text = text;
        _values = values;
        _isKey = isKey;
    }

    public bool IsEmpty => string.IsNullOrEmpty(_text);

    /// <summary>Empty for a phrase that is not looked up.</summary>
    public string Key => _isKey ? _text ?? "" : "";

    public object[] Values => _values ?? [];

    /// <summary>The text of a key; the values take the places of {0}, {1} and so on.</summary>
    public static Phrase Of(string key, params object[] values) => new(key, values, isKey: true);

    /// <summary>What is the same in all languages: a number, a name, or a pattern such as "{0} · {1}" that joins other phrases.</summary>
    public static Phrase Plain(string text, params object[] values) => new(text, values, isKey: false);

    /// <summary>A name, a colon, and what is said of it.</summary>
    public static Phrase Fact(Phrase name, object value) => Of("fact.UI", name, value);

    /// <summary>Each in a line of its own, without those that are empty.</summary>
    public static Phrase Lines(params ReadOnlySpan<Phrase> lines)
    {
        Phrase all = default;
        foreach (var line in lines) all = all.IsEmpty ? line : line.IsEmpty ? all : Plain("{0}\n{1}", all, line);
        return all;
    }

    /// <summary>A length of time in its largest units, such as "2h 14m".</summary>
    public static Phrase Time(long seconds, TimeFormatter.TimeType largest = TimeFormatter.TimeType.Days, int units = 2) =>
        Plain("{0}", new Duration(seconds, largest, units));

    /// <summary>To the second, as a clock shows it.</summary>
    public static Phrase ExactTime(long seconds) =>
        From(() => TimeFormatter.CreateTimeText(seconds, TimeFormatter.TimeType.Hours, showSeconds: true));

    /// <summary>A text that a function words in the player's language; it is called again when the language changes.</summary>
    public static Phrase From(Func<string> wording) => Plain("{0}", new Worded(wording));

    public static implicit operator Phrase(string? key) => new(key, null, isKey: true);

    public static bool operator ==(Phrase left, Phrase right) => left.Equals(right);

    public static bool operator !=(Phrase left, Phrase right) => !left.Equals(right);

    public bool Equals(Phrase other) => _isKey == other._isKey && _text == other._text && Values.AsSpan().SequenceEqual(other.Values);

    public override bool Equals(object? obj) => obj is Phrase other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(_text, _isKey);

    /// <summary>The text in the current language.</summary>
    public override string ToString()
    {
        if (string.IsNullOrEmpty(_text)) return "";
        if (_isKey) return LocalizationController.Localize(_text, Values);
        return Values.Length > 0 ? string.Format(_text, Values) : _text;
    }

    private sealed record Duration(long Seconds, TimeFormatter.TimeType Largest, int Units)
    {
        public override string ToString() => TimeFormatter.CreateTimeText(Seconds, Largest, limitElements: Units);
    }

    private sealed class Worded(Func<string> wording)
    {
        public override string ToString() => wording();
    }
}
