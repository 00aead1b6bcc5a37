namespace Velmora.Pack;

/// <summary>What is wrong in the sheets, each fault with its place. All are found before the build stops.</summary>
internal sealed class Faults
{
    private readonly Dictionary<object, (string Sheet, Func<string, int> LineOf)> _origins = new(ReferenceEqualityComparer.Instance);
    private readonly List<string> _list = [];

    /// <summary>Remembers where something was read, and in which line each of its columns.</summary>
    public void Remember(object read, string sheet, Func<string, int> lineOf) => _origins[read] = (sheet, lineOf);

    /// <summary>Remembers that it comes from the same place as something else.</summary>
    public void Remember(object copy, object original) => _origins[copy] = _origins[original];

    /// <summary>In a column of something that was read.</summary>
    public void Add(object read, string column, string text) => Add(_origins[read].Sheet, _origins[read].LineOf(column), $"{column}: {text}");

    /// <summary>In the form that build tools and editors turn into a link.</summary>
    public void Add(string sheet, int line, string text) => _list.Add($"{Path.GetFullPath(sheet)}({line}): error: {text}");

    /// <exception cref="BrokenSheetsException">There are faults.</exception>
    public void ThrowIfAny()
    {
        if (_list.Count > 0) throw new BrokenSheetsException(string.Join('\n', _list.Distinct()));
    }
}

/// <summary>Says what is wrong in the sheets: a line for each fault.</summary>
internal sealed class BrokenSheetsException(string message) : Exception(message);
