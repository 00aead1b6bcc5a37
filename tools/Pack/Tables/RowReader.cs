using System.Reflection;

namespace Velmora.Pack;

/// <summary>
/// Makes the rows of a table from its sheet. What a row lists (levels, prices, stages) takes a line each, beside the row and under it,
/// where the row's own columns are empty.
/// </summary>
internal sealed class RowReader(Sheet sheet, Faults faults)
{
    private static readonly MethodInfo Clone = typeof(object).GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!;

    public object[] Read(Type row)
    {
        sheet.CheckColumns(NamesOf(row));
        return [.. Split(row, sheet.Lines).SelectMany(lines => ReadForEachKey(row, lines))];
    }

    private static IEnumerable<string> NamesOf(Type row) =>
        Column.Of(row).SelectMany(static column => column.Element is { } element && !Cells.Hold(element) ? NamesOf(element) : [column.Name]);

    /// <summary>The lines of each row. It begins where one of its own columns is filled.</summary>
    private IEnumerable<SheetLine[]> Split(Type row, SheetLine[] lines)
    {
        string[] own = [.. Column.Of(row).Where(static column => column.Element is null).Select(static column => column.Name)];
        int[] starts = [.. Enumerable.Range(0, lines.Length).Where(i => own.Any(column => sheet.Cell(lines[i], column).Length > 0)), lines.Length];
        return starts.Zip(starts.Skip(1), (start, end) => lines[start..end]);
    }

    /// <summary>A row whose first cell names several things, with "+" between them, counts for each of them. They share what it lists.</summary>
    private IEnumerable<object> ReadForEachKey(Type row, SheetLine[] lines)
    {
        object first = ReadRow(row, lines);
        yield return first;
        foreach (string name in sheet.Keys(lines[0]).Skip(1))
        {
            object copy = Clone.Invoke(first, null)!;
            var key = Array.Find(Column.Of(row), column => column.Name == sheet.Columns[0])!;
            key.Set(copy, Cells.Read(name, key.Type));
            faults.Remember(copy, first);
            yield return copy;
        }
    }

    private object ReadRow(Type row, SheetLine[] lines)
    {
        object made = Activator.CreateInstance(row)!;
        faults.Remember(made, sheet.Path, _ => lines[0].Number);
        foreach (var column in Column.Of(row))
            if (column.Element is { } element) column.Set(made, ReadList(element, column.Name, lines));
            else if (sheet.Value(lines[0], column.Name, column.Type) is { } value) column.Set(made, value);
        return made;
    }

    private Array ReadList(Type element, string column, SheetLine[] lines)
    {
        object[] values = Cells.Hold(element)
            ? [.. lines.Select(line => sheet.Value(line, column, element)).OfType<object>()]
            : [.. Split(element, lines).Select(part => ReadRow(element, part))];
        var list = Array.CreateInstance(element, values.Length);
        values.CopyTo(list, 0);
        return list;
    }
}
