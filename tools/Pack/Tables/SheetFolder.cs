namespace Velmora.Pack;

/// <summary>The designers' sheets: one for each table, named like its rows.</summary>
internal sealed class SheetFolder(string path, Faults faults)
{
    private const string Ending = ".csv";

    private readonly HashSet<string> unread = [.. Directory.GetFiles(path, "*" + Ending)];

    public T[] Read<T>(string name) => [.. Read(typeof(T), name).Cast<T>()];

    public object[] Read(Type row, string? name = null)
    {
        string file = Path.Combine(path, (name ?? row.Name) + Ending);
        unread.Remove(file);
        if (!File.Exists(file))
        {
            faults.Add(file, 1, "This sheet is missing.");
            return [];
        }
        var sheet = new Sheet(file, faults);
        return SettingsReader.GroupsOf(row) is null ? new RowReader(sheet, faults).Read(row) : [new SettingsReader(sheet, faults).Read(row)];
    }

    /// <summary>Takes down sheets that no table asked for.</summary>
    public void CheckAllRead()
    {
        foreach (string file in unread) faults.Add(file, 1, "There is no table of this name.");
    }
}
