namespace Velmora.Pack;

/// <summary>What is wrong in the sheets, each fault with its place. All are found before the build stops.</summary>
internal sealed class Faults
{
    private readonly Dictionary<object, (string Sheet, Func<string, int> LineOf)> origins = new(ReferenceEqualityComparer.Instance);
    private readonly List<string> list = [];

    /// <summary>Remembers where something was read, and in which line each of its columns.</summary>
    public void Remember(object read, string sheet, Func<string, int> lineOf) => origins[read] = (sheet, lineOf);

    /// <summary>Remembers that it comes from the same place as something else.</summary>
    public void Remember(object copy, object original) => origins[copy] = origins[original];

    /// <summary>In a column of something that was read.</summary>
    public void Add(object read, string column, string text) => Add(origins[read].Sheet, origins[read].LineOf(column), $"{column}: {text}");

    /// <summary>In the form that build tools and editors turn into a link.</summary>
    public void Add(string sheet, int line, string text) => list.Add($"{Path.GetFullPath(sheet)}({line}): error: {text}");

    /// <exception cref="BrokenSheetsException">There are faults.</exception>
    public void ThrowIfAny()
    {
        if (list.Count > 0) throw new BrokenSheetsException(string.Join('\n', list.Distinct()));
    }
}

/// <summary>Says what is wrong in the sheets: a line for each fault.</summary>
internal sealed class BrokenSheetsException(string message) : Exception(message);
