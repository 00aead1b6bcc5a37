using System.Reflection;

namespace Velmora.Pack;

/// <summary>
/// Makes the rows of a table from its sheet. What a row lists (levels, prices, stages) takes a line each, beside the row and under it,
/// where the row's own columns are empty.
/// </summary>
internal sealed class RowReader(Sheet sheet, Faults faults)
{
    private const char BetweenKeys = '/';

    public object[] Read(Type row)
    {
        sheet.CheckColumns(NamesOf(row));
        return [.. ReadRows(row, sheet.Lines).SelectMany(CopyForEachKey)];
    }

    private static IEnumerable<string> NamesOf(Type row) =>
        Column.Of(row).SelectMany(static column => column.Element is { } element && !Cells.Hold(element) ? NamesOf(element) : [column.Name]);

    private IEnumerable<object> ReadRows(Type row, SheetLine[] lines)
    {
        var columns = Column.Of(row);
        var own = columns.Where(static column => column.Element is null).ToArray();
        int[] starts = [.. Enumerable.Range(0, lines.Length).Where(i => own.Any(column => sheet.Cell(lines[i], column.Name).Length > 0)), lines.Length];
        return starts.Zip(starts.Skip(1), (start, end) => ReadRow(row, columns, lines[start..end]));
    }

    private object ReadRow(Type row, Column[] columns, SheetLine[] lines)
    {
        object made = Activator.CreateInstance(row)!;
        faults.Remember(made, sheet.Path, _ => lines[0].Number);
        foreach (var column in columns)
            if (column.Element is { } element) column.Set(made, ToArray(element, ReadList(element, column.Name, lines)));
            else if (sheet.Value(lines[0], column.Name, column.Type) is { } value) column.Set(made, value);
        return made;
    }

    private IEnumerable<object> ReadList(Type element, string column, SheetLine[] lines) =>
        Cells.Hold(element) ? lines.Select(line => sheet.Value(line, column, element)).OfType<object>() : ReadRows(element, lines);

    /// <summary>A row whose key names several things, with "/" between them, counts for each of them. They share what it lists.</summary>
    private IEnumerable<object> CopyForEachKey(object row)
    {
        var key = Column.Of(row.GetType())[0];
        if (key.Get(row) is not string keys || !keys.Contains(BetweenKeys)) return [row];
        return keys.Split(BetweenKeys).Select(name =>
        {
            object copy = typeof(object).GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!.Invoke(row, null)!;
            key.Set(copy, name);
            faults.Remember(copy, row);
            return copy;
        });
    }

    private static Array ToArray(Type element, IEnumerable<object> values)
    {
        object[] all = [.. values];
        var array = Array.CreateInstance(element, all.Length);
        all.CopyTo(array, 0);
        return array;
    }
}
