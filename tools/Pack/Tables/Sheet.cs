using System.Text.RegularExpressions;

namespace Velmora.Pack;

/// <summary>One of the designers' sheets: CSV with the names of the columns in its first line.</summary>
internal sealed partial class Sheet
{
    /// <summary>A column for the designers themselves.</summary>
    private const string Notes = "Note";

    private readonly Faults _faults;

    public Sheet(string path, Faults faults)
    {
        (Path, _faults) = (path, faults);
        SheetLine[] lines = [.. ReadLines(File.ReadAllText(path))];
        Columns = lines.FirstOrDefault()?.Cells ?? [];
        Lines = [.. lines.Skip(1).Where(static line => line.Cells.Any(static cell => cell.Length > 0))];
        foreach (var line in Lines.Where(line => line.Cells.Skip(Columns.Length).Any(static cell => cell.Length > 0)))
            faults.Add(path, line.Number, "It has more cells than there are columns. A text with a comma needs quotes.");
    }

    public string Path { get; }

    public string[] Columns { get; }

    /// <summary>All but the first and empty ones.</summary>
    public SheetLine[] Lines { get; }

    /// <summary>Takes down columns that nothing reads.</summary>
    public void CheckColumns(IEnumerable<string> known)
    {
        foreach (string column in Columns.Except([.. known, Notes])) _faults.Add(Path, 1, $"Nothing is called \"{column}\".");
    }

    /// <summary>Empty where the line is shorter or the column is missing.</summary>
    public string Cell(SheetLine line, string column) => line.Cells.ElementAtOrDefault(Array.IndexOf(Columns, column)) ?? "";

    /// <summary>What the first cell of a line names.</summary>
    public string[] Keys(SheetLine line) => Cell(line, Columns[0]).Split('+');

    /// <summary>Null for an empty cell. In the first column only the first name counts.</summary>
    public object? Value(SheetLine line, string column, Type type)
    {
        string text = column == Columns[0] ? Keys(line)[0] : Cell(line, column);
        try
        {
            return text.Length > 0 ? Cells.Read(text, type) : null;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            _faults.Add(Path, line.Number, $"{column}: \"{text}\" cannot stand here: {error.Message}");
            return null;
        }
    }

    private IEnumerable<SheetLine> ReadLines(string text)
    {
        var cells = new List<string>();
        for (int at = 0, line = 1, begun = 1; at < text.Length;)
        {
            var match = CellAndEnd().Match(text, at);
            if (!match.Success)
            {
                _faults.Add(Path, line, "A quote is open, or something stands behind a closed one.");
                yield break;
            }
            cells.Add(match.Groups[1].Success ? match.Groups[1].Value.Replace("\"\"", "\"") : match.Groups[2].Value.Trim());
            at += match.Length;
            line += match.Value.Count('\n');
            if (match.Groups[3].Value == "," && at < text.Length) continue;
            yield return new SheetLine(begun, [.. cells]);
            cells.Clear();
            begun = line;
        }
    }

    /// <summary>A cell in quotes may hold commas and lines; a quote in it stands twice.</summary>
    [GeneratedRegex("""\G(?:"((?:[^"]|"")*)"|([^,"\r\n]*))(,|\r?\n|\z)""")]
    private static partial Regex CellAndEnd();
}

/// <summary>A line of a sheet and its number.</summary>
internal sealed record SheetLine(int Number, string[] Cells);
