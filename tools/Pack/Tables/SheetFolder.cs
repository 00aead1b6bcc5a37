using Velmora.Game;

namespace Velmora.Pack;

/// <summary>The designers' sheets: one for each table, named like its rows.</summary>
internal sealed class SheetFolder(string path, Faults faults)
{
    private const string Ending = ".csv";

    private readonly HashSet<string> _unread = [.. Directory.GetFiles(path, "*" + Ending)];

    public T[] Read<T>(string name) => [.. Read(typeof(T), name).Cast<T>()];

    /// <summary>One table that lies in several sheets, a sheet for each feature.</summary>
    public T[] ReadFolder<T>(string name)
    {
        var files = Directory.GetFiles(Path.Combine(path, name), "*" + Ending).Order(StringComparer.Ordinal);
        object[] rows = [.. files.SelectMany(file => new RowReader(new Sheet(file, faults), faults).Read(typeof(T)))];
        CheckKeys(rows);
        return [.. rows.Cast<T>()];
    }

    public object[] Read(Type row, string? name = null)
    {
        string file = Path.Combine(path, (name ?? row.Name) + Ending);
        _unread.Remove(file);
        if (!File.Exists(file))
        {
            faults.Add(file, 1, "This sheet is missing.");
            return [];
        }
        faults.Remember(row, file, static _ => 1);
        var sheet = new Sheet(file, faults);
        if (SettingsReader.GroupsOf(row) is not null) return [new SettingsReader(sheet, faults).Read(row)];
        object[] rows = new RowReader(sheet, faults).Read(row);
        CheckKeys(rows);
        return rows;
    }

    /// <summary>Takes down sheets that no table asked for.</summary>
    public void CheckAllRead()
    {
        foreach (string file in _unread) faults.Add(file, 1, "There is no table of this name.");
    }

    /// <summary>Of two rows with one key the game would find only one, or none at all.</summary>
    private void CheckKeys(object[] rows)
    {
        foreach (var (key, twins) in rows.OfType<IGDDDataType>().ToLookup(KeyOf).Select(static twins => (twins.Key, twins.Skip(1))))
            foreach (var twin in twins) faults.Add(twin, key, "There is such a row already.");
    }

    private static string KeyOf(IGDDDataType row) => row is IGDDDataTypeString named ? named.ID : $"{((IGDDDataTypeInt)row).ID}";
}
